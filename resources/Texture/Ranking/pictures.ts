import { trophy } from '#drawing/badges';
import type { Picture, Pictures } from '#drawing/Picture';
import { rowPlate } from '#drawing/plates';

/** Rows of the ranking: the first three places have their metals, 4 to 6 carry what they wear. */
const cup = (place: number): Picture => ({ width: 84, height: 84, box: [-54, -54, 108, 108], svg: trophy(place) });

export default {
  phb_icon_1: () => cup(1),
  phb_icon_2: () => cup(2),
  phb_icon_3: () => cup(3),
  phb_bg_1: () => rowPlate('#ffe08a', '#d8802c'),
  phb_bg_2: () => rowPlate('#e4ecff', '#8290c8'),
  phb_bg_3: () => rowPlate('#f4b088', '#a85a48'),
  phb_bg_4: () => rowPlate('#7a68c0', '#43338a'),
  phb_bg_5: () => rowPlate('#6f84d0', '#354590'),
  phb_bg_6: () => rowPlate('#a0708c', '#5a3460'),
  phb_bg_8: () => rowPlate('#54458e', '#2c2058'),
} as Pictures;
