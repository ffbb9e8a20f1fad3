import { beforeEach, describe, expect, it } from 'vitest';
import { TaskDataManager } from '../../src/features/TaskDataManager';
import { GameItemData } from '../../src/frame/types/GameItemData';
import { GameItemType } from '../../src/frame/types/GameItemType';
import { TaskType } from '../../src/frame/types/TaskType';
import { GameItemManager } from '../../src/hub/GameItemManager';
import { HistoryDataManager } from '../../src/hub/HistoryDataManager';
import { GameDataManager } from '../../src/modes/GameDataManager';
import { task_info } from '../../src/tables/task_info';
import { startHeadless } from '../frame/headless';
import { tables } from '../frame/realTables';

const tasks = () => TaskDataManager.getInstance();
const feed = (type: TaskType, amount?: number) => {
  tasks().AddTaskDayProgress(type, amount);
  tasks().AddTaskWeekProgress(type, amount);
};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  // A Wednesday.
  game = startHeadless({ tables });
  tasks().IsNextTime();
  // Every feature is open.
  GameDataManager.getInstance().JumpLevel(60);
  HistoryDataManager.getInstance().AddBattleCount(60);
});

describe('what the player does', () => {
  it('counts until a new day and a new week begin', () => {
    const seen = () => [1, 2].map(period => tasks().GetTaskProgress(TaskType.WatchAds, period));
    const reopen = (date: string) => {
      game.sleepUntil(date);
      game = game.restart();
      tasks().IsNextTime();
      return seen();
    };
    feed(TaskType.WatchAds);
    feed(TaskType.WatchAds, 2);
    expect(reopen('2024-05-01 23:59')).toEqual([3, 3]);
    expect(reopen('2024-05-04 08:00')).toEqual([0, 3]);
    expect(reopen('2024-05-05 08:00')).toEqual([0, 0]);
  });

  it('includes being here, in whole minutes', () => {
    const [, online] = task_info.getAll();
    tasks().AddTaskDayProgress(TaskType.CumulativeTime, 1780);
    game.pass(10);
    expect([tasks().progressOf(online), tasks().isTaskDone(online)]).toEqual([29, false]);
    game.pass(10);
    expect([tasks().progressOf(online), tasks().isTaskDone(online)]).toEqual([30, true]);
  });
});

it('badges tell of tasks and rewards that wait, for the day and for the week', () => {
  const lit = () => [
    tasks().ShowRedPoint(),
    tasks().ShowActiveRewardRedPoint(),
    tasks().ShowRedPoint2(),
    tasks().ShowWeekActiveRewardRedPoint(),
  ];
  const activity = (id: number, count: number) =>
    GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Vitality, id, count));
  expect(lit()).toEqual([false, false, false, false]);
  feed(TaskType.WatchAds, 5);
  activity(1, 35);
  expect(lit()).toEqual([true, true, false, false]);
  tasks().AddGetTaskDayId(9);
  tasks().AddGetDayLivenessId(1);
  expect(lit()).toEqual([false, false, false, false]);
  feed(TaskType.WatchAds, 25);
  activity(2, 105);
  expect(lit()).toEqual([true, false, true, true]);
  GameDataManager.getInstance().JumpLevel(1);
  HistoryDataManager.getInstance().Data.battleCount = 0;
  expect(lit()).toEqual([false, false, false, false]);
});
