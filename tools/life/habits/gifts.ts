import { SignDataManager } from '#features/signIn/SignDataManager';
import { checkIn, takeExtra } from '#features/signIn/signIn';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { taskChestForVideo } from '#features/tasks/taskChest';
import { claimActivityReward, claimTask } from '#features/tasks/tasks';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { activateVIP, pointsForVideo, takeDailyGift, watchForLevelGift } from '#features/vip/vip';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { task_gift_info } from '#tables/task_gift_info';
import { task_info } from '#tables/task_info';
import type { Player } from '#tools/life/Life';

const nothing = () => {};

/** Comes for his reward of the day, and for the one on top of it. */
export function checkInForToday(player: Player): void {
  const sign = SignDataManager.getInstance();
  if (!isUnlocked(FunctionType.SignIn) || !sign.IsGet()) return;
  const day = sign.Data.signDay + 1;
  if (checkIn(day)) player.watch(() => takeExtra(day, nothing));
}

/** Is a VIP from the first day on, and takes what comes with it. */
export function enjoyVIP(player: Player): void {
  const vip = VIPPrivilegeDataManager.getInstance();
  if (!vip.Data.vipIsActive) player.watch(() => activateVIP(nothing));
  if (!vip.Data.isGetEverydayAward) takeDailyGift();
  for (let level = 1; level <= vip.Data.vipLevel; level++) {
    if (!vip.IsGetedVIPPrivilege(level)) player.watch(() => watchForLevelGift(level, nothing));
  }
  player.watch(() => pointsForVideo(nothing));
}

/** Claims what his tasks have brought, and opens a task chest. */
export function finishTasks(player: Player): void {
  if (!isUnlocked(FunctionType.Task)) return;
  player.watch(() => taskChestForVideo(nothing, nothing));
  const tasks = TaskDataManager.getInstance();
  for (const row of task_info.getAll()) if (tasks.isTaskDone(row) && !tasks.isTaskClaimed(row)) claimTask(row);
  for (const row of task_gift_info.getAll()) {
    if (tasks.isRewardReached(row) && !tasks.isRewardClaimed(row)) claimActivityReward(row);
  }
}
