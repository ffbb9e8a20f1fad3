import type { Numbered } from './Numbered';
import { Table } from './Table';

/** The odds of the lucky draw after so many draws. Nothing in the game reads it. */
export interface LuckOddsColumns extends Numbered<'Type_', 6> {
  Gift_min: number;
  Gift_max: number;
  /** Qualities that can come. */
  Type_pz: readonly number[];
}

export class luck_gl_info extends Table<LuckOddsColumns>('luck_gl') {}
