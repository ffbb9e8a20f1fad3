import { beforeEach, describe, expect, it } from 'vitest';
import { PhysicalPowerDataManager } from '../../src/features/PhysicalPowerDataManager';
import { TaskDataManager } from '../../src/features/TaskDataManager';
import { GameItemData } from '../../src/frame/types/GameItemData';
import { GameItemType } from '../../src/frame/types/GameItemType';
import { TaskType } from '../../src/frame/types/TaskType';
import { GameItemManager } from '../../src/hub/GameItemManager';
import { startHeadless } from '../frame/headless';
import { tables } from '../frame/realTables';

const manager = () => PhysicalPowerDataManager.getInstance();
const held = () => manager().Data.physicalPower;

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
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
