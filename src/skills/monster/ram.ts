import type { BattleRole } from '#battle/BattleRole';
import { DamageValue } from '#battle/DamageValue';
import type { EnemyRole } from '#battle/enemies/EnemyRole';

/** A demon runs into somebody. */
export function ram(enemy: EnemyRole, role: BattleRole): void {
  const value = new DamageValue(enemy.battleProperty.attack);
  value.source = enemy;
  value.finalDamageRatio = enemy.calculateBulletDamage();
  role.hit(value);
}
