import { openedScreen, openScreen } from '#frame/screens/openScreen';
import { type GameItemData, isOfKind, type Partner } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import type { FlotageParam } from '#items/flights/FlotageParam';
import type { UIAwardPopup } from '#items/screens/UIAwardPopup';
import type { UINewSkin } from '#partners/screens/UINewSkin';

/** Shows what the player has got already; `onClose` runs when he has seen it. */
export function showAwards(
  items: readonly GameItemData[],
  onClose = () => {},
  flotage: FlotageParam | null = null,
): void {
  open(popup => popup.init(items), onClose, flotage);
}

/** The same for a single thing; a partner enters by himself. */
export function showAward(item: GameItemData, onClose = () => {}, flotage: FlotageParam | null = null): void {
  if (isOfKind(item, GameItemType.Skin)) showPartner(item, onClose);
  else open(popup => popup.initSingle(item), onClose, flotage);
}

function showPartner(partner: Partner, onClose: () => void): void {
  const fill = (popup: UINewSkin) => {
    popup.UpdateItem(partner);
    popup.setClickAction(onClose);
  };
  openScreen('UINewSkin', fill, onClose);
}

/** Whoever breaks down something that he has just got sees what it fell apart into, in place of what is gone. */
function open(fill: (popup: UIAwardPopup) => void, onClose: () => void, flotage: FlotageParam | null): void {
  openedScreen('UIAwardPopup')?.Hide();
  const present = (popup: UIAwardPopup) => {
    fill(popup);
    popup.setClickAction(onClose);
    popup.StartFloatAnimation(flotage);
  };
  openScreen('UIAwardPopup', present, onClose);
}
