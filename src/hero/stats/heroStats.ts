import { fill } from '#engine/fill';
import { BattleInfo } from '#frame/types/BattleInfo';
import type { Equipment } from '#frame/types/GameItemData';
import type { Bonus } from './Bonus';
import { equipBonuses } from './equipBonuses';
import type { HeroSources } from './heroSources';
import { applySetSpirits } from './setSpirits';

/** What the hero can have at most, however much he gathers. */
const CAPS = { eva: 0.7, quickness: 0.5, chargeEfficiency: 1, block: 1, crit: 1, healingReduction: 0.8 };

const GROWING = { 'attack%': 'attack', 'defense%': 'defense', 'hp%': 'hp' } as const;

/** The hero's stats: everything added up in a fixed order, then the shares, the caps and the set spirits. */
export function heroStats(
  { base, before, after }: HeroSources,
  pieces: readonly Equipment[],
  bare: boolean,
  levelBuffs: readonly Bonus[] = [],
): BattleInfo {
  const stats = fill(new BattleInfo(), base);
  const grown = { 'attack%': 0, 'defense%': 0, 'hp%': 0 };
  const add = ([target, amount]: Bonus) => {
    if (target in grown) grown[target as keyof typeof grown] += amount;
    else stats[target as keyof BattleInfo] += amount;
  };
  before.forEach(add);
  for (const piece of pieces) equipBonuses(piece, bare).forEach(add);
  after.forEach(add);
  levelBuffs.forEach(add);

  for (const [share, stat] of Object.entries(GROWING)) {
    stats[stat] += Math.floor(stats[stat] * grown[share as keyof typeof grown]);
  }
  for (const [stat, most] of Object.entries(CAPS)) {
    stats[stat as keyof typeof CAPS] = Math.min(stats[stat as keyof typeof CAPS], most);
  }
  if (pieces.length > 0) applySetSpirits(stats, pieces);
  return stats;
}

/** One number for how strong the hero is. Quickness is no part of it. */
export function fightNumber(s: BattleInfo, renown: readonly number[]): number {
  const base = 4 * s.attack + 8 * s.defense + s.hp;
  let offence =
    s.crit +
    0.5 * s.critDamage +
    s.goldncrease +
    s.timberIncrease +
    s.waterIncrease +
    s.fireIncrease +
    s.soilIncrease +
    s.combatIncrease +
    s.firearmsIncrease +
    2 * s.propIncrease +
    0.75 * s.meleeAttackSpeedCoefficient +
    0.5 * s.rangedAttackSpeedCoefficient +
    2 * s.chargeEfficiency +
    0.5 * s.damageToMinion +
    s.damageToBoss;
  // Without a weapon there is no interval to divide by.
  if (s.attackSpeed) offence += (s.meleeDamageMultiplier / s.attackSpeed) * 1000;
  if (s.randedAttackSpeed) offence += (s.rangedDamageMultiplier / s.randedAttackSpeed) * 1000;
  for (const weight of renown) offence += weight;
  const defence =
    s.block +
    1.5 * s.eva +
    0.5 * s.blockRate +
    2 * s.healthRegenAddition +
    1.5 * s.shieldRegenAddition +
    0.5 * s.damageFromMinionReduction +
    s.damageFromBossReduction;
  return Math.ceil(base * (offence + 1.2 * defence));
}
