import { Component } from '#engine/Component';
import { tween } from '#engine/time/Tweens';

/** Makes a badge or a sign bob up and down. */
export class Flotage extends Component {
  override start(): void {
    const { y } = this.node;
    tween(this.node)
      .to(1.5, { y: y + 10 })
      .to(1.5, { y })
      .repeat()
      .start();
  }
}
