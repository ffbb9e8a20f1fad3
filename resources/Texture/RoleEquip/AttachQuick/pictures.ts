import type { Pictures } from '#drawing/Picture';
import { qualityPlate } from '#drawing/plates';

/** The rows of spirits. Their number is one more than the quality. */
export default Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7, 8].map(quality => [`zbfl_bg_${quality + 1}`, () => qualityPlate(quality)]),
) as Pictures;
