import { Component } from '#engine/Component';

/** Distances from the parent's edges; two opposite ones stretch the node. `centerX` and `centerY` are distances from its middle. */
export interface Edges {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
}

/** Keeps a node at edges of its parent, also when the parent changes its size. */
export class Align extends Component {
  private wanted: Edges = {};

  get edges(): Edges {
    return this.wanted;
  }
  set edges(edges: Edges) {
    this.wanted = edges;
    this.refresh();
  }

  override onEnable(): void {
    this.refresh();
  }

  refresh(): void {
    const { node, wanted } = this;
    const { parent } = node;
    if (!parent) return;
    const { left, right, top, bottom, centerX, centerY } = wanted;
    const parentLeft = -parent.anchor.x * parent.width;
    const parentBottom = -parent.anchor.y * parent.height;
    const { anchor } = node;
    if (left !== undefined && right !== undefined) node.width = parent.width - left - right;
    if (top !== undefined && bottom !== undefined) node.height = parent.height - top - bottom;
    // A stretched node grows and shrinks about its place, as screens do when they pop up.
    const width = node.width * (left !== undefined && right !== undefined ? 1 : Math.abs(node.scaleX));
    const height = node.height * (top !== undefined && bottom !== undefined ? 1 : Math.abs(node.scaleY));
    if (left !== undefined) node.x = parentLeft + left + anchor.x * width;
    else if (right !== undefined) node.x = parentLeft + parent.width - right - (1 - anchor.x) * width;
    else if (centerX !== undefined) node.x = parentLeft + parent.width / 2 + centerX + (anchor.x - 0.5) * width;
    if (bottom !== undefined) node.y = parentBottom + bottom + anchor.y * height;
    else if (top !== undefined) node.y = parentBottom + parent.height - top - (1 - anchor.y) * height;
    else if (centerY !== undefined) node.y = parentBottom + parent.height / 2 + centerY + (anchor.y - 0.5) * height;
  }
}
