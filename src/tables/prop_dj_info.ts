import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A prop, an offer of a shop, or both: a row whose `shop` is not 0 sells `Type_n` items of `Type` and `Type_ID`. */
export interface PropColumns {
  /** The item sold; 0 for money. */
  Type_ID: number;
  Name: TextKey;
  /** 1: the icon carries writing and lies in the folder of the language. */
  Icon_Tyoe: number;
  Des: TextKey;
  Icon: ResourceName;
  /** Place among the offers of the shop. */
  Order: number;
  Quality: number;
  /** 0 none, 1 box shop, 2 daily shop, 3 VIP shop, 4 tower shop. */
  shop: number;
  /** In the box shop: 1 weapon chest, 2 spell chest. */
  Box_qf: number;
  /** `GameItemType` of the item sold. */
  Type: number;
  Type_n: number;
  /** Purchases a day; -1 without end. */
  time: number;
  /** 1: given for a video. Otherwise the first price that is not -1 counts: diamonds, VIP points, soul stones. */
  AD: number;
  BuyPrice: number;
  VIP: number;
  Tower: number;
  /** 1: may lie in the bag. */
  Bag: number;
  /** Where to get it (`GoToType`), with a label for each link. */
  Jump: readonly number[];
  Jump_name: readonly TextKey[];
}

export class prop_dj_info extends Table<PropColumns>('prop_dj') {}
