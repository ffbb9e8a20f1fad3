import { beforeEach, describe, expect, it } from 'vitest';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { SaveManager } from '#frame/saving/SaveManager';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { RoleDataManager } from '#hero/RoleDataManager';
import { PropDataManager } from '#items/PropDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import {
  hasTicket,
  kingOfTheDay,
  openDamageChest,
  requestSweep,
  spendTicket,
  sweep,
  ticketsForVideo,
} from '#modes/tower/tower';
import { towerLoot } from '#modes/tower/towerLoot';
import { monster_sx_info } from '#tables/monster_sx_info';
import { monster_ty_info } from '#tables/monster_ty_info';
import { tower_gift_info } from '#tables/tower_gift_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const tower = () => TownTowerDataManager.getInstance();
const tickets = () => PropDataManager.getInstance().GetPropCount(PropId.TowerTicket);
const reborn = (times: number) => {
  RoleDataManager.getInstance().Data.reincarnationCount = times;
};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
  tower().IsNextTime();
});

it('a new day brings another king with two strengths and a weakness, and fills up the tickets', () => {
  expect([tower().Data.gkLevelTowerId, tickets()]).toEqual([1, 3]);
  const [first, second, weakness] = tower().Data.buffIds;
  expect([first, second].every(id => 7 <= id && id <= 18) && first !== second && weakness >= 19).toBe(true);
  tower().SetTodayTowerDamageRecord(5);
  spendTicket();
  reborn(5);
  game.sleepUntil('2024-05-02');
  tower().IsNextTime();
  expect([tickets(), tower().Data.todayTowerDamageRecord, kingOfTheDay().Level_jd]).toEqual([3, null, [5, 5]]);
  expect(tower().Data.weekAccumulatedDamage).toBe(5);
  SaveManager.Save();
  reborn(70);
  const king = kingOfTheDay();
  SaveManager.Save();
  expect([king.Level_jd, vell.storage.getJson('TownTowerData').gkLevelTowerId]).toEqual([[61, 9999], king.ID]);
});

describe('damage', () => {
  const records = () => tower().Data.towerDamageRecords.map(({ damage }) => damage);

  it('is kept as the best of the day, of the week and the three best of all, and adds up over the week', () => {
    for (const damage of [300, 499.2, 300, 400, 300]) tower().SetTodayTowerDamageRecord(damage);
    expect([records(), tower().GetHistoryRankingByDamage(400), tower().GetHistoryRankingByDamage(600)]).toEqual([
      [500, 400, 300],
      2,
      1,
    ]);
    AccountDataManager.getInstance().setName('Clapper');
    tower().SetTodayTowerDamageRecord(700);
    expect(tower().Data.todayTowerDamageRecord).toEqual({ roleName: '', damage: 700 });
    expect(tower().Data.towerDamageRecords[0]).toEqual({ roleName: 'Clapper', damage: 700 });
    tower().SetTodayTowerDamageRecord(Number.NaN);
    tower().SetTodayTowerDamageRecord(-1);
    expect(tower().Data.weekAccumulatedDamage).toBe(2500);

    game.sleepUntil('2024-05-05');
    tower().IsNextTime();
    expect([tower().Data.weekAccumulatedDamage, tower().Data.weekTowerDamageRecords]).toEqual([0, null]);
    expect(records()).toEqual([700, 500, 400]);
  });

  it('is worth a box for each time that the king would have fallen', () => {
    const king = kingOfTheDay();
    const hitPoints = monster_sx_info.row(king.NPC_lv).HP * monster_ty_info.row(king.Boss).HP_jc;
    const boxes = (damage: number) => tower().calculateBoxCount(king, damage);
    const first = hitPoints * king.HP3;
    const second = hitPoints * (king.HP3 + king.HP3_up);
    expect([0, first - 1, first, first + second, 1e30].map(boxes)).toEqual([1, 1, 2, 3, 50]);
  });

  it('opens the chests of the week, five after five', () => {
    const chest = (id: number) => tower_gift_info.row(id);
    tower().AddWeekAccumulatedDamage(5e6);
    expect([openDamageChest(chest(1)), openDamageChest(chest(1)), openDamageChest(chest(2))]).toEqual([
      true,
      false,
      false,
    ]);
    expect(game.toasts).toEqual(['TowerAward_n_4', 'TowerAward_n_2', 'TowerAward_n_3']);
    const page = () => tower().GetBoxGiftList()[0].ID;
    for (const [claimed, first] of [
      [4, 1],
      [5, 6],
      [10, 6],
    ]) {
      tower().Data.receivedDamageChestIds = Array.from({ length: claimed }, (_, i) => i + 1);
      expect([claimed, page()]).toEqual([claimed, first]);
    }
  });
});

describe('a sweep', () => {
  it('costs a ticket and counts what is expected of the hero, or the damage of the day', () => {
    expect(requestSweep(kingOfTheDay(), () => {})).toBe(false);
    tower().SetTodayTowerDamageRecord(0);
    expect([sweep(kingOfTheDay(), false), tickets(), tower().Data.weekAccumulatedDamage]).toEqual([true, 2, 1e6]);
    expect(game.opened).toMatchObject([{ screen: 'UIBattleWin' }]);
    // One result at a time.
    expect([sweep(kingOfTheDay(), false), tickets()]).toEqual([false, 2]);
    expect(tower().Data.townTowerCurrency).toBeGreaterThan(0);
    expect(tower().UseTownTowerCurrency(1e6)).toBe(false);
  });

  it('asks first, until the player has had enough of it for the day', () => {
    const asked: string[] = [];
    tower().SetTodayTowerDamageRecord(2e6);
    requestSweep(kingOfTheDay(), () => asked.push('ask'));
    tower().setSweepHintHide(true);
    requestSweep(kingOfTheDay(), () => asked.push('ask again'));
    expect([asked, tickets(), tower().Data.weekAccumulatedDamage]).toEqual([['ask'], 2, 4e6]);
  });
});

it('tickets come for three videos a day, from two places', () => {
  const watch = (place: 'tower' | 'popup') => {
    const isShown = ticketsForVideo(place, null, () => {});
    game.pass(0.1);
    return isShown;
  };
  const watched = [watch('tower'), watch('tower'), watch('popup'), watch('tower'), watch('popup')];
  expect([watched, tickets()]).toEqual([[true, true, true, false, false], 9]);
  while (tickets() > 0) spendTicket();
  expect([hasTicket(() => {}), game.toasts]).toEqual([false, ['UIBuyProp_n_3', 'UIDiamond_n_1', 'UITownTower_n_3']]);
});

it('the loot of a battle grows with its boxes, and brings no more eggs than the day has', () => {
  game = startHeadless({ tables, chance: [0] });
  const loot = (boxes: number) => towerLoot(boxes, tower());
  const eggs = () => loot(50).filter(({ id }) => id === 86).length;
  expect([loot(0).map(({ count }) => count), loot(51), eggs()]).toEqual([[15, 2], [], 1]);
  tower().AddEggCount(29);
  expect([tower().Data.eggCount, eggs()]).toEqual([30, 0]);
});

it('what several boxes hold stands once in the loot, with its count', () => {
  const skillBook = 80;
  const books = towerLoot(50, tower()).filter(({ id }) => id === skillBook);
  expect(books.map(({ count }) => count)).toEqual([2]);
});
