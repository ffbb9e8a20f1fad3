import { fraction } from '#config/curve';
import { numbered, rows } from '#config/rows';
import type { LuckOddsColumns } from '#tables/luck_gl_info';

/** The draws after which the odds get better. */
const from = [0, 1, 3, 5, 8, 11];

export default rows(
  from.length,
  (key): LuckOddsColumns => ({
    Gift_min: from[key - 1],
    Gift_max: key === 1 ? 0 : (from[key] ?? 10_000) - 1,
    ...numbered('Type_', 6, quality => fraction(Math.max(0, 0.4 - 0.1 * Math.abs(quality - key)))),
    Type_pz: key < 3 ? [2, 3, 4] : [3, 4, 5, 6],
  }),
);
