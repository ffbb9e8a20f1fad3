import { Component } from '#engine/Component';

/** Keeps its full size while the screen right above it grows. */
export class Steady extends Component {
  override lateUpdate(): void {
    const { scaleX } = this.node.parent!;
    this.node.scale = scaleX > 0 ? 1 / scaleX : 1;
  }
}
