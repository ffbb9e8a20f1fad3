import { beforeEach, describe, expect, it } from 'vitest';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { buyStamina, payForBattle, staminaForVideo, takeFreeStamina } from '#features/stamina/stamina';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { GameItemManager } from '#items/GameItemManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const manager = () => PhysicalPowerDataManager.getInstance();
const held = () => manager().Data.physicalPower;

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
  manager().IsNextTime();
});

describe('stamina', () => {
  it('comes back a point a minute, but not beyond the cap', () => {
    manager().ReducePhysicalPower(5);
    game.pass(59);
    expect(held()).toBe(95);
    game.pass(2);
    expect(held()).toBe(96);
    game.pass(4 * 61);
    expect([held(), manager().Data.beginPhysicalPowerTime]).toEqual([100, 0]);
  });

  it.each([
    { left: 50, away: '10:10:30', after: 60 },
    { left: 90, away: '10:49', after: 100 },
    // A clock that was set back lets the player wait.
    { left: 50, away: '09:00', after: 50 },
  ])('$left become $after when the player is back at $away', ({ left, away, after }) => {
    manager().ReducePhysicalPower(100 - left);
    game.sleepUntil(`2024-05-01 ${away}`);
    game = game.restart();
    manager().IsNextTime();
    game.pass(1.1);
    expect(held()).toBe(after);
  });

  it('goes beyond the cap as a reward; what is above it stays until it is spent', () => {
    GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.PhysicalPower, 0, 25));
    manager().AddPhysicalPower(5);
    expect(held()).toBe(125);
    manager().ReducePhysicalPower(5);
    expect([held(), manager().Data.beginPhysicalPowerTime]).toEqual([120, 0]);
    manager().ReducePhysicalPower(40);
    manager().AddPhysicalPower(50);
    expect(held()).toBe(100);
  });

  it('is never below 0, and what was asked for counts for the tasks', () => {
    manager().Data.physicalPower = 3;
    manager().ReducePhysicalPower(5);
    const spent = [1, 2].map(period => TaskDataManager.getInstance().GetTaskProgress(TaskType.ConsumeStamina, period));
    expect([held(), ...spent]).toEqual([0, 5, 5]);
  });
});

it('a battle costs 5, and is refused for less', () => {
  manager().Data.physicalPower = 9;
  expect([payForBattle(), payForBattle(), held()]).toEqual([true, false, 4]);
  expect(game.toasts).toEqual(['UILevelSelection_t_3']);
});

describe('more of it comes', () => {
  it('for nothing, every half hour', () => {
    expect([takeFreeStamina(null), takeFreeStamina(null)]).toEqual([true, false]);
    game.sleepUntil('2024-05-01 10:29:59');
    expect(takeFreeStamina(null)).toBe(false);
    game.pass(1);
    expect([takeFreeStamina(null), held()]).toEqual([true, 150]);
  });

  it('for a few videos and purchases a day', () => {
    const watch = () => {
      const isShown = staminaForVideo(null, () => {});
      game.pass(0.1);
      return isShown;
    };
    PlayerDataManager.getInstance().addDiamond(399);
    game.host.videos = 'left';
    expect([watch(), held()]).toEqual([true, 100]);
    game.host.videos = 'watched';
    expect(Array.from({ length: 6 }, watch)).toEqual([true, true, true, true, true, false]);
    expect(Array.from({ length: 4 }, () => buyStamina(null))).toEqual([true, true, true, false]);
    expect([held(), PlayerDataManager.getInstance().Data.diamond]).toEqual([300, 99]);

    game.sleepUntil('2024-05-02');
    game = game.restart();
    SDKManager.initSDK();
    manager().IsNextTime();
    expect([watch(), buyStamina(null), game.toasts]).toEqual([true, false, ['UIBuyProp_n_7']]);
  });
});
