import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { Align } from './Align';

/**
 * Puts the children of its node side by side: in a row, in a column, or in rows that wrap at the node's width. Hidden children
 * and those with an `Align` of their own are left out.
 */
export class Layout extends Component {
  direction: 'row' | 'column' | 'wrap' = 'row';
  gap = 0;
  /** Distance of wrapped rows; without it the same as `gap`. */
  rowGap: number | null = null;
  /** Free space at the edges: left, top, right, bottom. */
  padding: readonly [left: number, top: number, right: number, bottom: number] = [0, 0, 0, 0];
  /** Where the children stand across the direction, and where a short row stands along it. */
  justify: 'start' | 'center' | 'end' = 'center';
  /** Makes the node as large as its content: in the direction, for "wrap" in height. */
  hug = true;
  /** Counts children as large as they look instead of as large as their box. */
  scaled = true;

  override onEnable(): void {
    this.arrange();
  }

  /** Places the children now; otherwise it happens by itself before the next drawing. */
  arrange(): void {
    const children = this.node.children.filter(child => child.active && !child.getComponent(Align));
    if (this.direction === 'column') this.column(children);
    else this.rows(this.direction === 'row' ? [children] : this.broken(children));
  }

  private width(child: Node): number {
    return this.scaled ? child.width * Math.abs(child.scaleX) : child.width;
  }

  private height(child: Node): number {
    return this.scaled ? child.height * Math.abs(child.scaleY) : child.height;
  }

  private broken(children: Node[]): Node[][] {
    const [left, , right] = this.padding;
    const room = this.node.width - left - right + 0.01;
    const rows: Node[][] = [];
    let used = Number.POSITIVE_INFINITY;
    for (const child of children) {
      used += this.gap + this.width(child);
      if (used > room) {
        rows.push([]);
        used = this.width(child);
      }
      rows.at(-1)!.push(child);
    }
    return rows;
  }

  private rows(rows: Node[][]): void {
    const { node, gap, hug, direction } = this;
    const [left, top, right, bottom] = this.padding;
    const lengths = rows.map(row => row.reduce((sum, child) => sum + this.width(child) + gap, -gap));
    const heights = rows.map(row => Math.max(0, ...row.map(child => this.height(child))));
    const rowGap = this.rowGap ?? gap;
    const total = heights.reduce((sum, height) => sum + height + rowGap, -rowGap);
    if (hug && direction === 'row') node.width = Math.max(0, lengths[0]) + left + right;
    if (hug && direction === 'wrap') node.height = Math.max(0, total) + top + bottom;
    const { anchor, width, height } = node;
    const room = width - left - right;
    let y =
      direction === 'row'
        ? -anchor.y * height + bottom + (height - top - bottom + heights[0]) / 2
        : (1 - anchor.y) * height - top;
    rows.forEach((row, i) => {
      let x = -anchor.x * width + left + this.slack(room - lengths[i]);
      for (const child of row) {
        child.x = x + child.anchor.x * this.width(child);
        child.y = y - heights[i] / 2 + (child.anchor.y - 0.5) * this.height(child);
        x += this.width(child) + gap;
      }
      y -= heights[i] + rowGap;
    });
  }

  private column(children: Node[]): void {
    const { node, gap } = this;
    const [left, top, right, bottom] = this.padding;
    const length = children.reduce((sum, child) => sum + this.height(child) + gap, -gap);
    if (this.hug) node.height = Math.max(0, length) + top + bottom;
    const { anchor, width, height } = node;
    let y = (1 - anchor.y) * height - top;
    for (const child of children) {
      const x = -anchor.x * width + left + this.slack(width - left - right - this.width(child));
      child.x = x + child.anchor.x * this.width(child);
      child.y = y - (1 - child.anchor.y) * this.height(child);
      y -= this.height(child) + gap;
    }
  }

  private slack(room: number): number {
    return this.justify === 'start' ? 0 : this.justify === 'center' ? room / 2 : room;
  }
}
