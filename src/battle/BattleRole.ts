import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';
import { vell } from '#frame/vell';
import type { DamageValue } from './DamageValue';
import type { EnemyRole } from './enemies/EnemyRole';

/** A fighter: the hero, a demon, the pet, a wall of ice. It has hit points, can be hit, and dies once. */
export abstract class BattleRole extends Component {
  /** Its own will rests, as a cutscene wants it. */
  paused = false;
  /** Stunned. */
  isDizziness = false;

  private hp = 0;
  private max = 0;

  /** Whether it is a demon. */
  isEnemy(): this is EnemyRole {
    return false;
  }

  /** Called when the hit points have run out. Whoever gets up again in here lives on. */
  abstract onDie(): void;
  /** Draws the bar. */
  abstract onHpChange(hp: number, maxHp: number): void;
  /** Half the fighter's width in the world: distances are measured to its side. */
  abstract getColliderRadius(): number;

  get Hp(): number {
    return this.hp;
  }
  set Hp(value: number) {
    if (Number.isNaN(value)) {
      vell.log.error('Hp设置了非法值NaN');
      return;
    }
    const hp = Math.max(0, Math.min(Math.floor(value), this.max));
    if (hp === 0 && this.isDie) return;
    this.hp = hp;
    if (hp === 0) this.onDie();
    this.onHpChange(this.hp, this.max);
  }

  get maxHp(): number {
    return this.max;
  }
  set maxHp(value: number) {
    if (Number.isNaN(value)) {
      vell.log.error('maxHp设置了非法值NaN');
      return;
    }
    this.max = Math.floor(value);
    this.onHpChange(this.hp, this.max);
  }

  get isDie(): boolean {
    return this.hp <= 0;
  }

  /** Begins a life in full health. */
  initHP(max: number): void {
    this.max = Math.floor(max);
    this.Hp = this.max;
  }

  /** Takes a hit and answers the damage that it did. */
  hit(value: DamageValue): number {
    return this.hitDamage(value.damage);
  }

  /** Loses hit points, whatever defence it has. */
  hitDamage(amount: number): number {
    this.Hp -= amount;
    return amount;
  }

  revive(): void {
    this.hp = this.max;
    this.onHpChange(this.hp, this.max);
  }

  /** `coma`: a deeper stun with a sign of its own. */
  setDizziness(isStunned: boolean, _coma = false): void {
    this.isDizziness = isStunned;
  }

  /** Where shots aim. */
  getColliderCenterWorldPos(): Point {
    return this.node.worldPosition;
  }

  /** To the side of a fighter, along the ground. */
  computeDistanceToTarget(role: BattleRole | null): number {
    if (!role) return 0;
    return Math.max(0, Math.abs(this.node.worldPosition.x - role.node.worldPosition.x) - role.getColliderRadius());
  }
}
