import { ScrollView } from '#engine/controls/ScrollView';
import type { Node } from '#engine/Node';
import { ScrollListItem } from './ScrollListItem';

export const SCROLL_HORIZONTAL = 1;
export const SCROLL_VERTICAL = 2;

/** Free space before the first row, after the last one, and between two. */
type Gaps = readonly [head: number, tail: number, between: number];

/**
 * A list as long as you like with no more rows than can be seen, and two: the row that leaves at one end shows the next datum
 * at the other.
 */
export class ScrollList extends ScrollView {
  /** Makes one row; its node carries a `ScrollListItem`. */
  itemPrefab: (() => Node) | null = null;
  /** Fills a row in place of its `ScrollListItem`. */
  onItemRender: ((row: Node, index: number) => void) | null = null;

  private readonly rows: Node[] = [];
  /** Which datum each row shows. */
  private shown: number[] = [];
  private data: readonly unknown[] = [];
  private gaps: Gaps = [0, 0, 0];
  private param: unknown;
  /** How many rows the window takes. */
  private inUse = 0;

  /** Shows other data; the place to which the list was scrolled stays. */
  setDataList(data: readonly unknown[], direction = SCROLL_VERTICAL, gaps: Gaps = [0, 0, 0], param?: unknown): void {
    this.data = data;
    this.gaps = gaps;
    this.param = param;
    this.shown = [];
    this.direction = direction === SCROLL_VERTICAL ? 'vertical' : 'horizontal';
    if (this.rows.length === 0) this.rows.push(this.makeRow());
    this.useRows();
    const [head, tail, between] = gaps;
    this.content[this.side] = this.rowSize * data.length + head + tail + between * Math.max(0, data.length - 1);
    this.offset = Math.min(this.offset, this.end);
  }

  /** Scrolls until a row stands third from the top; for the first and the last ones it goes to that end of the list. */
  scroll2Index(index: number): void {
    const whole = Math.floor(this.node[this.side] / this.rowSize);
    const { length } = this.data;
    const last = length - this.rowsInUse + 2;
    let first = index > last ? last : index - 2;
    if (length <= whole + 1) first = index > 1 ? 1 : 0;
    if (index < Math.floor(whole / 2) + 1) first = 0;
    this.scrollTo(this.edgeOf(Math.max(0, first)), 0.1);
  }

  /** Scrolls no farther than it takes to see the whole of a row. */
  bringIntoView(index: number, seconds = 0): void {
    const [head, tail] = this.gaps;
    const first = this.edgeOf(index) - head;
    const last = this.edgeOf(index) + this.rowSize + tail - this.node[this.side];
    if (this.offset > first) this.scrollTo(first, seconds);
    else if (this.offset < last) this.scrollTo(last, seconds);
  }

  getFirstItem(): Node | undefined {
    return this.rows[0];
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    this.onScroll(() => this.fillWindow());
  }

  /** Brings the rows to the data that can be seen now, however far the list has moved. */
  private fillWindow(): void {
    const { gaps, data, param } = this;
    if (data.length === 0) return;
    const rowsInUse = this.useRows();
    const reached = Math.floor((this.offset - gaps[0]) / (this.rowSize + gaps[2]));
    const first = Math.min(Math.max(0, reached), data.length - rowsInUse);
    for (let i = first; i < first + rowsInUse; i++) {
      const row = i % rowsInUse;
      if (this.shown[row] === i) continue;
      this.shown[row] = i;
      this.place(this.rows[row], i);
      if (this.onItemRender) this.onItemRender(this.rows[row], i);
      else this.rows[row].getComponent(ScrollListItem)?.onItemRender(data[i], param);
    }
  }

  /** Has as many rows at hand as are needed now, and answers how many. */
  private useRows(): number {
    const count = this.rowsInUse;
    if (count === this.inUse) return count;
    this.inUse = count;
    this.shown = [];
    while (this.rows.length < count) this.rows.push(this.makeRow());
    this.rows.forEach((row, i) => {
      row.active = i < count;
    });
    return count;
  }

  private place(row: Node, index: number): void {
    const { content } = this;
    const middle = this.edgeOf(index) + this.rowSize / 2;
    if (this.direction === 'vertical') row.position = { x: 0, y: (1 - content.anchor.y) * content.height - middle };
    else row.position = { x: middle - content.anchor.x * content.width, y: 0 };
  }

  private edgeOf(index: number): number {
    return index * (this.rowSize + this.gaps[2]) + this.gaps[0];
  }

  private makeRow(): Node {
    return this.content.add(this.itemPrefab!());
  }

  private get rowSize(): number {
    return this.rows[0][this.side];
  }

  private get rowsInUse(): number {
    return Math.min(this.data.length, Math.floor(this.node[this.side] / this.rowSize) + 2);
  }
}
