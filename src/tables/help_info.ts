import type { TextKey } from './ColumnForms';
import { Table } from './Table';

/** Where a player who doesn't get on could look for help. Nothing in the game reads it. */
export interface HelpColumns {
  Name: TextKey;
  /** Place in the list, and how far it is from its end. */
  GK: number;
  Progress: number;
  Progress_b: number;
  /** What the way brings: item kind (`GameItemType`), ids and count. */
  Getprop_1: number;
  GetCount_1: number;
  /** 0 none, 4 a button that leads there, 5 one for a video. */
  Botton: number;
  GetType_1: readonly number[];
}

export class help_info extends Table<HelpColumns>('help') {}
