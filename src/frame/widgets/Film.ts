import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { tween } from '#engine/time/Tweens';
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
    if (!shot) {
      this.onFinish?.();
      return;
    }
    shot.node.opacity = 0;
    shot.node.active = true;
    tween(shot.node)
      .to(FADE, { opacity: 255 })
      .delay(shot.seconds)
      .to(FADE, { opacity: 0 })
      .call(() => this.play(index + 1))
      .real()
      .start();
  }
}
