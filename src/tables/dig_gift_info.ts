import { Table } from './Table';

/** The gift inside a statue of one size and grade. */
export interface StatueGiftColumns {
  /** Size: 1, 2 or 3, a key of `dig_b`. */
  Treasure: number;
  /** Grade 1 to 6. */
  Type: number;
  /** Kinds, ids and counts. */
  Gift_lx: number[];
  Gift_l: number[];
  Gift_n: number[];
}

export class dig_gift_info extends Table<StatueGiftColumns>('dig_gift') {}
