import { type Chest, qualityFound, qualityWeights, tierFound } from '#config/curves/drops';
import { lastEndlessLevel, lastLevel } from '#config/journey';
import { numbered, rows } from '#config/rows';
import type { ChestOddsColumns } from '#tables/box_weapon_g_info';

/** The first chests of the first and of the second life are kinder, or meaner, than the curve. */
const firstOfLife: Record<number, Record<Chest, number[]>> = {
  1: { bronze: [0.8, 0.2], silver: [0, 1], gold: [0, 0.7, 0.3], diamond: [0, 0.5, 0.5] },
  46: { bronze: [0.99, 0.01], silver: [0.84, 0.15, 0.01], gold: [0.6, 0.3, 0.1], diamond: [0.2, 0.5, 0.3] },
};

function odds(tier: { Phase: number; LV: number }, quality: number, level: number, range = [0, 0]): ChestOddsColumns {
  const weights = (chest: Chest) => firstOfLife[level]?.[chest] ?? qualityWeights(chest, quality);
  return {
    Name: '',
    Lock_cs: '',
    Circulation: range[0] > 0 ? 1 : 0,
    Gk_min: range[0],
    Gk_max: range[1],
    ...tier,
    ...numbered('b1_Type_', 8, q => weights('bronze')[q - 1] ?? 0),
    ...numbered('b2_Type_', 8, q => weights('silver')[q - 1] ?? 0),
    ...numbered('b3_Type_', 8, q => weights('gold')[q - 1] ?? 0),
    ...numbered('b4_Type_', 8, q => weights('diamond')[q - 1] ?? 0),
  };
}

export default {
  ...rows(lastLevel, level => odds(tierFound(level), qualityFound(level), level)),
  // The endless levels: behind the campaign the game looks for the row whose range holds the level.
  [lastLevel + 1]: odds({ Phase: 9, LV: 0 }, 3, lastLevel + 1, [lastLevel + 1, lastLevel + 256]),
  [lastLevel + 2]: odds({ Phase: 9, LV: 0 }, 4, lastLevel + 2, [lastLevel + 257, lastEndlessLevel]),
};
