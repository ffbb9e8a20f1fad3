import { expect, it } from 'vitest';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { startHeadless } from '#tests/frame/headless';

const history = () => HistoryDataManager.getInstance();

it('counts wins, defeats and battles, also in a game from before they were counted', () => {
  startHeadless({ device: new Map([['HistoryData', '{"customsPassRecords":null}']]) });
  history().AddCustomsPassRecord(7);
  history().AddCustomsPassRecord(7);
  history().AddCustomsFailRecord(7);
  history().AddCustomsPassRecord(8);
  const { battleCount } = history().Data;
  const of7 = [history().GetCustomsPassRecord(7), history().GetCustomsFailRecord(7), history().GetCustomsPassRecord(9)];
  expect([...of7, history().GetTotalCustomsPassCount(), battleCount]).toEqual([2, 1, 0, 3, 4]);
});

it('counts the days on which the game was started', () => {
  let game = startHeadless({ date: '2024-05-01 08:00' });
  const days: number[] = [];
  for (const start of ['2024-05-01 08:00', '2024-05-01 23:00', '2024-05-02 00:10']) {
    game = game.restart({ date: start });
    history().IsNextTime();
    days.push(history().Data.cumulativeLoginDays);
  }
  expect(days).toEqual([1, 1, 2]);
});

it('introduces a boss once', () => {
  startHeadless();
  history().addHintedBossId('b1');
  history().addHintedBossId('b1');
  expect([history().Data.hintedBossIds, history().isHintedBossId('b2')]).toEqual([['b1'], false]);
});
