import { fraction, steady } from '#config/curve';
import { qualityFound, qualityWeights, tierFound } from '#config/curves/drops';
import { lastEndlessLevel, lastLevel } from '#config/journey';
import { numbered, rows } from '#config/rows';
import type { DropColumns } from '#tables/gk_win_info';

/** Rows behind the campaign's own: each serves a share of the endless levels. */
const stretches = 18;

/** Early demons nearly always leave a piece, later ones every fourth time; a battle never gives more than three. */
const commonChance = steady({ 1: 0.75, 45: 0.25 });

const drops = (tier: { Phase: number; LV: number }, quality: number, level: number, range = [0, 0]): DropColumns => ({
  Name: '',
  Lock_cs: '',
  Circulation: range[0] > 0 ? 1 : 0,
  ...tier,
  Gk_min: range[0],
  Gk_max: range[1],
  Monster_d: fraction(commonChance(level)),
  Monster_d_max: 3,
  ...numbered('d_Type_', 8, q => qualityWeights('bronze', quality)[q - 1]),
  Monster_j: 0.5,
  Monster_j_max: 1,
  Monster_b_min: 1,
  Monster_b_max: 3,
  ...numbered('Type_', 8, q => qualityWeights('silver', quality)[q - 1]),
});

export default rows(lastLevel + stretches, key => {
  if (key <= lastLevel) return drops(tierFound(key), qualityFound(key), key);
  // The endless levels drop the last tier; a hero who isn't there yet gets his own.
  const from = (n: number) => lastLevel + 1 + Math.round(((lastEndlessLevel - lastLevel) * n) / stretches);
  const n = key - lastLevel - 1;
  return drops(tierFound(from(n)), qualityFound(from(n)), key, [from(n), from(n + 1) - 1]);
});
