import { BattleRole } from '../../../src/battle/BattleRole';
import type { DamageValue } from '../../../src/battle/DamageValue';
import { EnemyManager } from '../../../src/battle/enemies/EnemyManager';
import type { EnemyRole } from '../../../src/battle/enemies/EnemyRole';
import { AttackType, EnemyStateType, EnemyType } from '../../../src/battle/enemies/enemyKinds';
import { vell } from '../../../src/frame/vell';

/** A demon that stands there, takes hits as they come and remembers them. */
export class Target extends BattleRole {
  enemyType = EnemyType.normal;
  attackType = AttackType.CloseCombat;
  state = EnemyStateType.idle;
  isVanish = false;
  hpItem = null;
  readonly hits: DamageValue[] = [];
  /** Steps of the game at each hit. */
  readonly moments: number[] = [];
  readonly states: string[] = [];

  override isEnemy(): this is EnemyRole {
    return true;
  }
  override hit(value: DamageValue): number {
    this.hits.push(value);
    this.moments.push(this.steps);
    if (value.hitRepel > 0) this.node.x += value.hitRepel * Math.sign(value.hitRepelDir?.x ?? 1);
    return this.hitDamage(Math.floor(value.damage * value.finalDamageRatio));
  }
  steps = 0;
  override update(): void {
    this.steps++;
  }
  addBuff(type: number): void {
    this.states.push(String(type));
  }
  override onDie(): void {
    EnemyManager.instance.removeEnemy(this as unknown as EnemyRole);
    vell.pool.put(this.node);
    this.node.active = false;
  }
  override onHpChange(): void {}
  override getColliderRadius = () => 40;
  override getColliderCenterWorldPos = () => ({ x: this.node.worldPosition.x, y: this.node.worldPosition.y + 80 });
}
