import type { BattleInfo } from '#frame/types/BattleInfo';
import { monster_sx_info } from '#tables/monster_sx_info';
import type { Foe } from './foes';

/** Demons that a blow reaches at once, and those that strike back at the same time. */
const REACHED = 2;
const STRIKING = 1.5;
/** What spells, dodges and a pet add to the hero's hit points over a battle. */
const STAMINA = 3;

/**
 * A battle, worked out in a moment instead of fought: how long the hero needs for one demon after the other, and whether he can
 * take what they deal meanwhile. Good enough to follow a player over months.
 */
export function skirmish(foes: readonly Foe[], hero: BattleInfo): { won: boolean; dead: Foe[] } {
  const crit = 1 + hero.crit * (hero.critDamage - 1);
  const skill = 1 + hero.combatIncrease + hero.firearmsIncrease + hero.propIncrease + hero.damageModified;
  const blow = hero.attack * Math.max(hero.meleeDamageMultiplier, 1) * crit * skill;
  const pace = hero.attackSpeed / 1000 / (hero.meleeAttackSpeedCoefficient + hero.quickness);
  const escapes = (1 - hero.eva) * (1 - hero.block * hero.blockRate);

  let left = hero.hp * STAMINA;
  const dead: Foe[] = [];
  for (const demon of foes) {
    const { kind } = demon;
    const base = monster_sx_info.get(demon.grade) ?? monster_sx_info.getAll().at(-1)!;
    const least = (base.DPS_min + base.DPS_max) / 2;
    const harm = Math.max(blow - base.Defense * kind.Defense_jc * demon.defence, least);
    const seconds = (Math.ceil(hitPointsOf(demon) / harm) * pace) / REACHED;
    const strike = base.Attack * kind.Attack_jc * demon.attack - hero.defense;
    const blows = (seconds * STRIKING * 1000) / kind.Attack_pl;
    left -= blows * Math.max(strike * (1 - hero.healingReduction), least) * escapes;
    if (left <= 0) return { won: false, dead };
    dead.push(demon);
  }
  return { won: true, dead };
}

export function hitPointsOf({ kind, grade, hitPoints }: Foe): number {
  const base = monster_sx_info.get(grade) ?? monster_sx_info.getAll().at(-1)!;
  return base.HP * kind.HP_jc * hitPoints;
}
