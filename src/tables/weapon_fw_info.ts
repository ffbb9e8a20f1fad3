import type { NumberText, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A trait of a weapon, awake from a certain quality on. Qualities 3, 5 and 7 bring traits that act in battle. */
export interface WeaponTraitColumns {
  /** {0} to {4} show `Effect0` to `Effect4`, {5} and {6} the texts of `Effect5` and `Effect6`. */
  Des: TextKey;
  /** The bonus of a stat trait, or the values of a battle trait. */
  Effect0: NumberText;
  Effect1: NumberText;
  Effect2: NumberText;
  Effect3: NumberText;
  Effect4: NumberText;
  /** States that the description names. */
  Effect5: TextKey;
  Effect6: TextKey;
  /** Where it lands (`WeaponSkillType`); 1 for battle traits. */
  EffectType: number;
  /** Quality that wakes it, 2 to 17. */
  Type_ID: number;
  /** The battle trait's own number, 1 to 54; 0 on stat traits. */
  BattleType: number;
  /** Kind (`WeaponType`) and key of the weapon. */
  weapon: number;
  weapon_ID: number;
  /** What it adds to the hero's combat power. */
  DPS: number;
  /** States (`skill_buff`) explained when the trait is tapped. */
  Buff: readonly number[];
}

export class weapon_fw_info extends Table<WeaponTraitColumns>('weapon_fw') {}
