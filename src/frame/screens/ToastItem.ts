import { Component } from '#engine/Component';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';

/** Seconds that a notice can be read. */
const SHOWN = 2;
const FADE = 0.2;
/** Where the newest stands, above what the player is looking at, and how far older ones move up for it. */
const PLACE = 470;
const STEP = 88;

/** A short notice: it appears, can be read for a moment, and goes by itself, also while the battle stands still. */
export class ToastItem extends Component.links({ prompt: Label }) {
  show(text: string, done: () => void): void {
    const { node } = this;
    this.prompt.text = text;
    node.opacity = 0;
    node.y = PLACE;
    tween(node)
      .to(FADE, { opacity: 255 })
      .delay(SHOWN - 2 * FADE)
      .to(FADE, { opacity: 0 })
      .call(() => {
        done();
        node.destroy();
      })
      .real()
      .start();
  }

  /** How many newer notices stand below this one. */
  set place(place: number) {
    tween(this.node as { y: number })
      .to(0.15, { y: PLACE + place * STEP }, { easing: 'quadOut' })
      .real()
      .start();
  }
}
