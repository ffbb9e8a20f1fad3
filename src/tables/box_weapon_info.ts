import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A kind of online chest: 1 bronze, 2 silver, 3 gold, 4 magnificent. */
export interface ChestColumns {
  Name: TextKey;
  Des: TextKey;
  /** Points for opening one. */
  Box_jf: number;
  /** Quality of its frame. */
  Box_px: number;
  /** On row 1: bronze chests that can wait at once. */
  Box_c2: number;
  /** Its picture on the chest screen, and its icon among rewards. */
  Icon: ResourceName;
  Box_icon: ResourceName;
  /** What is inside: copper and pieces of equipment. */
  Gold_min: number;
  Gold_max: number;
  Equip_min: number;
  Equip_max: number;
  /** On row 1: minutes until the next bronze chest, in turn. */
  Box_c1: readonly number[];
}

export class box_weapon_info extends Table<ChestColumns>('box_weapon') {}
