import { beforeEach, describe, expect, it } from 'vitest';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { chestsLeftToday, drawFromChest, openTaskChest, taskChestForVideo } from '#features/tasks/taskChest';
import { claimActivityReward, claimTask, countForgottenSignIn, tasksInOrder } from '#features/tasks/tasks';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { task_gift_info } from '#tables/task_gift_info';
import { task_info } from '#tables/task_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const tasks = () => TaskDataManager.getInstance();
const feed = (type: TaskType, amount?: number) => {
  tasks().AddTaskDayProgress(type, amount);
  tasks().AddTaskWeekProgress(type, amount);
};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  // A Wednesday.
  game = startHeadless({ tables });
  SDKManager.initSDK();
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

describe('a task', () => {
  const ids = () => tasksInOrder(1).map(({ ID }) => ID);

  it('gives activity once, as soon as it is done', () => {
    const [watchFive] = task_info.getAll().filter(({ ID }) => ID === 9);
    expect(claimTask(watchFive)).toBe(false);
    feed(TaskType.WatchAds, 5);
    expect([claimTask(watchFive), claimTask(watchFive), tasks().Data.dayLiveness]).toEqual([true, false, 20]);
    expect(game.toasts).toEqual(['TaskItem_n_5', 'TaskItem_t_1']);
  });

  it('stands first when it is done, then by its progress, and last when it was claimed', () => {
    expect(ids()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
    feed(TaskType.ConsumeGold, 900);
    feed(TaskType.WatchAds, 6);
    feed(TaskType.AbyssChallenge, 4);
    claimTask(task_info.row(9));
    expect(ids()).toEqual([4, 3, 10, 1, 2, 5, 6, 7, 8, 9]);
  });

  it('of checking in is counted late when the game had run over midnight, for the week only if that is new', () => {
    const counted = () => [1, 2].map(period => tasks().GetTaskProgress(TaskType.DailySignIn, period));
    countForgottenSignIn();
    expect(counted()).toEqual([0, 0]);
    game.sleepUntil('2024-05-02 00:10');
    SignDataManager.getInstance().AddSignDay();
    game = game.restart();
    tasks().IsNextTime();
    countForgottenSignIn();
    countForgottenSignIn();
    expect(counted()).toEqual([1, 1]);
  });
});

it('activity opens rewards and stays', () => {
  const [first, second] = task_gift_info.getAll();
  tasks().AddDayLiveness(40);
  expect([first, first, second].map(claimActivityReward)).toEqual([true, false, false]);
  expect([PlayerDataManager.getInstance().Data.gold, tasks().Data.dayLiveness]).toEqual([300, 40]);
  expect(game.toasts).toEqual(['TaskAwardItem_t_1', 'TaskAwardItem_t_2']);
});

describe('the task chest', () => {
  const weapons = () => RoleEquipDataManager.getInstance().GetAllWeapons();
  const open = () => {
    const isShown = taskChestForVideo(
      () => {},
      () => {},
    );
    game.pass(1);
    return isShown;
  };

  it('comes for a video, four times a day; a guide opens it for nothing', () => {
    expect(Array.from({ length: 5 }, open)).toEqual([true, true, true, true, false]);
    openTaskChest(() => {});
    expect(chestsLeftToday()).toBe(0);
    game.pass(1);
    expect(weapons()).toHaveLength(5);
  });

  it('holds the promised quality at the latest in the last of the day', () => {
    // Chance gives the lowest quality each time: 2. At the first levels 3 is promised.
    game = startHeadless({ tables, chance: [0] });
    const day = () =>
      Array.from({ length: 4 }, () => {
        const [{ quality }] = drawFromChest();
        tasks().AddBoxAwardId();
        return quality;
      });
    expect(day()).toEqual([2, 2, 2, 3]);
    tasks().ClearBoxIds();
    expect(day()).toEqual([2, 2, 2, 2]);
    tasks().ClearTaskDayIds();
    tasks().ClearBoxIds();
    RoleDataManager.getInstance().SetRoleLevel(55);
    expect(day()).toEqual([2, 2, 2, 6]);
  });
});
