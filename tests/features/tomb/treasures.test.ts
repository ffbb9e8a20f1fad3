import { beforeEach, describe, expect, it } from 'vitest';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { claimLevels, feedTreasure, findTreasure } from '#features/tomb/treasures';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const treasures = () => CollectionDataManager.getInstance();
const sword = () => treasures().GetCollectionInfo(1);
const growth = () => [sword().collectionLevel, sword().collectionExp];
const stones = (id: number, count: number) =>
  GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, id, count));
const [SMALL, LARGE] = [22, 24];

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
});

it('a treasure is found when the tomb has been dug deep enough, and strengthens the hero at once', () => {
  const { attack, eva } = RoleDataManager.getInstance().GetBattleProperty();
  expect([findTreasure(2), findTreasure(1), findTreasure(1)]).toEqual([false, true, false]);
  const stats = RoleDataManager.getInstance().GetBattleProperty();
  expect(stats.eva - eva).toBeCloseTo(0.04);
  expect(stats.attack).toBeGreaterThanOrEqual(attack);
  TreasureHuntDataManager.getInstance().Data.tier = 10;
  expect([findTreasure(2), findTreasure(3)]).toEqual([true, false]);
  expect(game.toasts).toContain('CollectionItem_n_3 10 CollectionItem_n_2');
});

it.each([
  [0, 0, 0.04],
  [19, 0.19, 0.04],
  [20, 0.2, 0.06],
  [460, 4.6, 0.5],
  [480, 4.8, 0.5],
])('at level %i it adds %f to the attack, and %f to its own stat', (level, attack, special) => {
  Object.assign(sword(), { collectionLevel: level });
  const addition = treasures().GetCollectionAddition(sword());
  expect([addition.attackAddition, addition.evaAddition]).toEqual([expect.closeTo(attack, 9), special]);
});

describe('feeding', () => {
  beforeEach(() => void findTreasure(1));

  it('takes as many stones as the next level does', () => {
    stones(SMALL, 3);
    expect([treasures().CanTreasureUpgrade(1), feedTreasure(1, SMALL), growth()]).toEqual([false, 'fed', [1, 3]]);
    stones(SMALL, 7);
    expect([treasures().CanTreasureUpgrade(1), feedTreasure(1, SMALL), growth()]).toEqual([true, 'risen', [2, 0]]);
    expect(PropDataManager.getInstance().GetPropCount(SMALL)).toBe(5);
  });

  it('takes one at a time when the player wants it so; what is left over counts on', () => {
    treasures().SetOneKeyGiveGift(false);
    stones(LARGE, 1);
    sword().collectionExp = 4;
    expect([feedTreasure(1, LARGE), growth(), feedTreasure(1, LARGE)]).toEqual(['risen', [2, 4], 'refused']);
    treasures().AddCollectionExp(1, 30);
    expect(growth()).toEqual([3, 24]);
    // Paid for already, and yet not for nothing.
    treasures().SetOneKeyGiveGift(true);
    stones(SMALL, 2);
    expect([feedTreasure(1, SMALL), growth(), PropDataManager.getInstance().GetPropCount(SMALL)]).toEqual([
      'risen',
      [4, 10],
      1,
    ]);
  });
});

it('each level from the second on pays diamonds, once', () => {
  findTreasure(1);
  expect(claimLevels(1)).toBe(false);
  sword().collectionLevel = 13;
  expect([claimLevels(1), claimLevels(1), PlayerDataManager.getInstance().Data.diamond]).toEqual([true, false, 120]);
});
