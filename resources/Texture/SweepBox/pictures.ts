import { chest } from '#drawing/items';
import type { Picture, Pictures } from '#drawing/Picture';

/** The four chests that fill while the player is away, as large as the screen shows them. */
const large = (svg: string): Picture => ({ width: 150, height: 150, box: [-54, -54, 108, 108], svg });

export default {
  gjbx_icon_1: () => large(chest('copper')),
  gjbx_icon_3: () => large(chest('silver')),
  gjbx_icon_5: () => large(chest('golden')),
  gjbx_icon_7: () => large(chest('magnificent')),
} as Pictures;
