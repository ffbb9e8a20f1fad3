import { Table } from './Table';

/** What a lucky draw could bring. Nothing in the game reads it. */
export interface LuckColumns {
  GetType: number;
  GetCount: number;
  /** Quality. */
  Type_pz: number;
  /** A bonus to boast of, or ''. */
  Label: string;
}

export class luck_info extends Table<LuckColumns>('luck') {}
