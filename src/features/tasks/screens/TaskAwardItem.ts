import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { claimActivityReward } from '#features/tasks/tasks';
import { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { AwardItem } from '#items/widgets/AwardItem';
import type { task_gift_info } from '#tables/task_gift_info';

/** A reward for so much activity; a tap takes it. */
export class TaskAwardItem extends AwardItem.links({ scheduleNumber: Label, select: Node, red: Node, tick: Node }) {
  private row!: task_gift_info;

  UpdateData(row: task_gift_info | undefined): void {
    if (!row) {
      vell.log.error('传进来的task_gift_info数据为空');
      return;
    }
    this.row = row;
    this.SetData(GameItemData.of(row.Gift_lx, row.Gift_ID, row.Gift_n));
    this.scheduleNumber.text = row.Active;
    const tasks = TaskDataManager.getInstance();
    const isClaimed = tasks.isRewardClaimed(row);
    this.SetTick(isClaimed);
    this.select.active = this.red.active = !isClaimed && tasks.isRewardReached(row);
  }

  SetTick(isClaimed: boolean): void {
    this.tick.active = isClaimed;
  }

  override showInfo(): void {
    if (!isBeingRewarded() && claimActivityReward(this.row)) this.UpdateData(this.row);
  }
}
