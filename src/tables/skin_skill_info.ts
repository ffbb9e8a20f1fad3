import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A skill of a partner. Partner p owns the rows p, 8 + p and 16 + p. */
export interface PartnerSkillColumns {
  /** The partner. */
  Name: NumberText;
  Name2: TextKey;
  /** Stars from which the skill works: 1, 3 or 5. */
  LockType: number;
  /** 1 can be levelled up, 2 comes with 3 stars, 3 with 5; also says where the icon lies. */
  Type: number;
  /** Stands in place of the description while the skill sleeps. */
  LockText: TextKey;
  /** 1: becomes a battle ability when the partner goes into battle. */
  skillType: number;
  /** Which ability. */
  skillEffectType: number;
  /** 1: shows an icon in the battle's bar of lasting effects. */
  Buff: number;
  /** Holds {0} to {3} for the current effect values, {4} to {6} for the words `Param4` to `Param6`. */
  Des: TextKey;
  Param0: NumberText;
  Param1: NumberText;
  Param2: NumberText;
  Param3: NumberText;
  Param4: TextKey;
  Param5: TextKey;
  Param6: TextKey;
  /** What the skill adds to the offence part of the combat power. */
  DPS: number;
  LV_Max: number;
  Icon: ResourceName;
  /** The effect values that grow with the skill's level, and by how much per level. */
  LV_CS: readonly number[];
  LV_SZ: readonly number[];
  /** Skill books for each level-up; the last price stays. */
  LV_Up: readonly number[];
}

export class skin_skill_info extends Table<PartnerSkillColumns>('skin_skill') {}
