import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { claimBountyChest } from '#modes/campaign/levelRewards';
import type { gk_box_info } from '#tables/gk_box_info';
import { BountyChest } from './BountyChest';
import type { UILevelSelection } from './UILevelSelection';

/** One of the bounty chests along the bar of beaten demons. */
export class AwardBoxItem extends Component.links({ chest: BountyChest, monster: Label }) {
  private row!: gk_box_info;
  private map!: UILevelSelection;

  override start(): void {
    this.chest.btn.onClick(() => this.OnBoxClick());
  }

  UpdateItem(row: gk_box_info, map: UILevelSelection): void {
    this.row = row;
    this.map = map;
    const { Data } = LevelSelectionDataManager.getInstance();
    const isReceived = LevelSelectionDataManager.getInstance().IsBountyRewardReceived(row.ID);
    this.chest.show(row, Data.killedEnemyCount >= row.Monster, isReceived);
    this.monster.text = phrase(row.Monster, text('AwardBoxItem_n_1'));
  }

  OnBoxClick(): void {
    if (claimBountyChest(this.row)) this.map.UpdateBountyAward();
  }
}
