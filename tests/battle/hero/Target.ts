import { BattleRole } from '#battle/BattleRole';
import type { DamageValue } from '#battle/DamageValue';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { AttackType, EnemyStateType, EnemyType } from '#battle/enemies/enemyKinds';
import { BuffType } from '#battle/states/BuffType';
import type { Point } from '#engine/Node';
import { vell } from '#frame/vell';

/** A demon that stands there, takes hits as they come and remembers them. */
export class Target extends BattleRole {
  enemyType = EnemyType.normal;
  attackType = AttackType.CloseCombat;
  state = EnemyStateType.idle;
  isVanish = false;
  hpItem = null;
  readonly hits: DamageValue[] = [];
  readonly pushes: number[] = [];
  readonly states: string[] = [];
  /** Toughness taken besides that of its hits. */
  readonly cracks: number[] = [];
  orientation_left = true;

  override isEnemy(): this is EnemyRole {
    return true;
  }
  override hit(value: DamageValue): number {
    this.hits.push(value);
    if (value.hitRepel > 0) this.knockBack(value.hitRepel, value.hitRepelDir);
    return this.hitDamage(Math.floor(value.damage * value.finalDamageRatio));
  }
  knockBack(distance: number, direction: Point | null = null): void {
    this.pushes.push(distance);
    this.node.x += distance * Math.sign(direction?.x ?? 1);
  }
  retarget(): void {}
  addBuff(type: number): void {
    this.states.push(String(type));
  }
  hasBuff(type: BuffType): boolean {
    return this.states.includes(`${type}`);
  }
  IsDizziness(): boolean {
    return this.hasBuff(BuffType.RoleDizziness);
  }
  reduceToughness(amount: number): void {
    this.cracks.push(amount);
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
