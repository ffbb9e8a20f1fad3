import { BattleRole } from '#battle/BattleRole';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { BuffType } from '#battle/states/BuffType';
import { maybe } from '#engine/links';
import { Node, type Point } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Bullet } from './Bullet';
import { SideEffects } from './SideEffects';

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

  protected damageInterval = 0.5;
  protected maxDamageCount = 1;
  /** The running hit, the first one counted as 1. */
  private currentDamageCount = 1;
  private growth = { step: 0, cap: 0, base: 1 };
  /** Of each hit after the first one. */
  protected sideEffects = new SideEffects();

  override onLoad(): void {
    super.onLoad();
    this.laserEffect.onComplete = () => this.recycle();
  }

  /** How often it hurts everybody in all, and how many seconds lie between. */
  setDamageSettings(interval: number, count: number): void {
    this.damageInterval = interval;
    this.maxDamageCount = count;
  }

  /** Sets demons on fire; how badly they burn grows with `attack`. */
  setBurning(chance: number, attack: number): void {
    this.sideEffects.add(chance, enemy => enemy.addBuff(BuffType.Burning, 0, null, attack));
  }
  enableArmorBreak(chance: number): void {
    this.sideEffects.add(chance, enemy => enemy.addBuff(BuffType.RoleRendArmor));
  }
  /** Stuns. */
  enableShockwave(chance: number): void {
    this.sideEffects.add(chance, enemy => enemy.addBuff(BuffType.RoleDizziness));
  }
  /** Whoever is stunned may fall into a coma. */
  enableDizzinessToShockwave(chance: number): void {
    this.sideEffects.add(chance, enemy => enemy.IsDizziness() && enemy.addBuff(BuffType.RoleComa));
  }
  /** Each hit does `step` more than the one before, up to `cap` more: shares of the attack, as `base` is that of the first hit. */
  enableDamageStacking(step: number, cap: number, base: number): void {
    this.growth = { step, cap, base };
  }

  /** The place of what comes after it. */
  getEffectGeneratePos(): Point {
    return (this.effectgeneratePos ?? this.node).worldPosition;
  }

  protected override onInit(): void {
    this.collider.enabled = false;
    this.currentDamageCount = 1;
    this.growth = { step: 0, cap: 0, base: 1 };
    this.sideEffects = new SideEffects();
    // A beam shares its damage: what does a fifth hurts five times.
    this.setDamageSettings(0.5, Math.round(1 / this.info.damageCorrection));
    this.appear();
  }

  protected appear(): void {
    this.laserEffect.play(this.animName);
    this.scheduleOnce(this.strike, this.time);
  }

  protected readonly strike = (): void => {
    this.collider.enabled = true;
    this.shake();
    this.startDamageLogic();
  };

  protected startDamageLogic(): void {
    if (this.maxDamageCount > 1) this.schedule(this.applyDamageLogic, this.damageInterval, this.maxDamageCount - 1);
  }

  /** The dead are left alone, also when they come back. */
  protected readonly applyDamageLogic = (): void => {
    const { step, cap, base } = this.growth;
    this.commonDamagePercent = (base + Math.min(step * this.currentDamageCount, cap)) / base;
    this.currentDamageCount++;
    this.shake();
    for (const node of [...this.damagedTargets]) {
      const target = node.getComponent(BattleRole)!;
      if (target.isDie) this.damagedTargets.delete(node);
      else this.applyDamage(node);
      this.sideEffects.on(target);
    }
  };

  /** A heavy one is felt also when it hits nobody. */
  private shake(): void {
    if (this.isShakeCamera) CameraFollow.instance.shakeCamera();
  }

  override update(): void {}
  /** It takes no new targets then, but stays. */
  protected override onPenetrationLimitReached(): void {}
}
