import { beforeEach, describe, expect, it } from 'vitest';
import { GameItemType } from '#frame/types/GameItemType';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { claimBountyChest, claimGrandPrize, claimLevelReward } from '#modes/campaign/levelRewards';
import { gk_box_info } from '#tables/gk_box_info';
import { gk_level_info } from '#tables/gk_level_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const campaign = () => GameDataManager.getInstance();
const map = () => LevelSelectionDataManager.getInstance();

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
});

describe('a level', () => {
  it('of the table is described as it stands there', () => {
    const row = gk_level_info.row(1);
    const { ID, Name, Boss_HP, Defense3, Giftprop } = map().GetLevelInfoById(1);
    expect([ID, Name, Boss_HP, Defense3, Giftprop]).toEqual([1, row.Name, row.Boss_hp, row.DEF3, row.Giftprop]);
  });

  it.each([
    [1, 'gk_level_xh_1 1', 0.15],
    [256, 'gk_level_xh_1 256', 38.4],
    [257, 'gk_level_xh_2 1', 77.1],
    [768, 'gk_level_xh_2 512', 230.4],
  ])('number %i behind the table is called %s and adds %d to the last one', (n, name, added) => {
    const rows = gk_level_info.getAll();
    const last = rows.at(-1)!;
    const level = map().GetLevelInfoById(rows.length + n);
    expect([level.Name, level.NPC_lv, level.Circulation]).toEqual([name, last.NPC_lv + n, 0]);
    expect(level.Attack1).toBeCloseTo(last.Attack1 + added);
    expect(level.Attack_xr_m).toBeCloseTo(last.Attack_xr_m + 0.15 * n);
    const maps = rows.filter(row => row.Circulation === 1);
    expect(level.Map_ID).toBe(maps[(n - 1) % maps.length].Map_ID);
  });

  it('has demons that hurt and live, however often the player was beaten there', () => {
    for (let id = 1; id <= map().GetMaxLevel(); id++) {
      const level = map().GetLevelInfoById(id);
      const hitPoints = Math.min(level.HP1, level.HP2, level.HP3);
      const attack = Math.min(level.Attack1, level.Attack2, level.Attack3);
      expect(level.HP_xr_m).toBeLessThanOrEqual(hitPoints / 2);
      expect(level.Attack_xr_m).toBeLessThan(attack);
    }
  });
});

it('the player advances up to the last level, and forgets which one he had chosen', () => {
  map().SetLastSelectedLevelId(1);
  campaign().PassLevel();
  expect([campaign().Data.level, map().Data.lastSelectedLevelId]).toEqual([2, 0]);
  campaign().JumpLevel(1e6);
  campaign().PassLevel();
  expect(campaign().Data.level).toBe(map().GetMaxLevel());
});

it('every passed level has one reward', () => {
  campaign().PassLevel();
  const waits = () => map().isShowLevelBoxRedPoint();
  expect([waits(), claimLevelReward(1), waits()]).toEqual([true, true, false]);
  expect([1, 2, 3].map(claimLevelReward)).toEqual([false, false, false]);
  expect(game.toasts).toEqual(['SelectionLevelItem_t_1', 'SelectionLevelItem_t_3', 'SelectionLevelItem_t_2']);
  expect(PlayerDataManager.getInstance().Data.diamond).toBe(50);
});

describe('beaten demons', () => {
  const chest = (id: number) => gk_box_info.row(id);
  const gold = () => PlayerDataManager.getInstance().Data.gold;

  it('open bounty chests and the grand prize, whose count ends with its goal', () => {
    map().AddKilledEnemyCount(40);
    expect([claimBountyChest(chest(1)), claimGrandPrize(chest(6))]).toEqual([false, false]);
    expect(game.toasts).toEqual([
      'AwardBoxItem_n_2 10 AwardBoxItem_n_3',
      'UILevelSelection_t_6 960 UILevelSelection_t_7',
    ]);
    map().AddKilledEnemyCount(1160);
    expect([map().Data.killedEnemyCount, map().Data.bigPrizeKilledEnemyCount]).toEqual([1200, 1000]);
    expect([claimBountyChest(chest(1)), claimBountyChest(chest(1)), gold()]).toEqual([true, false, 150]);
    expect([claimGrandPrize(chest(6)), claimGrandPrize(chest(6)), gold()]).toEqual([true, false, 3150]);
  });

  it('give equipment of the quality that chests have at the player’s level', () => {
    const [gold, piece] = map().GetBountyRewardByBoxInfo(chest(1));
    expect([gold.type, gold.count]).toEqual([GameItemType.Gold, 150]);
    expect([piece.type, piece.quality, piece.equipData?.equipStage]).toEqual([GameItemType.Equip, 2, 0]);
  });

  it.each([
    ['nothing waits', 40, [], false, [0, [], 40, false]],
    ['a chest waits', 120, [1], false, [120, [1], 120, false]],
    ['all is taken', 120, [1, 2], true, [0, [], 0, false]],
  ])('are counted anew the next day when %s', (_, kills, claimed, prize, expected) => {
    map().IsNextTime();
    map().AddKilledEnemyCount(kills);
    Object.assign(map().Data, { receivedBountyRewards: claimed, isBifPrizeAwardReceived: prize });
    game.sleepUntil('2024-05-02 08:00');
    game = game.restart();
    map().IsNextTime();
    const { killedEnemyCount, receivedBountyRewards, bigPrizeKilledEnemyCount, isBifPrizeAwardReceived } = map().Data;
    const found = [killedEnemyCount, receivedBountyRewards, bigPrizeKilledEnemyCount, isBifPrizeAwardReceived];
    expect(found).toEqual(expected);
  });
});
