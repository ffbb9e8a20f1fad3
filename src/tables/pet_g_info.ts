import type { Numbered } from './Numbered';
import { Table } from './Table';

/** The odds of one kind of egg at one egg level, by quality of the pet. */
export interface PetEggOddsColumns extends Numbered<'Type_', 8> {
  /** Kind of egg: 1 novice, 2 intermediate, 3 advanced. */
  Type_ID: number;
  Level: number;
}

export class pet_g_info extends Table<PetEggOddsColumns>('pet_g') {}
