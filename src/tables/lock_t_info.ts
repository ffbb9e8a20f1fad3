import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** Something that opens on the way: the rule for a feature, or an entry of the preview with its gift, or both. */
export interface UnlockColumns {
  /** What opens. */
  Type: TextKey;
  /** How to open it. */
  Des: TextKey;
  /** 1 marks the preview entry as recommended. */
  push: 0 | 1;
  /** Place among the preview entries. */
  Order: number;
  /** 1: the row is a preview entry, with this gift (item kind, id, count). */
  Lock_yl: 0 | 1;
  Gift_lx: number;
  Gift_ID: number;
  Gift_n: number;
  /** Not used by the game. */
  Lock: number;
  /** Folder of the icon; with `Icon_Tyoe` 1 it is the language's folder of spell icons instead. */
  Icon_path: string;
  Icon: ResourceName;
  Icon_Tyoe: number;
  /** Feature (`FunctionType`) that must be open first; 0 for none. */
  Preposition: number;
  /** Feature that the row rules; 0 for none. */
  FunctionType: number;
  /** What must happen: 1 level `Gk` passed, 2 and 5 `Adventure` battles fought, 3 hero level `LV`, 4 a spell owned. */
  Lock_lx: number;
  daoism_ID: number;
  Adventure: number;
  LV: number;
  /** Rebirths that go with `LV`. */
  LV_jd: number;
  Gk: number;
  /** The helps (`gk_buff`) that open with the row. */
  gk_buff_ID: readonly number[];
}

export class lock_t_info extends Table<UnlockColumns>('lock_t') {}
