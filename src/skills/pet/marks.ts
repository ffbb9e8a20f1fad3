import { BattleManager } from '#battle/BattleManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { EnemyType } from '#battle/enemies/enemyKinds';
import { happens } from '#battle/happens';
import type { BuffType } from '#battle/states/BuffType';
import { AdditionInfo, type AdditionType } from '#frame/types/AdditionInfo';
import type { PetSkillBase } from './PetSkillBase';

/** What a pet leaves on a demon besides the damage. */
export type Mark = (enemy: EnemyRole, skill: PetSkillBase) => void;

/** Perhaps a state; it hurts by the pet's attack. */
export const infect =
  (state: BuffType, chance: number): Mark =>
  (enemy, { role }) => {
    if (happens(chance)) enemy.addBuff(state, 0, null, role.battleProperty.attack);
  };

/** Less of a stat for some time. */
export const reduce =
  (stat: AdditionType, share: number, seconds: number): Mark =>
  enemy => {
    const loss = new AdditionInfo(stat, -share);
    enemy.addition(loss);
    enemy.scheduleOnce(() => enemy.cancelAddition(loss), seconds);
  };

/** A share of a full bar of hit points is missing; bosses have several bars. */
export const tear =
  (share: number): Mark =>
  enemy => {
    if (enemy.isDie) return;
    const bars = enemy.enemyType === EnemyType.boss ? Math.max(1, BattleManager.level.boss_HP) : 1;
    enemy.hitDamage((enemy.maxHp / bars) * share, false, true);
  };
