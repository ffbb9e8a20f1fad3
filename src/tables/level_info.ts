import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A stat that a hero level raises: attack, defence or hit points. */
export type LevelStat = 1 | 2 | 3;

/**
 * A hero level (1 to 60) and, in the same row, the rebirth of that number. Each level raises `Type1` when it is reached,
 * and `Type2` and `Type3` once its growth has been taken; every life so far adds its levels again.
 */
export interface LevelColumns {
  /** Experience from this level to the next. */
  EXP: number;
  Type1: LevelStat;
  Type2: LevelStat;
  Type3: LevelStat;
  /** Amounts in the first life. */
  Type1_n: number;
  Type2_n: number;
  Type3_n: number;
  /** What each rebirth adds to those amounts. */
  Type1_z: number;
  Type2_z: number;
  Type3_z: number;
  /** How the growth is taken on builds other than the native one: 1 a rewarded video, 2 adding to the desktop or sharing. */
  AD: 1 | 2;
  /** Not used by the game. */
  AD_n: number;
  /** The rebirth that the columns from here on describe. */
  Rotate_n: number;
  /** Bonus to all damage dealt after this many rebirths. */
  Rotate_z: number;
  /** Share of all damage that no longer arrives after this many rebirths. */
  Rotate_j: number;
  /** Level that must be reached for this rebirth. */
  Rotate_lv: number;
  /** Cultivation progress that this rebirth asks for, 0 to 1. */
  Rotate_cz: number;
  /** Law Fragments (prop 21) that it takes. */
  Rotate_dj: number;
  /** Names and icons of the equipment tier that the hero has, and of the one that the rebirth opens. */
  Equip_1_n: TextKey;
  Equip_2_n: TextKey;
  Equip_1_i: ResourceName;
  Equip_2_i: ResourceName;
}

export class level_info extends Table<LevelColumns>('level') {}
