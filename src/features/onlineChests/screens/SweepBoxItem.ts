import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { Const } from '#frame/types/Const';
import { BoxType } from '#frame/types/GameItemType';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { box_weapon_info } from '#tables/box_weapon_info';
import type { UISweepBox } from './UISweepBox';

/** One of the four kinds of online chests, and how many the player has. */
export class SweepBoxItem extends Component.links({
  boxIcon: Sprite,
  boxCount: Label,
  boxBtn: ButtonExt,
  select: Node,
  red: Node,
}) {
  private boxType = BoxType.BronzeBox;
  private screen!: UISweepBox;

  override start(): void {
    this.boxBtn.onClick(() => this.onClickBox());
  }

  SetData(kind: BoxType, screen: UISweepBox): void {
    const count = SweepBoxDataManager.getInstance().getBoxCount(kind);
    this.boxType = kind;
    this.screen = screen;
    this.boxIcon.picture = chestPicture(kind);
    this.boxCount.text = `X${count}`;
    this.red.active = count > 0;
  }

  SetSelect(isSelected: boolean): void {
    this.select.active = isSelected;
  }

  onClickBox(): void {
    this.screen.SetSelectBox(this.boxType);
  }
}

export const chestPicture = (kind: BoxType): string => Const.Texture_SweepBox + box_weapon_info.row(kind + 1).Icon;
