import { Node } from '#engine/Node';
import type { Pet } from '#frame/types/GameItemData';
import { AwardItem } from '#items/widgets/AwardItem';
import { PetDataManager } from '#pets/PetDataManager';

/** A pet in the row of those that the player has. */
export class PetItem extends AwardItem.links({
  select: Node,
  /** The pet goes into battle. */
  follow: Node,
}) {
  declare info: Pet | null;

  UpdateItem(pet: Pet): void {
    this.SetData(pet);
    this.follow.active = PetDataManager.getInstance().IsGoFightPet(pet.id);
  }

  SetSelectState(isSelected: boolean): void {
    this.select.active = isSelected;
  }
}
