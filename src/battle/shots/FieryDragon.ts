import { BattleManager } from '#battle/BattleManager';
import { Bullet } from './Bullet';
import { kindle } from './kindle';

/** Seconds between two fires, and how far below it the ground is. */
const PACE = 0.15;
const BELOW = 60;

/** A dragon of fire: wherever it flies the ground burns. */
export class FieryDragon extends Bullet {
  /** Of each fire, every second. */
  harm = 0;
  continueTime = 0;

  setHarmAndTime(harm: number, seconds: number): void {
    this.harm = harm;
    this.continueTime = seconds;
  }

  /** It touches nobody itself. */
  protected override onInit(): void {
    this.collider.enabled = false;
  }

  override startMovement(): void {
    super.startMovement();
    this.collider.enabled = true;
    this.schedule(this.attackEffect, PACE);
  }

  protected override onOutOfRange(): void {
    this.stopMovement();
    this.unschedule(this.attackEffect);
    this.attackEffect();
    this.recycle();
  }

  private readonly attackEffect = (): void => {
    const { level } = BattleManager.instance;
    if (!level) return;
    const { x, y } = this.node.worldPosition;
    kindle('dragonmanBreathing', level.bulletParent, { x, y: y - BELOW }, fire =>
      fire.init(this.collider.group, this.harm, this.continueTime),
    );
  };
}
