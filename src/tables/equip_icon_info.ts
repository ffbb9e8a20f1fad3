import type { ResourceName, TextKey } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/** Names (`Type_n_1` to `_6`) and icons (`Type_zb_1` to `_6`) of an equipment tier's six slots. */
export interface EquipIconColumns extends Numbered<'Type_n_', 6, TextKey>, Numbered<'Type_zb_', 6, ResourceName> {
  Phase: number;
  LV: number;
}

export class equip_icon_info extends Table<EquipIconColumns>('equip_icon') {}
