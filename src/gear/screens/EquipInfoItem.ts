import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { tell } from '#frame/screens/notices';
import { Const } from '#frame/types/Const';
import type { Equipment } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { decomposeEquips } from '#gear/decomposition';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { EquipHead } from './EquipHead';
import { EquipProperty } from './EquipProperty';
import type { UIEquipInfoPopup } from './UIEquipInfoPopup';

/** A card with everything about a piece of equipment, and what can be done with it. */
export class EquipInfoItem extends Component.links({
  head: EquipHead,
  equipProperty: EquipProperty,
  /** How much stronger the hero would be, with its caption. */
  rating: Node,
  score: Label,
  btnGroup: Node,
  resolve: ButtonExt,
  change: ButtonExt,
  putOn: Node,
}) {
  private piece!: Equipment;
  private popup!: UIEquipInfoPopup;

  UpdateItem(item: Equipment, popup: UIEquipInfoPopup): void {
    this.piece = item;
    this.popup = popup;
    this.head.show(item, RoleEquipDataManager.getInstance().HasEquip(item));
    this.equipProperty.SetData(item);
    // This is the card that a tap would open.
    this.head.equipItem.setShowInfoAction(() => {});
  }

  SetScore(text: string, color: string): void {
    this.score.text = text;
    this.score.color = color;
  }

  override start(): void {
    this.resolve.onClick(() => this.onClickResolve());
    this.change.onClick(() => this.onClickChange());
  }

  onClickResolve(): void {
    if (!decomposeEquips([this.piece])) return;
    vell.audio.playEffect(`${Const.Audios}gain`);
    this.popup.Hide();
  }

  onClickChange(): void {
    const { piece } = this;
    const store = RoleEquipDataManager.getInstance();
    if (!store.CanEquipPutOn(piece)) {
      tell('EquipInfoItem_n_4');
      return;
    }
    const before = store.GetEquipByType(piece.equipData.equipType);
    store.SetEquipApparel(piece);
    this.popup.Hide();
    // What was spent on the old piece is missing until it is broken down.
    if (before && before.equipData.equipEnhanceLevel > 0) tell('UIEquipInfoInformation_1');
  }
}
