import { fill } from '#engine/fill';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { DataManagerBase } from '#frame/saving/DataManagerBase';
import { IDataBase } from '#frame/saving/IDataBase';
import { GameEvent } from '#frame/types/GameEvent';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { held } from '#items/props';
import { prop_box_info } from '#tables/prop_box_info';
import { prop_dj_info } from '#tables/prop_dj_info';

export class ShoppingMallData extends IDataBase {
  /** The spell box and the weapon box grow with every one that is opened. */
  propBoxLevel = 1;
  propBoxExp = 0;
  weaponBoxLevel = 1;
  weaponBoxExp = 0;
  /** Not used by the game. */
  lookAdPropBoxCount = 0;
  lookAdWeaponBoxCount = 0;
  /** How often each row of `prop_dj` was bought today, wherever that was. */
  buyCountMap: Record<number, number> = {};
  /** Videos for infusion stones and for gold today. */
  attachQuickAdCount = 0;
  lookAdGoldCount = 0;
  override lastDay = 0;
}

/** The boxes of the shop, as the table `prop_box` numbers them. */
export enum ShopBox {
  Weapon = 1,
  Spell = 2,
}

/** Where the record keeps the growth of each box. */
const GROWTH = {
  [ShopBox.Weapon]: { level: 'weaponBoxLevel', exp: 'weaponBoxExp', missing: '没有找到对应的武器宝箱信息' },
  [ShopBox.Spell]: { level: 'propBoxLevel', exp: 'propBoxExp', missing: '没有找到对应的道具宝箱信息' },
} as const;

/** The token that opens each box. */
export const BOX_TOKENS = { [ShopBox.Weapon]: PropId.WeaponToken, [ShopBox.Spell]: PropId.SpellToken } as const;

/** The shop's books: what was bought today, and how far the boxes have grown. */
export class ShoppingMallDataManager extends DataManagerBase<ShoppingMallData> {
  readonly maxAttachQuickAdCount = 20;

  constructor() {
    super('ShoppingMallData', ShoppingMallData);
  }

  // ---- purchases of the day ----------------------------------------------------------------------------------------

  GetBuyCount(row: number): number {
    return this.Data.buyCountMap?.[row] ?? 0;
  }

  /** Lets the shop know, wherever its offer was taken. */
  AddBuyCount(row: number): void {
    this.Data.buyCountMap = { ...this.Data.buyCountMap, [row]: this.GetBuyCount(row) + 1 };
    this.Save();
    RedPointManager.instance.updateRedPointEvent(RedPointType.Shop, RedPointType.PropShop, RedPointType.VIPShop);
    vell.message.dispatchEvent(GameEvent.Event_ShoppingMallChange, prop_dj_info.get(row)?.shop);
  }

  ClearLookAdCount(): void {
    this.set({ buyCountMap: {} });
  }

  AddAttachQuickAdCount(): void {
    this.set({ attachQuickAdCount: this.Data.attachQuickAdCount + 1 });
  }

  ClearAttachQuickAdCount(): void {
    this.set({ attachQuickAdCount: 0 });
  }

  AddLookAdGoldCount(): void {
    this.set({ lookAdGoldCount: this.Data.lookAdGoldCount + 1 });
  }

  ClearLookAdGoldCount(): void {
    this.set({ lookAdGoldCount: 0 });
  }

  /** At the start of the game. */
  IsNextTime(): void {
    if (this.IsDifferentDay()) {
      this.ClearLookAdCount();
      this.ClearAttachQuickAdCount();
      this.ClearLookAdGoldCount();
    }
    this.InitBoxLevel();
  }

  // ---- boxes -------------------------------------------------------------------------------------------------------

  /** The level of a box, with its odds and what the next level takes. */
  boxLevel(box: ShopBox): prop_box_info | undefined {
    const level = this.Data[GROWTH[box].level];
    return prop_box_info.getAll().find(row => row.Type === box && row.Level === level);
  }

  /** What it has gained on the way to the next one. */
  boxExp(box: ShopBox): number {
    return this.Data[GROWTH[box].exp];
  }

  GetMaxBoxLevel(box: ShopBox): number {
    return prop_box_info.getAll().filter(({ Type }) => Type === box).length;
  }

  AddWeaponBoxExp(exp: number): void {
    this.growBox(ShopBox.Weapon, exp);
  }

  AddPropBoxExp(exp: number): void {
    this.growBox(ShopBox.Spell, exp);
  }

  AddWeaponBoxLevel(levels: number): void {
    this.raiseBox(ShopBox.Weapon, levels);
  }

  AddPropBoxLevel(levels: number): void {
    this.raiseBox(ShopBox.Spell, levels);
  }

  InitBoxLevel(): void {
    if (this.Data.propBoxLevel <= 0) this.AddPropBoxLevel(1);
    if (this.Data.weaponBoxLevel <= 0) this.AddWeaponBoxLevel(1);
  }

  // ---- badges ------------------------------------------------------------------------------------------------------

  isShowWeaponBoxRedPoint(): boolean {
    return isUnlocked(FunctionType.Store) && hasToken(ShopBox.Weapon);
  }

  isShowTaoistMagicBoxRedPoint(): boolean {
    return isUnlocked(FunctionType.TaoistMagicBox) && hasToken(ShopBox.Spell);
  }

  isShowPropShopRedPoint(): boolean {
    return isUnlocked(FunctionType.Store) && this.hasGift(2, 'BuyPrice');
  }

  isShowVIPShopRedPoint(): boolean {
    const isVip = VIPPrivilegeDataManager.getInstance().Data.vipIsActive;
    return isVip && isUnlocked(FunctionType.Store) && this.hasGift(3, 'VIP');
  }

  isShowTownTowerShopRedPoint(): boolean {
    return isUnlocked(FunctionType.DemonTower) && this.hasGift(4, 'Tower');
  }

  // ---- private steps -----------------------------------------------------------------------------------------------

  /** At most one level at a time; what is left over counts towards the next one. */
  private growBox(box: ShopBox, exp: number): void {
    const row = this.boxLevel(box);
    const growth = GROWTH[box];
    if (!row) {
      vell.log.error(growth.missing);
      return;
    }
    this.Data[growth.exp] += exp;
    if (this.Data[growth.exp] >= row.Level_Exp) {
      this.Data[growth.exp] -= row.Level_Exp;
      this.raiseBox(box, 1);
    }
    this.Save();
  }

  private raiseBox(box: ShopBox, levels: number): void {
    const { level } = GROWTH[box];
    this.set({ [level]: Math.min(this.Data[level] + levels, this.GetMaxBoxLevel(box)) });
  }

  /** Whether a shop has something for nothing that was not taken today. */
  private hasGift(shop: number, price: 'BuyPrice' | 'VIP' | 'Tower'): boolean {
    const isLeft = ({ ID, time }: prop_dj_info) => time - this.GetBuyCount(ID) > 0;
    return prop_dj_info.getAll().some(row => row.shop === shop && row[price] === 0 && isLeft(row));
  }

  private set(changes: Partial<ShoppingMallData>): void {
    fill(this.Data, changes);
    this.Save();
  }
}

const hasToken = (box: ShopBox) => held(BOX_TOKENS[box]) > 0;
