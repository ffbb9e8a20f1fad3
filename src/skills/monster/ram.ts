import type { BattleRole } from '#battle/BattleRole';
import { DamageValue } from '#battle/DamageValue';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { fill } from '#engine/fill';

/** A demon runs into somebody. */
export function ram(enemy: EnemyRole, role: BattleRole): void {
  const damage = new DamageValue(enemy.battleProperty.attack);
  role.hit(fill(damage, { source: enemy, finalDamageRatio: enemy.calculateBulletDamage() }));
}
