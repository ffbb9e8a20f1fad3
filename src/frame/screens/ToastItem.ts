import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';

/** Seconds that a notice can be read. */
const SHOWN = 2;
const FADE = 0.2;
/** How far below the upper edge the newest stands, above what the player is looking at, and how far older ones move up for it. */
const PLACE = 197;
const STEP = 88;
/** Ink around the words; its ends are ragged. */
const EDGE = { x: 92, y: 29 };

/** A short notice: it appears, can be read for a moment, and goes by itself, also while the battle stands still. */
export class ToastItem extends Component.links({ prompt: Label, ink: Node }) {
  /** Runs when it has gone by itself. */
  private done: () => void = () => {};

  show(text: string, done: () => void): void {
    this.prompt.text = text;
    const { width, height } = this.prompt.node;
    this.ink.size = { width: width + 2 * EDGE.x, height: height + 2 * EDGE.y };
    this.done = done;
    this.node.opacity = 0;
    this.node.y = this.home;
    this.stay();
  }

  /** From now on it can be read for as long as a new one. */
  stay(): void {
    const { node } = this;
    Engine.running.tweens.stop(node);
    tween(node)
      .to(FADE, { opacity: 255 })
      .delay(SHOWN - 2 * FADE)
      .to(FADE, { opacity: 0 })
      .call(() => {
        this.done();
        node.destroy();
      })
      .real()
      .start();
  }

  /** How many newer notices stand below this one. */
  set place(place: number) {
    tween(this.node as { y: number })
      .to(0.15, { y: this.home + place * STEP }, { easing: 'quadOut' })
      .real()
      .start();
  }

  private get home(): number {
    return this.node.parent!.height / 2 - SDKManager.getSafeHeight() - PLACE;
  }
}
