import { Layout } from '#engine/controls/Layout';
import type { ScrollView } from '#engine/controls/ScrollView';
import type { Node, Point, Size } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { ItemCell } from './ItemCell';
import { ShowNode } from './ShowNode';

interface Sized {
  size?: Size;
}

interface Wishes {
  /** Where its rows draw what they show; see `RenderAlternative`. */
  renderLayer?: Node;
  /** No more cells than these, however many data there are; they must more than fill the view. */
  cellMaxNum?: number;
}

const NOTHING: Size = { width: 0, height: 0 };

/** A scrolled column or row of things that differ in size, and that may come, go and grow while the player looks. */
export class LoopList {
  readonly datas: (object & Sized)[] = [];
  readonly itemCells: ItemCell[] = [];
  /** Which datum the first cell shows. */
  curStartIndex = 0;
  readonly renderLayer: Node | null;

  private readonly cellMaxNum: number;
  private readonly idle: ShowNode[] = [];
  private prefab: () => Node = () => {
    throw new Error('The list has no rows yet');
  };
  private size = NOTHING;
  private lastPos = 0;
  private isLooping = false;

  constructor(
    private readonly view: ScrollView,
    { renderLayer, cellMaxNum = Number.POSITIVE_INFINITY }: Wishes = {},
  ) {
    this.renderLayer = renderLayer ?? null;
    this.cellMaxNum = cellMaxNum;
    const layout = view.content.getComponent(Layout) ?? view.content.addComponent(Layout);
    layout.direction = view.direction === 'vertical' ? 'column' : 'row';
    view.onScroll(() => this.updateNodes());
  }

  /** Shows other data. `prefab` makes a row with a `ShowNode`; a datum may bring a `size` of its own. */
  initData(datas: readonly (object & Sized)[], prefab: () => Node, size: Size): void {
    this.freeList();
    this.prefab = prefab;
    this.size = size;
    this.datas.push(...datas);
    this.fillUp();
    this.settle();
  }

  pushDatas(datas: readonly (object & Sized)[]): void {
    for (const data of datas) this.insertData(data, this.datas.length);
  }

  insertData(data: object & Sized, index: number): void {
    const at = Math.min(index, this.datas.length) - this.curStartIndex;
    this.datas.splice(index, 0, data);
    if (at < 0) this.curStartIndex++;
    if (at < 0 || at >= this.cellMaxNum) return;
    const cell = this.place(data, at, NOTHING);
    if (this.itemCells.length > this.cellMaxNum) this.drop(this.itemCells.pop()!);
    this.resizeCell(cell, this.sizeOf(data));
  }

  removeData(index: number): void {
    if (!(index in this.datas)) return;
    this.datas.splice(index, 1);
    const at = index - this.curStartIndex;
    if (at < 0) this.curStartIndex--;
    const cell = this.itemCells[at];
    if (!cell) return;
    this.itemCells.splice(at, 1);
    this.fillUp();
    this.resizeCell(cell, NOTHING, 0.3, () => this.drop(cell));
  }

  /** Brings rows to the places that can be seen, and takes them from all others. */
  updateNodes(): void {
    if (this.isLooping) return;
    if (this.datas.length > this.cellMaxNum) this.loop();
    for (const cell of this.itemCells) {
      if (!this.checkInView(cell)) this.takeRow(cell);
      else if (!cell.showNode) cell.updateShow(this.idle.pop() ?? this.prefab().getComponent(ShowNode)!);
    }
  }

  checkInView(cell: ItemCell): boolean {
    const { x, y } = this.placeOf(cell);
    const { width, height } = this.view.node;
    return Math.abs(x) <= (width + cell.node.width) / 2 && Math.abs(y) <= (height + cell.node.height) / 2;
  }

  /** As seen from the middle of the view. */
  private placeOf({ node }: ItemCell): Point {
    return this.view.node.toLocal(node.worldPosition);
  }

  /** What lies before the view changes at once, and the view moves along, so that nobody sees it jump. */
  resizeCell(cell: ItemCell, size: Size, seconds = 0.3, done: () => void = () => {}): void {
    const { view } = this;
    const side = view.direction === 'vertical' ? 'height' : 'width';
    const place = this.placeOf(cell);
    const isBefore = view.direction === 'vertical' ? place.y > 0 : place.x < 0;
    if (!this.checkInView(cell) && isBefore) {
      const growth = size[side] - cell.node[side];
      cell.node.size = size;
      this.settle();
      view.offset += growth;
      done();
      return;
    }
    tween(cell.node)
      .to(seconds, { ...size }, { onUpdate: () => this.settle() })
      .call(done)
      .real()
      .start();
  }

  freeList(): void {
    for (const cell of this.itemCells.splice(0)) this.drop(cell);
    this.datas.length = this.curStartIndex = 0;
  }

  // ---- a fixed number of cells -------------------------------------------------------------------------------------

  /** Before the view comes to the last of its cells, those that it has left behind go on ahead of it. */
  private loop(): void {
    const { view, itemCells, datas, curStartIndex } = this;
    const way = view.offset - this.lastPos;
    const seen = itemCells.filter(cell => this.checkInView(cell));
    if (seen.length === 0) return;
    const first = itemCells.indexOf(seen[0]);
    const last = itemCells.indexOf(seen.at(-1)!);
    let start = curStartIndex;
    if (way > 0 && last >= itemCells.length - 2) start += Math.max(0, first - 1);
    if (way < 0 && first <= 1) start -= Math.max(0, itemCells.length - 2 - last);
    this.isLooping = true;
    this.startAt(Math.min(Math.max(0, start), datas.length - this.cellMaxNum), seen[0]);
    this.isLooping = false;
    this.lastPos = view.offset;
  }

  /** Lets the cells begin with another datum; one that stays doesn't move on the screen. */
  private startAt(start: number, fixed: ItemCell): void {
    if (start === this.curStartIndex) return;
    const { view, itemCells, datas, cellMaxNum } = this;
    const before = this.placeOf(fixed);
    while (this.curStartIndex < start) {
      this.drop(itemCells.shift()!);
      this.curStartIndex++;
      this.fillUp();
    }
    while (this.curStartIndex > start) {
      const data = datas[--this.curStartIndex];
      this.place(data, 0, this.sizeOf(data));
      if (itemCells.length > cellMaxNum) this.drop(itemCells.pop()!);
    }
    this.settle();
    const after = this.placeOf(fixed);
    view.offset += view.direction === 'vertical' ? before.y - after.y : after.x - before.x;
  }

  /** Makes cells for the data that follow, as many as there may be. */
  private fillUp(): void {
    const { itemCells, datas, curStartIndex } = this;
    while (itemCells.length < Math.min(this.cellMaxNum, datas.length - curStartIndex)) {
      const data = datas[curStartIndex + itemCells.length];
      this.place(data, itemCells.length, this.sizeOf(data));
    }
  }

  // ---- cells -------------------------------------------------------------------------------------------------------

  private sizeOf(data: Sized): Size {
    return data.size ?? this.size;
  }

  private place(data: object, index: number, size: Size): ItemCell {
    const cell = new ItemCell(this, data, size);
    this.view.content.add(cell.node, this.itemCells[index]?.node.index);
    this.itemCells.splice(index, 0, cell);
    return cell;
  }

  private takeRow(cell: ItemCell): void {
    const row = cell.recircle();
    if (row) this.idle.push(row);
  }

  private drop(cell: ItemCell): void {
    this.takeRow(cell);
    cell.node.detach();
    cell.node.destroy();
  }

  private settle(): void {
    this.view.content.getComponent(Layout)!.arrange();
    this.view.offset = Math.min(this.view.offset, this.view.end);
  }
}
