import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A help for the next battles, offered on the level map: nine kinds in three strengths. */
export interface LevelBuffColumns {
  Name: TextKey;
  /** Not used by the game. */
  Button: string;
  /** Place on the level map; each holds one at a time. */
  Seat: 1 | 2;
  /** What it raises (`LevelBuffType`). */
  Type: number;
  /** Not used by the game. */
  AD_1: number;
  AD_2: number;
  /** Battles that it lasts. */
  Time_level: number;
  /** Seconds until its place offers another one. */
  Time: number;
  /** {0} shows `Param1` as a percentage. */
  Des: TextKey;
  /** The bonus, as a text. */
  Param1: NumberText;
  Param2: NumberText;
  Param3: NumberText;
  /** Number of the frame picture "ty_pzk_". */
  Type_dk: number;
  Buff_icon: ResourceName;
}

export class gk_buff_info extends Table<LevelBuffColumns>('gk_buff') {}
