import type { Pictures } from '#drawing/Picture';
import { cardPlate } from '#drawing/plates';

/** A jade before its marrow is cleansed, and after. */
export default {
  bsxs_bg_1: () => cardPlate('#7a74a8', '#3f3a6a'),
  bsxs_bg_2: () => cardPlate('#5fd0b0', '#175a6a'),
} as Pictures;
