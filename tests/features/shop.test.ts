import { beforeEach, describe, expect, it } from 'vitest';
import { ShoppingMallDataManager } from '../../src/features/ShoppingMallDataManager';
import { VIPPrivilegeDataManager } from '../../src/features/VIPPrivilegeDataManager';
import { GameItemData } from '../../src/frame/types/GameItemData';
import { GameItemType } from '../../src/frame/types/GameItemType';
import { GameItemManager } from '../../src/hub/GameItemManager';
import { HistoryDataManager } from '../../src/hub/HistoryDataManager';
import { GameDataManager } from '../../src/modes/GameDataManager';
import { startHeadless } from '../frame/headless';
import { tables } from '../frame/realTables';

const shop = () => ShoppingMallDataManager.getInstance();
const openFeatures = () => {
  GameDataManager.getInstance().JumpLevel(60);
  HistoryDataManager.getInstance().AddBattleCount(60);
};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  shop().IsNextTime();
});

it('forgets on a new day what was bought, but not how far the boxes have grown', () => {
  const reopen = (date: string) => {
    game.sleepUntil(date);
    game = game.restart();
    shop().IsNextTime();
    const { attachQuickAdCount, lookAdGoldCount, weaponBoxExp } = shop().Data;
    return [shop().GetBuyCount(7), attachQuickAdCount, lookAdGoldCount, weaponBoxExp];
  };
  shop().AddBuyCount(7);
  shop().AddBuyCount(7);
  shop().AddAttachQuickAdCount();
  shop().AddLookAdGoldCount();
  shop().AddWeaponBoxExp(3);
  expect(reopen('2024-05-01 23:59')).toEqual([2, 1, 1, 3]);
  expect(reopen('2024-05-02 00:01')).toEqual([0, 0, 0, 3]);
});

describe('a box', () => {
  it.each([
    { level: 1, exp: 29, gain: 10, after: [2, 9] },
    { level: 1, exp: 0, gain: 200, after: [2, 170] },
    { level: 9, exp: 995, gain: 10, after: [10, 5] },
    { level: 10, exp: 5, gain: 10, after: [10, 15] },
    // An old game may have none; the row of a level that doesn't exist teaches nothing.
    { level: 0, exp: 0, gain: 10, after: [0, 0] },
  ])('at level $level with $exp experience, and $gain more, is at $after', ({ level, exp, gain, after }) => {
    Object.assign(shop().Data, { weaponBoxLevel: level, weaponBoxExp: exp });
    shop().AddWeaponBoxExp(gain);
    expect([shop().Data.weaponBoxLevel, shop().Data.weaponBoxExp]).toEqual(after);
  });

  it('grows for itself, and has a level after the start at the latest', () => {
    Object.assign(shop().Data, { propBoxLevel: 0, weaponBoxLevel: 4 });
    shop().IsNextTime();
    shop().AddPropBoxExp(50);
    expect([shop().Data.propBoxLevel, shop().Data.weaponBoxLevel]).toEqual([2, 4]);
  });
});

it('badges tell of gifts and of tokens', () => {
  const lit = () => [
    shop().isShowPropShopRedPoint(),
    shop().isShowVIPShopRedPoint(),
    shop().isShowWeaponBoxRedPoint(),
    shop().isShowTaoistMagicBoxRedPoint(),
    shop().isShowTownTowerShopRedPoint(),
  ];
  const token = (id: number) => GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, id, 1));
  token(12);
  expect(lit()).toEqual([false, false, false, false, false]);
  openFeatures();
  expect(lit()).toEqual([true, false, true, false, false]);
  VIPPrivilegeDataManager.getInstance().SetVIPActive();
  token(13);
  shop().AddBuyCount(7);
  expect(lit()).toEqual([false, true, true, true, false]);
  shop().AddBuyCount(14);
  expect(lit()).toEqual([false, false, true, true, false]);
});
