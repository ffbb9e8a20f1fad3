import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { tween } from '#engine/time/Tweens';

/** Makes a picture or a figure flash red for a moment. */
export class FlashSprite extends Component {
  duration = 0.5;
  /** How much of its own colour is left, 0 to 1. */
  private own = 1;

  clickFlash(): void {
    Engine.running.tweens.stop(this);
    const show = () => {
      const rest = Math.round(255 * this.own);
      this.node.tint = 0xff0000 | (rest << 8) | rest;
    };
    this.own = 1;
    tween(this as unknown as { own: number })
      .to(this.duration / 2, { own: 0 }, { onUpdate: show })
      .to(this.duration / 2, { own: 1 }, { onUpdate: show })
      .start();
  }
}
