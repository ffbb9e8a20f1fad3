import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A pet skill: rows 1 to 8 the plain attacks, 9 to 32 the stat skills, 33 to 59 one battle ability per pet. */
export interface PetSkillColumns {
  /** Quality, shown as a badge. */
  Skill_PZ: number;
  /** Slot 1 to 3. */
  Skill_Pos: number;
  Name: TextKey;
  /** 1 acts in battle; 2 raises critical strikes, 3 speed, 4 recovery. */
  Type_Skill: number;
  /** The battle ability of slot 3; 0 elsewhere. */
  Type_Battle_Skill: number;
  /** Holds {0} to {3} for the current effect values. */
  Des: TextKey;
  /** Effect values at level 1; in slot 3 the first one is the cooldown in seconds. */
  Param1: number;
  Param2: number;
  Param3: number;
  /** Does not grow. */
  Param4: number;
  /** In slot 1: milliseconds between the pet's attacks. */
  Des_CD: number;
  /** What the unlocked skill adds to the offence part of the combat power. */
  DPS: number;
  /** Growth of the effect values per level. */
  Des_UP_1: number;
  Des_UP_2: number;
  Des_UP_3: number;
  /** Skill books per level-up. */
  Des_UP_use: number;
  Des_UP_max: number;
  /** When the ability fires: 0 as soon as it is ready, 1 as the pet attacks. */
  TriggerType: number;
  Icon: ResourceName;
}

export class pet_tj_skill_info extends Table<PetSkillColumns>('pet_tj_skill') {}
