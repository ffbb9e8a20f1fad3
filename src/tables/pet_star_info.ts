import type { TextKey } from './ColumnForms';
import { Table } from './Table';

/** A band of pet stars with its number of passive skills, and the prices of rolling them anew. */
export interface PetStarColumns {
  /** First star count of the band; that of the last row is the highest there is. */
  Star: number;
  /** Hint at the next passive skill. */
  Text: TextKey;
  /** Fragments for a star. */
  Fragment: number;
  /** Passive skills the pet has. */
  Hurdle: number;
  /** Pet locks for keeping as many passive skills as the row's key says. */
  Use: number;
  /** Marrow pills for rolling as many passive skills as the row's key says. */
  Wash: number;
}

export class pet_star_info extends Table<PetStarColumns>('pet_star') {}
