import { tween } from '#engine/time/Tweens';
import { Bullet } from './Bullet';

/** Seconds in which it comes down, and in which it then stands there. */
const FALL = 0.3;
const STAND = 0.3;

/** Something that falls out of the air onto one place, and hits whoever it touches there. */
export class Smash extends Bullet {
  /** How high above the place it appears. */
  addPosY = 150;

  protected override onInit(): void {
    const { node, target, addPosY } = this;
    node.worldPosition = { x: target.x, y: target.y + addPosY };
    node.opacity = 0;
    tween(node)
      .to(FALL, { worldPosition: { y: target.y }, opacity: 255 })
      .delay(STAND)
      .call(() => this.recycle())
      .start();
  }

  override update(): void {}
}
