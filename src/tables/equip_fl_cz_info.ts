import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * A spirit for equipment: 1 to 13 raise a stat, 14 to 29 reward a hero who has gathered much of one kind of damage. `Type_q`
 * scales the value `Type_cs` at quality q, and `gl_q` is the weight with which that quality is drawn.
 */
export interface SpiritColumns extends Numbered<'Type_', 8>, Numbered<'gl_', 8> {
  /** The stat that a stat spirit raises (`EquipEntryType`); 0 on set spirits. */
  Type_z: number;
  /** The effect of a set spirit (`SpiritEffectType`); 0 on stat spirits. */
  EffectType: number;
  /** Of worn set spirits with the same code only the one with the highest key counts. */
  Repel: string;
  Type_n: TextKey;
  Icon: ResourceName;
  Des: TextKey;
  /** Effect values, as texts. */
  Param1: NumberText;
  Param2: NumberText;
  Param3: NumberText;
  Param4: NumberText;
  /** Which value quality scales: 0 the first to 3 the fourth. */
  Type_cs: number;
  /** The tiers that can hold it (`Enchant` of `equip`). */
  LV: readonly number[];
}

export class equip_fl_cz_info extends Table<SpiritColumns>('equip_fl_cz') {}
