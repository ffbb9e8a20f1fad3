import { placeMedal } from '#drawing/badges';
import { iconPicture } from '#drawing/iconPicture';
import { soulStone } from '#drawing/items';
import type { Picture, Pictures } from '#drawing/Picture';

/** The money of the tower, and the first three places of its list. */
const medal = (place: number): Picture => ({
  width: 56,
  height: 56,
  box: [-54, -54, 108, 108],
  svg: placeMedal(place),
});

export default {
  ytsd_icon_1: () => iconPicture(soulStone()),
  zyt_zi_1: () => medal(1),
  zyt_zi_2: () => medal(2),
  zyt_zi_3: () => medal(3),
} as Pictures;
