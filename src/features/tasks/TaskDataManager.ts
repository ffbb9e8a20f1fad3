import { fill } from '#engine/fill';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { task_gift_info } from '#tables/task_gift_info';
import { task_info } from '#tables/task_info';
import { TaskType } from './TaskType';

/** How much of each kind was done; what was never done is missing. */
type Progress = Partial<Record<TaskType, number>>;

export class TaskData extends IDataBase {
  /** Tasks whose activity was claimed today and this week. */
  getTaskDayIds: number[] = [];
  getTaskWeekIds: number[] = [];
  taskDayprogress: Progress = {};
  taskWeekprogress: Progress = {};
  /** Task chests opened today. */
  getBoxAwardCount = 0;
  /** Activity, which tasks give and which opens rewards without being spent. */
  dayLiveness = 0;
  weekLiveness = 0;
  /** Its rewards that were claimed. */
  getDayLivenessList: number[] = [];
  getWeekLivenessList: number[] = [];
  /** One of today's task chests has held the quality that is promised. */
  isDayGuarantee = false;
  override lastDay = 0;
  override lastWeek = 0;
}

/** Where the record keeps the same things for the day and for the week. */
const DAY = {
  tasks: 'getTaskDayIds',
  progress: 'taskDayprogress',
  activity: 'dayLiveness',
  rewards: 'getDayLivenessList',
  badge: RedPointType.DailyTask,
} as const;
const WEEK = {
  tasks: 'getTaskWeekIds',
  progress: 'taskWeekprogress',
  activity: 'weekLiveness',
  rewards: 'getWeekLivenessList',
  badge: RedPointType.WeeklyTask,
} as const;
type Period = typeof DAY | typeof WEEK;

/** The period of a row of `task` or `task_gift`. */
const periodOf = ({ Type }: { Type: number }): Period => (Type === 1 ? DAY : WEEK);

/** Seconds between two looks at how long the player has been here. */
const TICK = 10;

/** Counts what the player does for the tasks of the day and of the week, and the activity that he gets for them. */
export class TaskDataManager extends DataManagerBase<TaskData> {
  readonly MaxBoxAwardCount = 4;

  constructor() {
    super('TaskData', TaskData);
  }

  // ---- progress ----------------------------------------------------------------------------------------------------

  /** What the player does counts for the day and for the week. */
  AddTaskProgress(type: TaskType, amount = 1): void {
    this.AddTaskDayProgress(type, amount);
    this.AddTaskWeekProgress(type, amount);
  }

  AddTaskDayProgress(type: TaskType, amount = 1): void {
    this.count(DAY, type, amount);
  }

  AddTaskWeekProgress(type: TaskType, amount = 1): void {
    this.count(WEEK, type, amount);
  }

  readonly AddCumulativeTime = (): void => {
    this.AddTaskProgress(TaskType.CumulativeTime, TICK);
  };

  /** How much was done: today when `period` is 1, else this week. */
  GetTaskProgress(type: TaskType, period: number): number {
    return this.Data[periodOf({ Type: period }).progress]?.[type] ?? 0;
  }

  /** The same as a task counts it, which is in minutes where the record has seconds. */
  progressOf({ ID, Type, TaskType: type }: task_info): number {
    if (!(type in TaskType)) {
      vell.log.error(`未知任务类型: ${ID}`);
      return 0;
    }
    const progress = this.GetTaskProgress(type, Type);
    return type === TaskType.CumulativeTime ? Math.floor(progress / 60) : progress;
  }

  // ---- tasks -------------------------------------------------------------------------------------------------------

  isTaskDone(row: task_info): boolean {
    return this.progressOf(row) >= Number(row.Param0);
  }

  isTaskClaimed(row: task_info): boolean {
    return this.has(periodOf(row).tasks, row.ID);
  }

  AddGetTaskDayId(id: number): void {
    this.claim(DAY, 'tasks', id);
  }

  AddGetTaskWeekId(id: number): void {
    this.claim(WEEK, 'tasks', id);
  }

  // ---- activity ----------------------------------------------------------------------------------------------------

  AddDayLiveness(points: number): void {
    this.Data.dayLiveness += points;
    this.changed(DAY);
  }

  AddWeekLiveness(points: number): void {
    this.Data.weekLiveness += points;
    this.changed(WEEK);
  }

  isRewardReached(row: task_gift_info): boolean {
    return this.Data[periodOf(row).activity] >= row.Active;
  }

  isRewardClaimed(row: task_gift_info): boolean {
    return this.has(periodOf(row).rewards, row.ID);
  }

  IsDayLivenessGet(id: number): boolean {
    return this.has('getDayLivenessList', id);
  }

  IsWeekLivenessGet(id: number): boolean {
    return this.has('getWeekLivenessList', id);
  }

  AddGetDayLivenessId(id: number): void {
    this.claim(DAY, 'rewards', id);
  }

  AddGetWeekLivenessId(id: number): void {
    this.claim(WEEK, 'rewards', id);
  }

  // ---- task chests -------------------------------------------------------------------------------------------------

  AddBoxAwardId(chests = 1): void {
    this.Data.getBoxAwardCount += chests;
    this.Save();
  }

  SetDayGuarantee(isKept: boolean): void {
    this.Data.isDayGuarantee = isKept;
    this.Save();
  }

  // ---- a new day, a new week ---------------------------------------------------------------------------------------

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) {
      this.ClearTaskDayIds();
      this.ClearBoxIds();
      this.ClearDayLiveness();
    }
    if (this.IsDifferentWeek()) {
      this.ClearTaskWeekIds();
      this.ClearWeekLiveness();
    }
    vell.timer.schedule(this.AddCumulativeTime, TICK, 'real');
  }

  ClearTaskDayIds(): void {
    this.clear({ getTaskDayIds: [], taskDayprogress: {}, isDayGuarantee: false });
  }

  ClearTaskWeekIds(): void {
    this.clear({ getTaskWeekIds: [], taskWeekprogress: {} });
  }

  ClearBoxIds(): void {
    this.clear({ getBoxAwardCount: 0 });
  }

  ClearDayLiveness(): void {
    this.clear({ dayLiveness: 0, getDayLivenessList: [] });
  }

  ClearWeekLiveness(): void {
    this.clear({ weekLiveness: 0, getWeekLivenessList: [] });
  }

  // ---- badges ------------------------------------------------------------------------------------------------------

  /** A daily task waits to be claimed. */
  ShowRedPoint(): boolean {
    return this.hasDueTask(DAY);
  }

  /** A weekly one. */
  ShowRedPoint2(): boolean {
    return this.hasDueTask(WEEK);
  }

  ShowActiveRewardRedPoint(): boolean {
    return this.hasDueReward(DAY);
  }

  ShowWeekActiveRewardRedPoint(): boolean {
    return this.hasDueReward(WEEK);
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  private count(period: Period, type: TaskType, amount: number): void {
    const progress = (this.Data[period.progress] ??= {});
    progress[type] = (progress[type] ?? 0) + amount;
    this.changed(period);
  }

  private has(list: Period['tasks' | 'rewards'], id: number): boolean {
    return !!this.Data[list]?.includes(id);
  }

  private claim(period: Period, what: 'tasks' | 'rewards', id: number): void {
    if (!this.has(period[what], id)) (this.Data[period[what]] ??= []).push(id);
    this.changed(period);
  }

  private changed({ badge }: Period): void {
    this.Save();
    RedPointManager.instance.updateRedPointEvent(RedPointType.Task, badge, RedPointType.Adventure);
  }

  private clear(fresh: Partial<TaskData>): void {
    fill(this.Data, fresh);
    this.Save();
  }

  private hasDueTask(period: Period): boolean {
    const isDue = (row: task_info) => periodOf(row) === period && this.isTaskDone(row) && !this.isTaskClaimed(row);
    return isOpen() && task_info.getAll().some(isDue);
  }

  private hasDueReward(period: Period): boolean {
    const isDue = (row: task_gift_info) =>
      periodOf(row) === period && this.isRewardReached(row) && !this.isRewardClaimed(row);
    return isOpen() && task_gift_info.getAll().some(isDue);
  }
}

const isOpen = () => isUnlocked(FunctionType.Task);
