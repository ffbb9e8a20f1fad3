import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { text } from '#frame/language/text';
import { openScreen } from '#frame/screens/openScreen';
import type { Equipment } from '#frame/types/GameItemData';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { effectOf } from '#items/itemFacts';
import { AwardItem } from '#items/widgets/AwardItem';

/** A socket of a worn piece: closed, or with the gem that can be set or changed. */
export class HoleItem extends Component.links({
  bg: Node,
  shade: Node,
  awardItem: AwardItem,
  des: Label,
  change: ButtonExt,
  inlay: ButtonExt,
}) {
  private piece!: Equipment;
  private selectIndex = 0;

  UpdateItem(piece: Equipment, index: number): void {
    this.piece = piece;
    this.selectIndex = index;
    const { isOpen, gemData } = piece.equipData.equipSlotList[index];
    this.bg.active = isOpen;
    this.shade.active = !isOpen;
    this.awardItem.SetData(gemData);
    this.awardItem.count!.node.active = false;
    this.change.node.active = gemData !== null;
    this.inlay.node.active = gemData === null;
    this.des.text = gemData ? effectOf(gemData) : text('GemItem_n_1');
  }

  override start(): void {
    this.change.onClick(() => this.OnClickChange());
    this.inlay.onClick(() => this.OnClickInlay());
  }

  OnClickChange(): void {
    this.OnClickInlay();
  }

  OnClickInlay(): void {
    openScreen('UISelectGem', screen => screen.UpdateItem(this.piece, this.selectIndex));
  }
}
