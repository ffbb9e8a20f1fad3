import { Component } from '#engine/Component';
import { UIID } from '#frame/screens/UIID';
import type { Equipment } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { EquipInfoItem } from './EquipInfoItem';

const BETTER = '#2a4d00';
const NOT_BETTER = '#7d3232';

/** A card that stands alone is larger. */
const ALONE = 1.2;

/** A piece of equipment, beside the one that is worn in its place. */
export class UIEquipInfoPopup extends Component.links({
  bg: ButtonExt,
  oldEquipInfoItem: EquipInfoItem,
  newEquipInfoItem: EquipInfoItem,
}) {
  /** Nothing can be done with what the hero doesn't have: rewards are shown as copies. */
  ShowEquipInfo(item: Equipment, isOpenPutOn = true): void {
    const store = RoleEquipDataManager.getInstance();
    const { newEquipInfoItem: card, oldEquipInfoItem: worn } = this;
    const other = store.GetEquipByType(item.equipData.equipType);
    const isCompared = other !== null && other !== item;

    card.UpdateItem(item, this);
    card.node.scale = isCompared ? 1 : ALONE;
    card.putOn.active = false;
    card.btnGroup.active = isOpenPutOn && store.HasEquip(item);
    card.change.node.active = other !== item;
    card.rating.active = isCompared;

    worn.node.active = isCompared;
    if (!isCompared) return;
    worn.UpdateItem(other, this);
    worn.putOn.active = true;
    worn.btnGroup.active = worn.rating.active = false;
    const gain = store.CompareWithWorn(item);
    card.SetScore(gain > 0 ? `+${gain}` : String(gain), gain > 0 ? BETTER : NOT_BETTER);
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
  }

  override onEnable(): void {
    goOnHere(GuideType.UIRoleEquipDecomposeGuide, GuideType.UIRoleEquipGuide);
  }

  Hide(): void {
    vell.gui.remove(UIID.UIEquipInfoPopup);
  }
}
