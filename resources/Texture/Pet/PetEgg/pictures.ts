import { egg } from '#drawing/items';
import type { Picture, Pictures } from '#drawing/Picture';

/** The three eggs, as large as their screen shows them. */
const large = (svg: string): Picture => ({ width: 150, height: 150, box: [-54, -54, 108, 108], svg });

export default {
  cwd_icon_1: () => large(egg(1)),
  cwd_icon_2: () => large(egg(2)),
  cwd_icon_3: () => large(egg(3)),
} as Pictures;
