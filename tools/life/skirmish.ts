import type { BattleInfo } from '../../src/frame/types/BattleInfo';
import { gk_level_info } from '../../src/tables/gk_level_info';
import { gk_level_map_info } from '../../src/tables/gk_level_map_info';
import { monster_sx_info } from '../../src/tables/monster_sx_info';
import { monster_ty_info } from '../../src/tables/monster_ty_info';

/** Demons that a blow reaches at once, and those that strike back at the same time. */
const REACHED = 2;
const STRIKING = 1.5;
/** What spells, dodges and a pet add to the hero's hit points over a battle. */
const STAMINA = 3;

/**
 * A campaign battle, worked out in a moment instead of fought: how long the hero needs for all demons, and whether he can take
 * what they deal meanwhile. Good enough to follow a player over months.
 */
export function skirmish(level: number, hero: BattleInfo): { won: boolean; dead: monster_ty_info[] } {
  const row = gk_level_info.get(Math.min(level, gk_level_info.getAll().length))!;
  const grade = monster_sx_info.get(level) ?? monster_sx_info.getAll().at(-1)!;
  const least = (grade.DPS_min + grade.DPS_max) / 2;
  const crit = 1 + hero.crit * (hero.critDamage - 1);
  const skill = 1 + hero.combatIncrease + hero.firearmsIncrease + hero.propIncrease + hero.damageModified;
  const blow = hero.attack * Math.max(hero.meleeDamageMultiplier, 1) * crit * skill;
  const pace = hero.attackSpeed / 1000 / (hero.meleeAttackSpeedCoefficient + hero.quickness);
  const escapes = (1 - hero.eva) * (1 - hero.block * hero.blockRate);

  let left = hero.hp * STAMINA;
  const dead: monster_ty_info[] = [];
  for (const demon of [...demonsOf(row.Map_ID), monster_ty_info.get(row.Boss)!]) {
    const rank = (demon.EnemyType + 1) as 1 | 2 | 3;
    const harm = Math.max(blow - grade.Defense * demon.Defense_jc * row[`DEF${rank}`], least);
    const seconds = (Math.ceil((grade.HP * demon.HP_jc * row[`HP${rank}`]) / harm) * pace) / REACHED;
    const strike = grade.Attack * demon.Attack_jc * row[`Attack${rank}`] - hero.defense;
    const blows = (seconds * STRIKING * 1000) / demon.Attack_pl;
    left -= blows * Math.max(strike * (1 - hero.healingReduction), least) * escapes;
    if (left <= 0) return { won: false, dead };
    dead.push(demon);
  }
  return { won: true, dead };
}

/** Everybody who waits on a map, but for the boss. */
function demonsOf(map: number): monster_ty_info[] {
  const row = gk_level_map_info.get(map)!;
  const groups = Object.entries(row.data).filter(([column]) => /^(X2?_\d+_g|Room\d_M_\d)$/.test(column));
  return groups
    .flatMap(([, group]) => group as string[])
    .map(code => monster_ty_info.get(code.trim().split('_')[0]))
    .filter(demon => demon !== null);
}
