import { goldenWords } from '#drawing/badges';
import type { Pictures } from '#drawing/Picture';

export default { viptc_zi_2: () => goldenWords('尊享特權', 'zh_tw') } as Pictures;
