import { expect, it } from 'vitest';
import { GameEvent } from '#frame/types/GameEvent';
import { BILIBILIDataManager } from '#platform/miniGameHosts/BILIBILIDataManager';
import { DouYinDataManager } from '#platform/miniGameHosts/DouYinDataManager';
import { startHeadless } from '#tests/frame/headless';

it('a visit from the side bar is worth a gift once, or once a day, as the device has it', () => {
  let game = startHeadless();
  const [daily, once] = [() => BILIBILIDataManager.getInstance(), () => DouYinDataManager.getInstance()];
  daily().IsNextDay();
  for (const gifts of [daily(), once()]) {
    gifts.SetIsSideBarEnter(true);
    gifts.SetIsSideBarEnter(true);
    gifts.GetSideBarAward();
  }
  expect(game.events.filter(event => event === GameEvent.Event_SidebarChange)).toHaveLength(5);
  const reopen = (date: string) => {
    game.sleepUntil(date);
    game = game.restart();
    daily().IsNextDay();
    return [daily().Data.isSideBarGet, once().Data.isSideBarGet];
  };
  expect([reopen('2024-05-01 23:00'), reopen('2024-05-02')]).toEqual([
    [true, true],
    [false, true],
  ]);
});
