import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import type { Touch } from './Touches';

/** A part of the screen that takes touches: it keeps them from what lies below, or only watches them go `through`. */
export class TouchArea extends Component {
  through = false;
  onTouch: ((touch: Touch) => void) | null = null;

  override attachTo(node: Node): void {
    super.attachTo(node);
    const { touches } = Engine.running;
    // A function, since `through` is set after the area stands on its node.
    const letsThrough = () => this.through || !this.enabled;
    touches.listen(node, touch => this.enabled && this.onTouch?.(touch), letsThrough);
  }
}
