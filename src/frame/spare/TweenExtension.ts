import type { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';

export class TweenExtension {
  /** Shakes a node sideways; it ends where it began. */
  static AddShake(node: Node, duration = 1, amplitude = 30, steps = 10): void {
    const shake = tween(node);
    for (const way of [1, -2, 2, -2, 1]) shake.by(duration / steps, { x: way * amplitude });
    shake.start();
  }
}
