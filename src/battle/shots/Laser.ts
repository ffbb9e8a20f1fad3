import { maybe } from '../../engine/links';
import { Node, type Point } from '../../engine/Node';
import { Puppet } from '../../engine/skeleton/Puppet';
import { BattleRole } from '../BattleRole';
import { Bullet } from './Bullet';

/**
 * A beam: it does not fly but stands where it was made, hurts whoever touches it, and those it has hurt again and again, until its
 * animation is over.
 */
export class Laser extends Bullet.links({
  laserEffect: Puppet,
  /** Where what comes after it appears. */
  effectgeneratePos: maybe(Node),
}) {
  animName = 'animation';
  /** Seconds until it can hurt. */
  time = 0.25;

  private damageInterval = 0.5;
  private maxDamageCount = 1;

  override onLoad(): void {
    super.onLoad();
    this.laserEffect.onComplete = () => this.recycle();
  }

  /** How often it hurts everybody in all, and how many seconds lie between. */
  setDamageSettings(interval: number, count: number): void {
    this.damageInterval = interval;
    this.maxDamageCount = count;
  }

  /** The place of what comes after it. */
  getEffectGeneratePos(): Point {
    return (this.effectgeneratePos ?? this.node).worldPosition;
  }

  protected override onInit(): void {
    this.collider.enabled = false;
    this.laserEffect.play(this.animName);
    // A beam shares its damage: what does a fifth hurts five times.
    this.setDamageSettings(0.5, Math.round(1 / this.info.damageCorrection));
    this.scheduleOnce(this.strike, this.time);
  }

  private readonly strike = (): void => {
    this.collider.enabled = true;
    if (this.maxDamageCount > 1) this.schedule(this.tick, this.damageInterval, this.maxDamageCount - 1);
  };

  /** The dead are left alone, also when they come back. */
  private readonly tick = (): void => {
    for (const node of [...this.damagedTargets]) {
      if (node.getComponent(BattleRole)!.isDie) this.damagedTargets.delete(node);
      else this.applyDamage(node);
    }
  };

  override update(): void {}
  /** It takes no new targets then, but stays. */
  protected override onPenetrationLimitReached(): void {}
}
