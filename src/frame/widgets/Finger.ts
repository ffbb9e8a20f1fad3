import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';

/** The hand that shows the player where to tap. */
export class Finger extends Component {
  /** Points at a place of the world for six seconds. */
  MoveFinger(place: Point): void {
    const { node } = this;
    this.EndAnim();
    node.active = true;
    node.worldPosition = place;
    const { x, y } = node.position;
    const wave = tween(node)
      .to(1.5, { x: x + 10, y: y - 10 })
      .to(1.5, { x: x - 10, y: y + 10 });
    tween(node)
      .parallel(wave.repeat(2))
      .call(() => this.EndAnim())
      .start();
  }

  EndAnim(): void {
    Engine.running.tweens.stop(this.node);
    this.node.active = false;
  }
}
