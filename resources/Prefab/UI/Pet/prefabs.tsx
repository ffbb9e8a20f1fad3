import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Sprite } from '#engine/visuals/Sprite';
import { PetItem } from '#pets/screens/PetItem';

const SIDE = 92;

export default {
  /** A pet in the row of those that the player has. */
  petItem: () => (
    <ItemSlot side={SIDE} with={PetItem}>
      <Sprite link="select" picture={`${kit}chosen`} size={[SIDE + 18, SIDE + 18]} active={false} />
      <Sprite link="follow" picture="Texture/Main/page_3" size={[44, 44]} x={-30} y={28} />
    </ItemSlot>
  ),
};
