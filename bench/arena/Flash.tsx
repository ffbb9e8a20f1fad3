/*
 * Shows a short burst of light that grows, turns and fades within 0.35 seconds, on a node that is
 * used again and again.
 */
import { kit } from '#blocks/kit';
import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Sprite } from '#engine/visuals/Sprite';

/** Lights up where somebody is hurt. */
export class Flash extends Component {
  static make(): Node {
    return <Sprite name="flash" picture={`${kit}star_on`} glow priority={1000} opacity={0} with={Flash} />;
  }

  light(x: number, y: number): void {
    const { node } = this;
    // The last burst may still be fading; its tween would go on changing the node that is set up
    // anew here.
    Engine.running.tweens.stop(node);
    node.position = { x, y };
    node.scale = 0.5;
    node.opacity = 255;
    tween(node)
      .to(0.35, { scale: { x: 3, y: 3 }, opacity: 0, angle: 90 }, { easing: 'quadOut' })
      .start();
  }
}
