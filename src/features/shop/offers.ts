import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { VIPPrivilegeType } from '#features/vip/VIPPrivilegeType';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemManager } from '#items/GameItemManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { BuyMaterialType } from './BuyMaterialType';
import { ShoppingMallDataManager } from './ShoppingMallDataManager';

/** The offers of all shops: rows of `prop_dj`, with the same price and the same limit wherever they are shown. */

const DAILY_SHOP = 2;

/** What pays for offers, by the column with the price. */
const MONEY = {
  BuyPrice: {
    has: (price: number) => PlayerDataManager.getInstance().hasSufficientDiamond(price),
    pay: (price: number) => PlayerDataManager.getInstance().useDiamond(price),
    missing: 'ShoppingMallItem_n_4',
  },
  VIP: {
    has: (price: number) => PlayerDataManager.getInstance().hasSufficientVIPIntegral(price),
    pay: (price: number) => PlayerDataManager.getInstance().useVIPIntegral(price),
    missing: 'ShoppingMallItem_n_5',
  },
  Tower: {
    has: (price: number) => TownTowerDataManager.getInstance().IsTownTowerCurrencyEnough(price),
    pay: (price: number) => TownTowerDataManager.getInstance().UseTownTowerCurrency(price),
    missing: 'ShoppingMallItem_n_6',
  },
};
export type Money = keyof typeof MONEY;

export interface Price {
  money: Money;
  /** 0: it is free. */
  amount: number;
}

/** What an offer costs now; null when it takes a video. VIP makes the daily shop cheaper. */
export function priceOf(offer: prop_dj_info): Price | null {
  if (offer.AD !== 0) return null;
  const money = (['BuyPrice', 'VIP', 'Tower'] as const).find(column => offer[column] !== -1)!;
  if (money !== 'BuyPrice' || offer.shop !== DAILY_SHOP) return { money, amount: offer[money] };
  const off = VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByType(VIPPrivilegeType.DailyShopDiscount);
  return { money, amount: Math.ceil(offer.BuyPrice * (1 - (off?.value ?? 0))) };
}

export const canPay = ({ money, amount }: Price): boolean => MONEY[money].has(amount);

/** How often it can still be bought today. */
export function purchasesLeft({ ID, time }: prop_dj_info): number {
  return time === -1 ? Number.POSITIVE_INFINITY : time - ShoppingMallDataManager.getInstance().GetBuyCount(ID);
}

export function buy(offer: prop_dj_info): boolean {
  if (purchasesLeft(offer) <= 0) return refuse('ShoppingMallItem_n_3');
  const price = priceOf(offer);
  if (!price) {
    SDKManager.showVideo(VideoType.prop_get, () => handOver(offer));
    return true;
  }
  const { pay, missing } = MONEY[price.money];
  if (!pay(price.amount)) return refuse(missing);
  handOver(offer);
  return true;
}

/** Gives what has been paid for. */
export function handOver({ ID, Type, Type_ID, Type_n, Quality }: prop_dj_info): void {
  GameItemManager.instance.AddGameItem(GameItemData.of(Type, Type_ID, Type_n, Quality), true);
  ShoppingMallDataManager.getInstance().AddBuyCount(ID);
}

// ---- materials that are sold where they are missing -----------------------------------------------------------------

const MATERIALS: Record<BuyMaterialType, number> = {
  [BuyMaterialType.PartnerUpgrade]: 211,
  [BuyMaterialType.PartnerSkillUpgrade]: 212,
  [BuyMaterialType.PetUpgrade]: 102,
  [BuyMaterialType.PetAdvance]: 242,
  [BuyMaterialType.PetSkill1Upgrade]: 227,
  [BuyMaterialType.PetSkill2Upgrade]: 228,
  [BuyMaterialType.PetSkill3Upgrade]: 229,
};

export const offerOf = (material: BuyMaterialType) => prop_dj_info.get(MATERIALS[material]);

export function buyMaterial(material: BuyMaterialType): boolean {
  const offer = offerOf(material)!;
  const { money, amount } = priceOf(offer)!;
  const forPoints = money === 'VIP';
  if (purchasesLeft(offer) <= 0) return refuse(forPoints ? 'UIBuyProp_n_3' : 'UIBuyProp_n_6');
  if (forPoints && !VIPPrivilegeDataManager.getInstance().Data.vipIsActive) return refuse('UIBuyProp_n_4');
  if (!MONEY[money].pay(amount)) return refuse(forPoints ? 'UIBuyProp_n_5' : 'UIBuyProp_n_7');
  handOver(offer);
  return true;
}
