import { Table } from './Table';

/** The grades that a statue of one size can turn out to have. */
export interface StatueOddsColumns {
  /** Weight of each grade. */
  Type1: number;
  Type2: number;
  Type3: number;
  Type4: number;
  Type5: number;
  Type6: number;
  /** Lamps that light up for each grade. */
  Type1_g: number;
  Type2_g: number;
  Type3_g: number;
  Type4_g: number;
  Type5_g: number;
  Type6_g: number;
}

export class dig_b_info extends Table<StatueOddsColumns>('dig_b') {}
