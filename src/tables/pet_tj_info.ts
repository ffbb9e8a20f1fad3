import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A pet that can hatch. */
export interface PetColumns {
  Name: TextKey;
  /** Quality 1 to 8. */
  Type: number;
  /** Fragments that a second one of the kind turns into, and which (`prop_dj`). */
  Chip: number;
  Chip_ID: number;
  /** 1: fights from afar with `bullet`. */
  AttackType: number;
  Des: TextKey;
  /** Heard when an attack lands or flies off. */
  AttackAudio_jz: ResourceName;
  /** How much of each stat the pet passes on. */
  ATK: number;
  DEF: number;
  HP: number;
  /** Its three skills (`pet_tj_skill`): plain attack, stat skill, battle ability. */
  Type_Skill_ID1: number;
  Type_Skill_ID2: number;
  Type_Skill_ID3: number;
  Pet_DH: ResourceName;
  bullet: ResourceName;
  Icon: ResourceName;
}

export class pet_tj_info extends Table<PetColumns>('pet_tj') {}
