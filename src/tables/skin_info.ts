import type { NumberText, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A partner: one of the eight students of the temple who can go into battle. */
export interface PartnerColumns {
  Name: TextKey;
  /** Place in the order in which partners are announced. */
  Lock_sx: number;
  /** 2: waits on the main screen with the ranged weapon in hand, 1: without. */
  Walk: number;
  Des: TextKey;
  /** Grade, shown as a badge. */
  Type: number;
  /** How the partner is won, a `SkinUnlockCondition`; `Param1` is its value. */
  LockType: number;
  /** Holds {0} for the value, or for the name of the campaign level. */
  LockText: TextKey;
  Param1: NumberText;
  /** Share of attack, defence and hit points that each level of the partner adds. */
  LV_up_atk: number;
  LV_up_def: number;
  LV_up_hp: number;
  LV_Max: number;
  /** The partner's fragment (`prop_dj`), paid for stars. */
  Start_ID: number;
  /** Fragments for the star of that number. */
  Start_2: number;
  Start_3: number;
  Start_4: number;
  Start_5: number;
  /** [weapon, quality] held on the main screen, melee and ranged; [] for none. */
  Equip_ID_j: readonly number[];
  Equip_ID_y: readonly number[];
  /** Soul crystals for a level: entry i below level `Level_qj[i]`, the last one from there on. */
  Level: readonly number[];
  Level_qj: readonly number[];
}

export class skin_info extends Table<PartnerColumns>('skin') {}
