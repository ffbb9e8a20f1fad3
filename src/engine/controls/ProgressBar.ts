import { Component } from '#engine/Component';
import { Sprite } from '#engine/visuals/Sprite';

/** A bar that is partly full. Its "bar" picture grows in width, or is uncovered when it is a filled one. */
export class ProgressBar extends Component.links({ bar: Sprite }) {
  private part = 0;
  private whole = 0;

  /** 0 to 1; anything else is brought back there, and what is no number counts as empty. */
  get value(): number {
    return this.part;
  }
  set value(value: number) {
    this.part = Math.min(1, Math.max(0, value || 0));
    if (this.bar.kind === 'filled') {
      this.bar.fill = { range: this.part };
      return;
    }
    this.whole ||= this.bar.node.width;
    this.bar.node.active = this.part > 0;
    // Round ends need their height, or they would be squeezed.
    this.bar.node.width = Math.max(this.part * this.whole, Math.min(this.whole, this.bar.node.height));
  }
}
