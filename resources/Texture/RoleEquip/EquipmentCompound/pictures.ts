import { iconPicture } from '#drawing/iconPicture';
import type { Pictures } from '#drawing/Picture';
import { unnamed } from '#drawing/weapons/unnamed';

/** Which kind of weapon belongs into an empty cell of the synthesis. */
export default {
  wqhc_icon_3: () => iconPicture(unnamed(10)),
  wqhc_icon_4: () => iconPicture(unnamed(9)),
  wqhc_icon_5: () => iconPicture(unnamed(13)),
  wqhc_icon_6: () => iconPicture(unnamed(17)),
  wqhc_icon_7: () => iconPicture(unnamed(4)),
  wqhc_icon_8: () => iconPicture(unnamed(3)),
} as Pictures;
