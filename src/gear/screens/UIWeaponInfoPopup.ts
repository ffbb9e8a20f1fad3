import { Component } from '#engine/Component';
import type { Point } from '#engine/Node';
import { UIID } from '#frame/screens/UIID';
import type { Weapon } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { StateNotes } from '#frame/widgets/StateNotes';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { WeaponInfoItem } from './WeaponInfoItem';

/** A card that stands alone is larger. */
const ALONE = 1.2;

/** A weapon, beside the one that is worn in its place. */
export class UIWeaponInfoPopup extends Component.links({
  bg: ButtonExt,
  oldEquipInfoItem: WeaponInfoItem,
  newEquipInfoItem: WeaponInfoItem,
  notes: StateNotes,
}) {
  /** Rewards are shown as copies: the weapon that the hero has got stands for them. */
  UpdateUI(item: Weapon, isOpenPutOn = true): void {
    const store = RoleEquipDataManager.getInstance();
    const { newEquipInfoItem: card, oldEquipInfoItem: worn } = this;
    const own = store.FindOwnWeapon(item);
    const weapon = own ?? item;
    const other = store.GetCurrentWeaponByType(weapon.weaponData.WeaponCategory);
    const isCompared = other !== null && other !== weapon;

    card.UpdateItem(weapon, this, !!own);
    card.node.scale = isCompared ? 1 : ALONE;
    card.putOn.active = false;
    card.btnGroup.active = !!own;
    card.outfit.node.active = isOpenPutOn && other !== weapon;

    worn.node.active = isCompared;
    if (!isCompared) return;
    worn.UpdateItem(other, this, true);
    worn.putOn.active = true;
    worn.btnGroup.active = false;
  }

  /** Explains the states that an effect names; `foot` is where its line ends below. */
  OpenWeaponEntryDes(foot: Point, states: readonly number[]): void {
    this.notes.show({ x: foot.x - 174, y: foot.y - 12 }, states);
  }

  override onEnable(): void {
    goOnHere(GuideType.StoreGuide);
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
  }

  Hide(): void {
    vell.gui.remove(UIID.UIWeaponInfoPopup);
  }
}
