import { Component } from '#engine/Component';
import type { Node, Point } from '#engine/Node';

/** Keeps a node at the side of another one. */
export class Follow extends Component {
  target: Node | null = null;
  offset: Point = { x: 0, y: 0 };

  UpdateItem(target: Node | null, offset: Point = { x: 0, y: 0 }): void {
    this.target = target;
    this.offset = offset;
  }

  override lateUpdate(): void {
    if (!this.target?.isValid) return;
    const { x, y } = this.target.worldPosition;
    this.node.worldPosition = { x: x + this.offset.x, y: y + this.offset.y };
  }
}
