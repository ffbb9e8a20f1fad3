import { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';

/** Longer than the pause between two taps of somebody who taps on and on. */
const PAUSE = 0.35;

/**
 * For buttons that take something away: the one on its node answers only after a moment without a tap. Whoever taps on and on
 * meant what was there before.
 */
export class Hesitant extends Component {
  override attachTo(node: Node): void {
    super.attachTo(node);
    Engine.running.touches.listen(node, ({ phase }) => {
      if (phase === 'start' && !this.button.interactable) this.hesitate();
    });
  }

  override onEnable(): void {
    this.hesitate();
  }

  private hesitate(): void {
    this.button.interactable = false;
    this.unschedule(this.wakeUp);
    this.scheduleOnce(this.wakeUp, PAUSE);
  }

  private readonly wakeUp = (): void => {
    this.button.interactable = true;
  };

  private get button(): Button {
    return this.getComponent(Button)!;
  }
}
