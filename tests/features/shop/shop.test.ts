import { beforeEach, describe, expect, it } from 'vitest';
import { BuyMaterialType } from '#features/shop/BuyMaterialType';
import { buy, buyMaterial, priceOf } from '#features/shop/offers';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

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

describe('an offer', () => {
  const offer = (row: number) => prop_dj_info.row(row);
  const wallet = () => PlayerDataManager.getInstance();
  const soulStones = () => TownTowerDataManager.getInstance();

  it.each([
    { row: 7, costs: { money: 'BuyPrice', amount: 0 } },
    { row: 8, costs: null },
    { row: 9, costs: { money: 'BuyPrice', amount: 48 } },
    { row: 10, costs: { money: 'BuyPrice', amount: 95 } },
    { row: 301, costs: { money: 'VIP', amount: 25 } },
    { row: 74, costs: { money: 'Tower', amount: 50 } },
  ])('in row $row costs $costs, VIP counted in', ({ row, costs }) => {
    VIPPrivilegeDataManager.getInstance().Data.vipLevel = 4;
    expect(priceOf(offer(row))).toEqual(costs);
  });

  it('is bought as often as the day allows, with whatever money it takes', () => {
    expect([buy(offer(9)), buy(offer(301)), buy(offer(74))]).toEqual([false, false, false]);
    wallet().addDiamond(50);
    wallet().addVIPIntegral(25);
    soulStones().AddTownTowerCurrency(50);
    expect([buy(offer(9)), buy(offer(301)), buy(offer(74)), buy(offer(7)), buy(offer(7))]).toEqual([
      ...[true, true, true, true],
      false,
    ]);
    expect(wallet().Data).toMatchObject({ gold: 2000, diamond: 50, vipIntegral: 0 });
    expect(PropDataManager.getInstance().GetPropCount(PropId.PetSnack)).toBe(50);
    expect(game.toasts.map(toast => toast.slice(-1))).toEqual(['4', '5', '6', '3']);
  });

  it('that takes a video is counted only when that was watched', () => {
    SDKManager.initSDK();
    game.host.videos = 'left';
    const watch = () => {
      buy(offer(8));
      game.pass(0.1);
      return [wallet().Data.diamond, shop().GetBuyCount(8)];
    };
    expect(watch()).toEqual([0, 0]);
    game.host.videos = 'watched';
    expect(watch()).toEqual([100, 1]);
  });

  it('of a missing material is the one of the shop', () => {
    const { PartnerUpgrade, PetAdvance } = BuyMaterialType;
    wallet().addDiamond(1000);
    wallet().addVIPIntegral(150);
    expect(buyMaterial(PetAdvance)).toBe(false);
    VIPPrivilegeDataManager.getInstance().SetVIPActive();
    expect([buyMaterial(PetAdvance), buyMaterial(PetAdvance)]).toEqual([true, false]);
    shop().Data.buyCountMap[211] = 9;
    expect([buyMaterial(PartnerUpgrade), buyMaterial(PartnerUpgrade), wallet().Data.diamond]).toEqual([
      true,
      false,
      900,
    ]);
    expect(game.toasts).toEqual(['UIBuyProp_n_4', 'UIBuyProp_n_5', 'UIBuyProp_n_6']);
  });
});
