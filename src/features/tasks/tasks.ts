import { SignDataManager } from '#features/signIn/SignDataManager';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { GameItemManager } from '#items/GameItemManager';
import type { task_gift_info } from '#tables/task_gift_info';
import { task_info } from '#tables/task_info';
import { TaskDataManager } from './TaskDataManager';
import { TaskType } from './TaskType';

/** What the player gets for his tasks. Rows of the day have the type 1, those of the week the type 2. */

const DAY = 1;
const WEEK = 2;

/** The tasks of a period: first what waits to be claimed, then what is furthest on, at last what is over. */
export function tasksInOrder(period: number): task_info[] {
  const tasks = TaskDataManager.getInstance();
  const place = (row: task_info) => (tasks.isTaskClaimed(row) ? 2 : tasks.isTaskDone(row) ? 0 : 1);
  const progress = (row: task_info) => (place(row) === 1 ? tasks.progressOf(row) : 0);
  const rows = task_info.getAll().filter(({ Type }) => Type === period);
  return rows.sort((a, b) => place(a) - place(b) || progress(b) - progress(a));
}

/** The activity that a task gives. */
export const activityFor = ({ Type, Gift_sl }: task_info) => GameItemData.of(GameItemType.Vitality, Type, Gift_sl);

/** Takes the activity for a task. */
export function claimTask(row: task_info): boolean {
  const tasks = TaskDataManager.getInstance();
  if (!tasks.isTaskDone(row)) return refuse('TaskItem_n_5');
  if (tasks.isTaskClaimed(row)) return refuse('TaskItem_t_1');
  if (row.Type === DAY) tasks.AddGetTaskDayId(row.ID);
  else tasks.AddGetTaskWeekId(row.ID);
  GameItemManager.instance.AddGameItem(activityFor(row));
  return true;
}

/** Takes the reward for so much activity, which stays. */
export function claimActivityReward(row: task_gift_info): boolean {
  const tasks = TaskDataManager.getInstance();
  const isOfDay = row.Type === DAY;
  if (tasks.isRewardClaimed(row)) return refuse(isOfDay ? 'TaskAwardItem_t_1' : 'TaskAwardItem_t_3');
  if (!tasks.isRewardReached(row)) return refuse(isOfDay ? 'TaskAwardItem_t_2' : 'TaskAwardItem_t_4');
  if (isOfDay) tasks.AddGetDayLivenessId(row.ID);
  else tasks.AddGetWeekLivenessId(row.ID);
  GameItemManager.instance.AddGameItem(GameItemData.of(row.Gift_lx, row.Gift_ID, row.Gift_n), true);
  return true;
}

/**
 * Counts a check-in that was forgotten: the game ran over midnight, the player checked in, and the next start took it
 * for one of the day before. The week has counted it already, unless it is new.
 */
export function countForgottenSignIn(): void {
  const tasks = TaskDataManager.getInstance();
  const isCounted = (period: number) => tasks.GetTaskProgress(TaskType.DailySignIn, period) > 0;
  if (SignDataManager.getInstance().IsGet() || isCounted(DAY)) return;
  tasks.AddTaskDayProgress(TaskType.DailySignIn);
  if (!isCounted(WEEK)) tasks.AddTaskWeekProgress(TaskType.DailySignIn);
}
