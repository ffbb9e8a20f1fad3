import { Component } from '#engine/Component';
import { Changed, type Node } from '#engine/Node';

/** Something that is seen: whoever draws looks at its fields whenever its node is marked. */
export abstract class Visual extends Component {
  /** Switched off it is not seen; what stands below its node is. */
  override get enabled(): boolean {
    return super.enabled;
  }
  override set enabled(value: boolean) {
    super.enabled = value;
    this.redraw();
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.redraw();
  }

  override onDestroy(): void {
    this.redraw();
  }

  protected redraw(): void {
    this.node?.mark(Changed.Look);
  }
}
