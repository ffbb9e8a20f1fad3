import type { Pictures } from '#drawing/Picture';
import { dullPlate, qualityPlate } from '#drawing/plates';

/** The cards of passive skills: "2" and the quality; 3 is still empty. */
export default {
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map(quality => [`cwpy_bg_2${quality}`, () => qualityPlate(quality)])),
  cwpy_bg_3: dullPlate,
} as Pictures;
