import { Layout } from '#engine/controls/Layout';
import type { ScrollView } from '#engine/controls/ScrollView';
import type { Node, Size } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { ItemCell } from './ItemCell';
import { ShowNode } from './ShowNode';

interface Sized {
  size?: Size;
}

const NOTHING: Size = { width: 0, height: 0 };

/** A scrolled column or row of things that differ in size, and that may come, go and grow while the player looks. */
export class LoopList {
  readonly itemCells: ItemCell[] = [];
  private readonly idle: ShowNode[] = [];
  private prefab: () => Node = () => {
    throw new Error('The list has no rows yet');
  };
  private size = NOTHING;

  constructor(private readonly view: ScrollView) {
    const layout = view.content.getComponent(Layout) ?? view.content.addComponent(Layout);
    layout.direction = view.direction === 'vertical' ? 'column' : 'row';
    view.onScroll(() => this.updateNodes());
  }

  get datas(): readonly any[] {
    return this.itemCells.map(cell => cell.data);
  }

  /** Shows other data. `prefab` makes a row with a `ShowNode`; a datum may bring a `size` of its own. */
  initData(datas: readonly (object & Sized)[], prefab: () => Node, size: Size): void {
    this.freeList();
    this.prefab = prefab;
    this.size = size;
    for (const data of datas) this.place(data, this.itemCells.length, data.size ?? size);
    this.settle();
  }

  pushDatas(datas: readonly (object & Sized)[]): void {
    for (const data of datas) this.insertData(data, this.itemCells.length);
  }

  insertData(data: object & Sized, index: number): void {
    const cell = this.place(data, Math.min(index, this.itemCells.length), NOTHING);
    this.resizeCell(cell, data.size ?? this.size);
  }

  removeData(index: number): void {
    const [cell] = this.itemCells.splice(index, 1);
    if (cell) this.resizeCell(cell, NOTHING, 0.3, () => this.drop(cell));
  }

  /** Brings rows to the places that can be seen, and takes them from all others. */
  updateNodes(): void {
    for (const cell of this.itemCells) {
      if (!this.checkInView(cell)) this.takeRow(cell);
      else if (!cell.showNode) cell.updateShow(this.idle.pop() ?? this.prefab().getComponent(ShowNode)!);
    }
  }

  checkInView({ node }: ItemCell): boolean {
    const { view } = this;
    const middle = view.node.toLocal(node.worldPosition);
    return (
      Math.abs(middle.x) <= (view.node.width + node.width) / 2 &&
      Math.abs(middle.y) <= (view.node.height + node.height) / 2
    );
  }

  /** What lies before the view changes at once, and the view moves along, so that nobody sees it jump. */
  resizeCell(cell: ItemCell, size: Size, seconds = 0.3, done: () => void = () => {}): void {
    const { view } = this;
    const side = view.direction === 'vertical' ? 'height' : 'width';
    const place = view.node.toLocal(cell.node.worldPosition);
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
  }

  private place(data: object, index: number, size: Size): ItemCell {
    const cell = new ItemCell(this, data, size);
    this.itemCells.splice(index, 0, cell);
    this.view.content.add(cell.node, index);
    return cell;
  }

  private takeRow(cell: ItemCell): void {
    const row = cell.recircle();
    if (row) this.idle.push(row);
  }

  private drop(cell: ItemCell): void {
    this.takeRow(cell);
    cell.node.destroy();
  }

  private settle(): void {
    this.view.content.getComponent(Layout)!.arrange();
    this.view.offset = Math.min(this.view.offset, this.view.end);
  }
}
