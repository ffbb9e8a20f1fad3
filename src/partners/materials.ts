import type { BuyMaterialType } from '#features/shop/BuyMaterialType';
import { openScreen } from '#frame/screens/openScreen';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';

/** What raising partners and pets costs: props, most of which come back when it is undone. */

/** Four fifths of what was spent come back when growth is undone. */
export const refund = (prop: number, spent: number) => GameItemData.of(GameItemType.Prop, prop, Math.ceil(0.8 * spent));

/** Offers a material that is missing; `closed` runs whether the player has bought it or not. */
export function offerMaterial(material: BuyMaterialType, closed: () => void): false {
  openScreen('UIBuyProp', screen => screen.UpdateItem(material, closed));
  return false;
}
