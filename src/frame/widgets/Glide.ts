import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { fill } from '#engine/fill';
import type { Easing } from '#engine/time/Tweens';
import { tween } from '#engine/time/Tweens';

/** Lets a node move, grow or fade from where it stands in the prefab, each time it is shown. */
export class Glide extends Component {
  /** By how much it has moved at the end. */
  right = 0;
  up = 0;
  /** Its size and opacity at the end; without one they stay. */
  scale: number | null = null;
  opacity: number | null = null;
  seconds = 4;
  /** Seconds until it begins. */
  after = 0;
  /** Begins again and again. */
  repeats = false;
  easing: Easing = 'linear';

  private home = { x: 0, y: 0, scaleX: 1, scaleY: 1, opacity: 255 };

  override onLoad(): void {
    const { x, y, scaleX, scaleY, opacity } = this.node;
    this.home = { x, y, scaleX, scaleY, opacity };
  }

  override onEnable(): void {
    const { node, home, right, up, scale, opacity } = this;
    fill(node, home);
    const goal = { x: home.x + right, y: home.y + up, scaleX: scale ?? home.scaleX, scaleY: scale ?? home.scaleY };
    const way = tween(node)
      .delay(this.after)
      .to(this.seconds, { ...goal, opacity: opacity ?? home.opacity }, { easing: this.easing });
    if (this.repeats) way.call(() => fill(node, home)).repeat();
    way.real().start();
  }

  override onDisable(): void {
    Engine.running.tweens.stop(this.node);
  }
}
