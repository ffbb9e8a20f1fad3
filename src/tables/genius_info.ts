import type { ParameterText, ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A talent of the talent tower. At most one of each tier can be learned. */
export interface TalentColumns {
  /** Hero level of the first life from which the talent is open; reborn heroes may always learn it. */
  Level: number;
  /** Talent points. */
  Cost1: number;
  /** 1: a battle ability; 0: stats that count everywhere. */
  IsEffectType: number;
  /** What the talent does, a `RoleGeniusType`. */
  EffectType: number;
  /** Column within the tier, from the left. */
  Pos: number;
  /** Drawn size: 1 small, 2 middle, 3 large. */
  Type: number;
  /** Tier, counted from the ground. */
  Type_c: number;
  /** When the ability fires: 0 by itself, 1 as the hero attacks, 2 as he hits. */
  Trigger: number;
  /** 1: shows an icon in the battle's bar of lasting effects. */
  Buff: number;
  Name: TextKey;
  /** Holds {0} to {5} for `Param1` to `Param6`. */
  Des1: TextKey;
  Param1: ParameterText;
  Param2: ParameterText;
  Param3: ParameterText;
  Param4: ParameterText;
  Param5: ParameterText;
  Param6: ParameterText;
  /** What the learned talent adds to the offence part of the combat power. */
  DPS: number;
  /** Names the weapons the talent needs; '' for none. */
  Des2: TextKey;
  Icon: ResourceName;
  /** One of these talents must be learned first. */
  Unlock: readonly number[];
  /** Weapon kinds of which the hero must wear one; empty: any. */
  Des2_wq: readonly number[];
}

export class genius_info extends Table<TalentColumns>('genius') {}
