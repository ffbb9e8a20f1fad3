import type { GameItemData } from '#frame/types/GameItemData';
import { SCROLL_VERTICAL, ScrollList } from '#frame/widgets/ScrollList';
import type { AwardItem } from '#items/widgets/AwardItem';
import { EquipItemLine } from './EquipItemLine';

/** Fills a cell with what lies in its place; empty places have nothing. */
export type DrawCell<Cell extends AwardItem, Item extends GameItemData> = (cell: Cell, item: Item | null) => void;

/** Space before the first row, after the last one, and between two. */
const GAPS = [8, 8, 10] as const;

/** A bag. However much is in it, it has no more cells than can be seen. */
export class BagGrid extends ScrollList {
  /** Cells in a row. */
  columns = 5;
  /** What lies in the bag. */
  items: readonly GameItemData[] = [];

  /** Shows items in their order, and empty places up to at least `places`. */
  show<Cell extends AwardItem, Item extends GameItemData>(
    items: readonly Item[],
    places: number,
    draw: DrawCell<Cell, Item>,
  ): void {
    const { columns } = this;
    this.items = items;
    const lines = Array.from({ length: Math.ceil(Math.max(items.length, places) / columns) }, (_, i) =>
      items.slice(i * columns, (i + 1) * columns),
    );
    this.setDataList(lines, SCROLL_VERTICAL, GAPS, draw);
  }

  /** Scrolls no farther than it takes to see an item. */
  reveal(item: GameItemData, seconds = 0): void {
    const place = this.items.indexOf(item);
    if (place >= 0) this.bringIntoView(Math.floor(place / this.columns), seconds);
  }

  /** The cells that stand there now, from the first row on. */
  get cells(): AwardItem[] {
    return this.content
      .getComponentsInChildren(EquipItemLine)
      .filter(({ node }) => node.active)
      .sort((a, b) => b.node.y - a.node.y)
      .flatMap(({ items }) => items);
  }
}
