/*
 * Computes a fighter's values for levels 1 to 100 from curves over the level, and the handling
 * factors for six kinds of weapon.
 */
import { compound, fraction, steady } from '#config/curve';
import { numbered, rows } from '#config/rows';
import type { FighterColumns } from '#tables/role_zd_info';

const hitPoints = compound({ 1: 360, 100: 360_000 });
const crit = steady({ 1: 0.15, 100: 0.4 });
const evasion = steady({ 1: 0.1, 100: 0.3 });
/** By what the fighter holds. */
const handling = steady({ 1: 1, 6: 1.125 });

export default rows(100, (level): FighterColumns => {
  // Rounded first, because attack and defence derive from it: 360 HP give 90 and 30.
  const HP = Math.round(hitPoints(level));
  return {
    HP,
    ATK: Math.round(HP / 4),
    DEF: Math.round(HP / 12),
    CRIT: fraction(crit(level)),
    EVA: fraction(evasion(level)),
    DMG: 1.5,
    ...numbered('Type_', 6, handling),
  };
});
