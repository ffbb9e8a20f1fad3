import type { Numbered } from './Numbered';
import { Table } from './Table';

/** A level of one of the two chests of the box shop, with the odds of what lies inside. */
export interface ShopChestColumns extends Numbered<'Type_', 8> {
  /** 1 weapon chest, 2 spell chest. */
  Type: number;
  Level: number;
  /** Experience to the next level; 0 on the last. */
  Level_Exp: number;
  /** Experience for each chest opened. */
  Exp: number;
}

export class prop_box_info extends Table<ShopChestColumns>('prop_box') {}
