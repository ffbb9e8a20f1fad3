import { iconPicture } from '#drawing/iconPicture';
import { heart, shield } from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { dullPlate, rowPlate } from '#drawing/plates';
import { weaponIcon } from '#drawing/weapons/weapons';

/** The ladder of levels: rows and level signs, reached and still ahead; attack, HP and defence. */
export default {
  djcz_bg_1: () => rowPlate('#7a64c0', '#3f2f80'),
  djcz_bg_2: dullPlate,
  djcz_bg_3: () => rowPlate('#ff8a5a', '#a5253c'),
  djcz_bg_4: dullPlate,
  djcz_icon_1: () => iconPicture(weaponIcon(3)),
  djcz_icon_2: () => iconPicture(heart()),
  djcz_icon_3: () => iconPicture(shield()),
} as Pictures;
