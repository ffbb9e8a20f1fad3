import { Node, type Size } from '#engine/Node';
import type { LoopList } from './LoopList';
import type { ShowNode } from './ShowNode';

/** The place of one datum in a `LoopList`; a row stands in it only while it can be seen. */
export class ItemCell {
  readonly node = new Node('LoopListCell');
  showNode: ShowNode | null = null;

  constructor(
    private readonly list: LoopList,
    public data: any,
    size: Size,
  ) {
    this.node.size = size;
  }

  resize(size: Size, seconds: number): void {
    this.list.resizeCell(this, size, seconds);
  }

  updateShow(row: ShowNode): void {
    this.showNode = row;
    row.cell = this;
    this.node.add(row.node);
    row.initRenders(this.list.renderLayer);
    row.initShow();
  }

  /** Takes the row out, so that another cell can have it. */
  recircle(): ShowNode | null {
    const row = this.showNode;
    if (!row) return null;
    row.onRecircle();
    row.cell = null;
    row.node.detach();
    this.showNode = null;
    return row;
  }
}
