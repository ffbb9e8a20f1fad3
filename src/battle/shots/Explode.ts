import { BattleRole } from '#battle/BattleRole';
import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { CircleSensor } from '#engine/sensors/CircleSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { Bullet } from './Bullet';

/** Seconds in which a blast hurts. */
const BLAST = 0.1;

/** A shot that bursts at the first one it touches, or at the end of its way, and hurts everybody around. */
export class Explode extends Bullet.links({
  /** What is seen while it flies. */
  build: maybe(Node),
  harmCollider: CircleSensor,
  explodeEffect: maybe(Puppet),
}) {
  /** Units a second, whatever its maker wanted. */
  speed = 800;
  explodeEffectName = 'animation';

  /** For the first one hurt, and for all others. */
  private damageRatio = 1;
  private explosionDamageRatio = 1;
  private hasBurst = false;

  override onLoad(): void {
    this.collider.onBegin = (_, other) => this.onContactEnter(other.node);
    this.harmCollider.onBegin = (_, other) => this.onTriggerEnter(other.node);
    if (this.explodeEffect) this.explodeEffect.onComplete = () => this.playComplete();
  }

  private onContactEnter(node: Node): void {
    if (node.getComponent(BattleRole) && !this.damagedTargets.has(node)) this.explode();
  }

  private playComplete(): void {
    this.recycle();
  }

  /** Whoever it bursts at may get another share of the damage than those around. */
  setDamageRatio(direct: number, splash: number): void {
    this.damageRatio = direct;
    this.explosionDamageRatio = splash;
  }

  protected override onInit(): void {
    this.moveSpeed = this.speed;
    this.hasBurst = false;
    this.harmCollider.enabled = false;
    if (this.info.bulletExplosionRange > 0) this.harmCollider.radius = this.info.bulletExplosionRange;
    if (this.build) this.build.active = true;
    if (this.explodeEffect) this.explodeEffect.node.active = false;
  }

  protected override onOutOfRange(): void {
    this.explode();
  }

  protected explode(): void {
    if (this.hasBurst) return;
    this.hasBurst = true;
    this.stopMovement();
    if (this.build) this.build.active = false;
    this.collider.enabled = false;
    this.harmCollider.enabled = true;
    this.node.angle = 0;
    if (this.explodeEffect) {
      this.explodeEffect.node.active = true;
      this.explodeEffect.play(this.explodeEffectName);
    }
    this.scheduleOnce(() => {
      this.harmCollider.enabled = false;
      if (!this.explodeEffect) this.recycle();
    }, BLAST);
  }

  /** A blast passes through everybody, however many. */
  protected override canPenetrate(): boolean {
    return true;
  }
  protected override onPenetrationLimitReached(): void {}

  protected override applyDamage(node: Node): void {
    this.commonDamagePercent = this.damagedTargets.size <= 1 ? this.damageRatio : this.explosionDamageRatio;
    super.applyDamage(node);
  }

  override recycle(): void {
    this.harmCollider.enabled = false;
    this.setDamageRatio(1, 1);
    super.recycle();
  }
}
