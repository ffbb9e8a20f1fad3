import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import { maybe } from '#engine/links';
import { Node } from '#engine/Node';
import { ProgressBar } from './ProgressBar';

/** A knob on a line. */
export class Slider extends Component.links({ knob: Node, progress: maybe(ProgressBar) }) {
  private place = 0;
  private readonly listeners: ((value: number) => void)[] = [];

  /** 0 at the left end, 1 at the right one. */
  get value(): number {
    return this.place;
  }
  set value(value: number) {
    this.place = Math.min(1, Math.max(0, value));
    this.knob.x = (this.place - this.node.anchor.x) * this.node.width;
    if (this.progress) this.progress.value = this.place;
  }

  /** Told while the player drags, not when the value is set by code. */
  onSlide(listener: (value: number) => void): void {
    this.listeners.push(listener);
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    Engine.running.touches.listen(node, ({ phase, point, capture }) => {
      if (phase !== 'start' && phase !== 'move') return;
      if (phase === 'start') capture();
      this.value = this.node.toLocal(point).x / this.node.width + this.node.anchor.x;
      for (const listener of this.listeners) listener(this.value);
    });
  }
}
