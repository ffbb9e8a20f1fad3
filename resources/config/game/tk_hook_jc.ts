/*
 * Gives the camp's growth rates for twenty bands of five levels; the level rate shrinks from band
 * to band, while quality and star rates are the same in each.
 */
import { fraction, steady } from '#config/curve';
import { numbered, rows } from '#config/rows';
import type { CampGrowthColumns } from '#tables/tk_hook_jc_info';

const perLevel = steady({ 1: 0.005, 20: 0.002 });

export default rows(
  20,
  (key): CampGrowthColumns => ({
    LV_min: 5 * key - 4,
    LV_max: 5 * key,
    LV_jc: fraction(perLevel(key)),
    ...numbered('Type_', 6, quality => fraction(0.01 * quality)),
    ...numbered('Start_', 5, star => fraction(0.02 * star)),
  }),
);
