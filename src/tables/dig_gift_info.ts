import { Table } from './Table';

/** The gift inside a statue of one size and grade. */
export interface StatueGiftColumns {
  /** Size: 1, 2 or 3, a key of `dig_b`. */
  Treasure: number;
  /** Grade 1 to 6. */
  Type: number;
  /** Kinds, ids and counts. */
  Gift_lx: readonly number[];
  Gift_l: readonly number[];
  Gift_n: readonly number[];
}

export class dig_gift_info extends Table<StatueGiftColumns>('dig_gift') {}
