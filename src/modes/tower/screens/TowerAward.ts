import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { Const } from '#frame/types/Const';
import { FloatExtension } from '#frame/util/FloatExtension';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { openDamageChest } from '#modes/tower/tower';
import type { tower_gift_info } from '#tables/tower_gift_info';

/** A chest for the damage of the week: dim until there was enough, shining then, open when it is empty. */
export class TowerAward extends Component.links({
  receiveBtn: ButtonExt,
  light: Node,
  icon: Sprite,
  shade: Node,
  red: Node,
  count: Label,
}) {
  private towerGiftInfo!: tower_gift_info;

  override start(): void {
    this.receiveBtn.onClick(() => this.onReceive());
  }

  UpdateData(row: tower_gift_info): void {
    const tower = TownTowerDataManager.getInstance();
    const isFull = tower.CanReceiveCurrentBox(row);
    const isReceived = tower.IsReceivedDamageChest(row.ID);
    this.towerGiftInfo = row;
    this.light.active = this.red.active = isFull;
    this.icon.picture = `${Const.Texture_LevelSelection}gqxz_icon_${isReceived ? 19 : 18}`;
    this.shade.active = !isFull && !isReceived;
    this.count.text = FloatExtension.ToFiveNum(row.DPS, 0);
  }

  private onReceive(): void {
    if (!isBeingRewarded() && openDamageChest(this.towerGiftInfo)) this.UpdateData(this.towerGiftInfo);
  }
}
