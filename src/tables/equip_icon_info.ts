import type { Numbered } from './Numbered';
import { Table } from './Table';

/** Names (`Type_n_1` to `_6`, text keys) and icons (`Type_zb_1` to `_6`) of an equipment tier's six slots. */
export interface EquipIconColumns extends Numbered<'Type_n_', 6, string>, Numbered<'Type_zb_', 6, string> {
  Phase: number;
  LV: number;
}

export class equip_icon_info extends Table<EquipIconColumns>('equip_icon') {}
