import { beforeEach, expect, it } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { announceBuff, buffOnSeat, seatRest, takeBuff } from '#modes/campaign/levelBuffs';
import { gk_buff_info } from '#tables/gk_buff_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const map = () => LevelSelectionDataManager.getInstance();
const buff = (id: number) => gk_buff_info.row(id);
const fought = (battles: number) => HistoryDataManager.getInstance().AddBattleCount(battles);
const endBattle = () => map().RefreshBuffAfterLevelEnd();
/** What the two seats show. */
const seats = () => [buffOnSeat(1)?.buffId ?? null, buffOnSeat(2)?.buffId ?? null];

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables, chance: [0] });
  SDKManager.initSDK();
});

it('buffs open with the battles fought, and each kind is announced once', () => {
  const steps = [8, 1, 1, 4].map(battles => {
    fought(battles);
    return [seats(), announceBuff(), announceBuff()];
  });
  expect(steps).toEqual([
    [[null, null], false, false],
    [[1, null], true, false],
    [[1, 25], true, false],
    [[1, 25], true, false],
  ]);
});

it('an active buff makes the hero stronger for two battles; then its seat rests for ten minutes', () => {
  fought(9);
  const attack = () => RoleDataManager.getInstance().GetBattleProperty(true).attack;
  const plain = attack();
  const taken = () => takeBuff(buff(seats()[0]!), () => {});
  expect([taken(), taken(), game.toasts]).toEqual([true, false, ['LevelPropItem_n_3']]);
  expect(attack()).toBe(plain + Math.floor(plain * 0.1));
  endBattle();
  expect([seats()[0], seatRest(buff(1))]).toEqual([1, 0]);
  endBattle();
  expect([attack(), seatRest(buff(1))]).toEqual([plain, 600_000]);
  game.sleepUntil('2024-05-01 10:09:59');
  expect(seatRest(buff(1))).toBe(1000);
});

it('a video wakes the seat, and the next buff of the kind is stronger, up to the third', () => {
  fought(9);
  const taken = [1, 2, 3, 4].map(() => {
    const offered = seats()[0]!;
    takeBuff(buff(offered), () => {});
    game.pass(0.1);
    endBattle();
    endBattle();
    return offered;
  });
  expect([taken, game.videosWatched]).toEqual([[1, 2, 3, 3], 3]);
  game.sleepUntil('2024-05-02 08:00');
  map().IsNextTime();
  map().ClearSavedBuffInfo();
  expect(seats()[0]).toBe(1);
});

it('an offer stays until a battle is won, and buffs that no longer exist are forgotten', () => {
  fought(14);
  map().SetSavedBuffInfo(1, { buffId: 5, buffType: 2, buffRounds: 0 });
  expect(seats()).toEqual([5, 25]);
  map().SetSavedBuffInfo(1, { buffId: 99, buffType: 9, buffRounds: 0 });
  map().AddActivatedBuff({ buffId: 98, buffType: 9, buffRounds: 2 });
  map().IsNextTime();
  expect([seats(), map().Data.activatedBuffList]).toEqual([[1, 25], []]);
});
