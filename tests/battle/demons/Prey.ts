import { BattleRole } from '#battle/BattleRole';
import type { DamageValue } from '#battle/DamageValue';
import type { BuffType } from '#battle/states/BuffType';
import { Engine } from '#engine/Engine';

/** A hero who stands still and remembers what demons do to him. */
export class Prey extends BattleRole {
  orientation_left = false;
  readonly hits: DamageValue[] = [];
  /** Seconds since he came, at each hit. */
  readonly moments: number[] = [];
  readonly states: BuffType[] = [];
  private readonly since = Engine.running.now;

  get damage(): number[] {
    return this.hits.map(hit => hit.damage * hit.finalDamageRatio);
  }
  override hit(value: DamageValue): number {
    this.hits.push(value);
    this.moments.push((Engine.running.now - this.since) / 1000);
    return this.hitDamage(value.damage * value.finalDamageRatio);
  }
  addBuff(type: BuffType): void {
    this.states.push(type);
  }
  knockBack(): void {}
  setBox(): void {}
  override onDie(): void {}
  override onHpChange(): void {}
  override getColliderRadius = () => 45;
  override getColliderCenterWorldPos = () => this.node.toWorld({ x: 0, y: 105 });
}
