import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { type Tween, tween } from '#engine/time/Tweens';
import { Shot } from './Shot';

const FADE = 0.5;

/** A drawn film. It begins whenever it is shown, and runs in real time. */
export class Film extends Component.links({ shots: [Shot] as const }) {
  onFinish: (() => void) | null = null;

  override onEnable(): void {
    this.play(0);
  }

  override onDisable(): void {
    for (const { node } of this.shots) Engine.running.tweens.stop(node);
  }

  private play(index: number): void {
    for (const shot of this.shots) shot.node.active = false;
    const shot = this.shots[index];
    if (shot) {
      this.show(shot)
        .delay(shot.seconds)
        .to(FADE, { opacity: 0 })
        .call(() => this.play(index + 1))
        .start();
      return;
    }
    this.onFinish?.();
    // Whoever can't go on yet sees the last picture, and not the dark.
    if (this.isRunning) this.show(this.shots.at(-1)!).start();
  }

  private show({ node }: Shot): Tween<Node> {
    node.opacity = 0;
    node.active = true;
    return tween(node).real().to(FADE, { opacity: 255 });
  }
}
