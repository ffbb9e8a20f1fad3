import { showEffect } from '#battle/showEffect';
import { tween } from '#engine/time/Tweens';
import { Laser } from './Laser';

/** The breath of a dragon: it draws in air, breathes for as long as its maker says, and shuts its mouth again. */
export class DragonLaser extends Laser {
  beginAnimName = '';
  endAnimName = '';
  private startAction: (() => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.laserEffect.onComplete = name => {
      if (name === this.beginAnimName) this.breathe();
      else if (name === this.endAnimName) this.recycle();
    };
  }

  /** When it begins to breathe. */
  setStartAction(action: () => void): void {
    this.startAction = action;
  }

  /** Rises and sinks by so much, each in so many seconds. */
  setBulletFloat(height: number, seconds: number): void {
    const { y } = this.node;
    tween(this.node)
      .to(seconds, { y: y + height })
      .to(seconds, { y: y - height })
      .repeat()
      .start();
  }

  protected override appear(): void {
    this.startAction = null;
    this.sideEffects.add(1, enemy => showEffect('dragonHit', (enemy.hitEffectPos ?? enemy.node).worldPosition));
    this.laserEffect.play(this.beginAnimName);
  }

  private breathe(): void {
    this.laserEffect.play(this.animName, { loop: true });
    this.scheduleOnce(this.strike, this.time);
    this.startAction?.();
  }

  /** The last beat only ends it. */
  protected override startDamageLogic(): void {
    const beats = this.maxDamageCount - 1;
    if (beats > 1) this.schedule(this.applyDamageLogic, this.damageInterval, beats - 1);
    this.scheduleOnce(() => this.endAnim(), this.damageInterval * beats);
  }

  private endAnim(): void {
    this.collider.enabled = false;
    if (this.endAnimName === '') this.recycle();
    else this.laserEffect.play(this.endAnimName);
  }
}
