import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { vell } from '#frame/vell';

/** How a text of the battle moves: it jumps up, stands a moment, and shrinks away into the pool. */
export abstract class FloatingText extends Component {
  /** What fades: the text without the place where it stands. */
  protected abstract get words(): Node;

  /** It begins to go 0.8 seconds before `showTime` is over. */
  protected float(rise: number, showTime: number, pop: number): void {
    const { node, words } = this;
    const { y } = node.worldPosition;
    const wait = Math.max(0, showTime - 0.8);
    // It can be read at once: after a heavy blow everything stands still for a blink.
    node.scale = 1;
    words.opacity = 255;
    if (pop !== 1) {
      tween(node)
        .to(0.3, { scaleX: pop, scaleY: pop }, { easing: 'elasticOut' })
        .to(0.3, { scaleX: 1, scaleY: 1 }, { easing: 'elasticOut' })
        .start();
    }
    tween(node)
      .to(0.4, { worldPosition: { y: y + rise } })
      .start();
    tween(words).delay(wait).to(0.35, { opacity: 0 }).start();
    tween(node)
      .delay(wait)
      .to(0.25, { scaleX: 0, scaleY: 0 })
      .call(() => this.recycle())
      .start();
  }

  recycle(): void {
    if (this.node.isValid) vell.pool.put(this.node);
  }
}
