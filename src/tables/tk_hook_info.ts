import { Table } from './Table';

/** What a camp could produce by itself while nobody plays, by campaign level. Nothing in the game reads it. */
export interface CampColumns {
  gk_min: number;
  gk_max: number;
  /** Seconds for one piece, and how many are kept. */
  food_t: number;
  food_max: number;
  wood_t: number;
  wood_max: number;
  stone_t: number;
  stone_max: number;
  /** Seconds until a gift, how many it holds, and how many gifts are kept. */
  Gift_t: number;
  Gift_c: number;
  Gift_max: number;
  GiftType: number;
  GiftItemID: number;
  GiftCount: number;
}

export class tk_hook_info extends Table<CampColumns>('tk_hook') {}
