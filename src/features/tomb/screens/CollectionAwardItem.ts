import { Node } from '#engine/Node';
import { AwardItem } from '#items/widgets/AwardItem';

/** A kind of magic stones to choose from. */
export class CollectionAwardItem extends AwardItem.links({ select: Node }) {
  SetSelect(isSelected: boolean): void {
    this.select.active = isSelected;
  }
}
