import type { TextKey } from './ColumnForms';
import { Table } from './Table';

/** What belongs to a spell as an item: rows 1 to 15 its fragments, rows 16 to 30 its advancement materials. */
export interface SpellItemColumns {
  Name: TextKey;
  /** The spell. */
  Type: number;
  /** Fragments that one quality of a surplus spell or material is worth; 0 on the fragments themselves. */
  Type_n: number;
  Des: TextKey;
}

export class daoism_id_info extends Table<SpellItemColumns>('daoism_id') {}
