import type { EnemyAddition } from '#battle/EnemyAddition';
import { fill } from '#engine/fill';
import { BattleInfo } from '#frame/types/BattleInfo';
import { vell } from '#frame/vell';
import { monster_sx_info } from '#tables/monster_sx_info';
import type { monster_ty_info } from '#tables/monster_ty_info';
import { EnemyType } from './enemyKinds';

/** How strong a demon is: what all of a level have, times what marks his kind, times the factors of the battle. */

export function battleInfoOf(
  grade: number,
  row: monster_ty_info | null,
  attack: number,
  hp: number,
  defense: number,
): BattleInfo | null {
  const base = baseStats(grade, row);
  if (!row || !base) return null;
  const range = vell.random.getRandomInt(row.Attack_fw_min, row.Attack_fw + 1);
  return fill(new BattleInfo(), {
    attack: base.Attack * row.Attack_jc * attack,
    hp: base.HP * row.HP_jc * hp,
    defense: base.Defense * row.Defense_jc * defense,
    speed: vell.random.getRandomInt(row.Move, row.Move2 + 1),
    range,
    triggerRange: range - row.Attack_fw_cf,
    attackSpeed: row.Attack_pl,
    crit: row.CRIT,
    critDamage: row.DMG,
    eva: row.EVA,
    generalDamageReduction: row.JS_qb,
    meleeDamageReduction: row.JS_jz,
    rangedDamageReduction: row.JS_yc,
  });
}

export function hitPointsOf(grade: number, row: monster_ty_info | null, hp: number): number {
  const base = baseStats(grade, row);
  return row && base ? base.HP * row.HP_jc * hp : 0;
}

type Factors = [attack: number, hp: number, defense: number];

/** The factors of a rank in a level. */
export function factorsFor(rank: EnemyType, addition: EnemyAddition): Factors | null {
  const { attackAddition, hpAddition, defenseAddition } = addition;
  const by: Record<EnemyType, Factors> = {
    [EnemyType.normal]: [addition.Attack1, addition.HP1, addition.Defense1],
    [EnemyType.elite]: [addition.Attack2, addition.HP2, addition.Defense2],
    [EnemyType.boss]: [addition.Attack3, addition.HP3, addition.Defense3],
  };
  const factors = by[rank];
  return factors && [factors[0] + attackAddition, factors[1] + hpAddition, factors[2] + defenseAddition];
}

/** Demons above the table's last level are as strong as that one. */
function baseStats(grade: number, row: monster_ty_info | null): monster_sx_info | null {
  if (!row) {
    vell.log.error('敌人信息不能为空');
    return null;
  }
  const base = monster_sx_info.get(grade);
  if (base) return base;
  vell.log.error(`基础敌人信息信息未找到 ${grade}`);
  return monster_sx_info.getAll().at(-1) ?? null;
}
