import { noticePicture } from '#drawing/notice';
import type { Pictures } from '#drawing/Picture';

export default { wxts_bg_2: () => noticePicture('zh_tw') } as Pictures;
