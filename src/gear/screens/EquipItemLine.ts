import type { GameItemData } from '#frame/types/GameItemData';
import { ScrollListItem } from '#frame/widgets/ScrollListItem';
import { AwardItem } from '#items/widgets/AwardItem';
import type { DrawCell } from './BagGrid';

/** A row of cells in a bag. */
export class EquipItemLine extends ScrollListItem.links({ items: [AwardItem] as const }) {
  override onItemRender(items: readonly GameItemData[], draw: DrawCell<AwardItem, GameItemData>): void {
    this.items.forEach((cell, i) => draw(cell, items[i] ?? null));
  }
}
