/*
 * Shows a weapon's card and, if another weapon is worn in the same category, that one's card for
 * comparison. UpdateUI picks the weapons and sets up the buttons and sizes of both cards. The
 * cards get the popup itself, whose OpenWeaponEntryDes opens a tip about states. The tip and its
 * touch area are switched on and off together, so the area takes touches only while there is a tip
 * to close.
 */
import { Component } from '../../engine/Component';
import { Node, type Point } from '../../engine/Node';
import { TouchArea } from '../../engine/touch/TouchArea';
import { RichText } from '../../engine/visuals/RichText';
import { UIID } from '../../frame/screens/UIID';
import type { GameItemData } from '../../frame/types/GameItemData';
import { GuideType } from '../../frame/types/GuideType';
import { FormatTool } from '../../frame/util/FormatTool';
import { vell } from '../../frame/vell';
import { ButtonExt } from '../../frame/widgets/ButtonExt';
import { goOnHere } from '../../guides/goOnHere';
import { skill_buff_info } from '../../tables/skill_buff_info';
import { RoleEquipDataManager } from '../RoleEquipDataManager';
import { WeaponInfoItem } from './WeaponInfoItem';

/** A card that stands alone is larger. */
const ALONE = 1.2;

/** A weapon, beside the one that is worn in its place. */
export class UIWeaponInfoPopup extends Component.links({
  bg: ButtonExt,
  oldEquipInfoItem: WeaponInfoItem,
  newEquipInfoItem: WeaponInfoItem,
  hint: Node,
  /** Explains the states that an effect names, until the next touch. */
  buffShowBg: Node,
  buffShowDes: RichText,
  click: TouchArea,
}) {
  /** Rewards are shown as copies: the weapon that the hero has got stands for them. */
  UpdateUI(item: GameItemData, isOpenPutOn = true): void {
    const store = RoleEquipDataManager.getInstance();
    const { newEquipInfoItem: card, oldEquipInfoItem: worn } = this;
    // A worn weapon stands for itself; for anything else the store is asked for an unworn one that
    // matches.
    const own = store.GetCurrentWeapons().includes(item) ? item : store.FindUnwornWeapon(item);
    // If the hero has no such weapon, the item itself is shown, without the group of buttons.
    const weapon = own ?? item;
    const other = store.GetCurrentWeaponByType(weapon.weaponData!.WeaponCategory);
    // An empty place and a weapon that is itself worn both leave nothing to compare.
    const isCompared = other !== null && other !== weapon;

    card.UpdateItem(weapon, this, !!own);
    card.node.scale = isCompared ? 1 : ALONE;
    card.putOn.active = false;
    card.btnGroup.active = !!own;
    // Also offered when the place is empty, but not for the weapon that is already worn.
    card.outfit.node.active = isOpenPutOn && other !== weapon;
    // Reads the scale set just above, so it must come after it. A card 600 high at scale 1.2 puts
    // the hint at -360 - 36 = -396.
    this.hint.y = -card.node.scaleY * (card.node.height / 2) - 36;

    worn.node.active = isCompared;
    if (!isCompared) return;
    worn.UpdateItem(other, this, true);
    worn.putOn.active = true;
    worn.btnGroup.active = false;
  }

  override onEnable(): void {
    this.closeTip();
    goOnHere(GuideType.StoreGuide);
  }

  override start(): void {
    this.bg.onClick(() => this.Hide());
    this.click.onTouch = ({ phase }) => {
      if (phase === 'start') this.closeTip();
    };
  }

  OpenWeaponEntryDes(place: Point, states: readonly number[]): void {
    const text = (key: string) => vell.language.getLangByID(key);
    // States without a row in the table are left out of the tip.
    const known = states.flatMap(state => skill_buff_info.get(state) ?? []);
    this.buffShowDes.text = known
      .map(({ Name, Des1, Param0, Param1, Param2, Param3, Param4 }) => {
        const meaning = FormatTool.FormatString(text(Des1), Param0, Param1, Param2, Param3, Param4);
        return `【${text(Name)}】\n${meaning}`;
      })
      .join('\n\n');
    // The text must be set before this, as the panel's height follows from it: 152 of text gives a
    // panel of 200.
    this.buffShowBg.height = this.buffShowDes.node.height + 48;
    // Half the height is taken off so that a taller panel grows downwards: for a place at 300 and
    // a height of 200, y is 300 - 40 - 100 = 160.
    this.buffShowBg.worldPosition = { x: 0, y: place.y - 40 - this.buffShowBg.height / 2 };
    this.buffShowBg.active = this.click.node.active = true;
  }

  Hide(): void {
    vell.gui.remove(UIID.UIWeaponInfoPopup);
  }

  private closeTip(): void {
    this.buffShowBg.active = this.click.node.active = false;
  }
}
