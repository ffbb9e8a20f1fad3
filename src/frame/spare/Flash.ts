import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { tween } from '#engine/time/Tweens';

/** Makes something flash red for a moment. */
export abstract class Flash extends Component {
  duration = 0.5;
  /** How much of its own colour is left, 0 to 1. */
  private own = 1;

  protected abstract show(own: number): void;

  clickFlash(): void {
    Engine.running.tweens.stop(this);
    const onUpdate = () => this.show(this.own);
    this.own = 1;
    tween(this as unknown as { own: number })
      .to(this.duration / 2, { own: 0 }, { onUpdate })
      .to(this.duration / 2, { own: 1 }, { onUpdate })
      .start();
  }
}
