import type { ParameterText, ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A Taoist spell. Its row key is the spell id, which fragments, materials and abilities share. */
export interface SpellColumns {
  Name: TextKey;
  /** Weight with which the spell is dealt as a card in battle. */
  probability: number;
  /** 1 damage, 2 healing, 3 control, 4 blessing, 5 secret art. One spell of each group is worn. */
  Type: number;
  Type_name: TextKey;
  /** Place in the order in which spells are learned. */
  Lock_ts: number;
  /** Campaign level that must have been reached before the spell is given. */
  Lock_gk: number;
  /** Energy that a cast costs, unless a quality effect names another cost. */
  Use: number;
  /** Holds {0} to {7} for the effect parameters 1 to 8. */
  Des: TextKey;
  EffectParam1: ParameterText;
  EffectParam2: ParameterText;
  EffectParam3: ParameterText;
  EffectParam4: ParameterText;
  EffectParam5: ParameterText;
  EffectParam6: ParameterText;
  EffectParam7: ParameterText;
  EffectParam8: ParameterText;
  /** Share of attack, defence and hit points that the hero gains per level of the spell, worn or not. */
  LV_atk: number;
  LV_def: number;
  LV_hp: number;
  /** Fragments of the first level-up; every `UP_lv` levels the price rises by `UP_sl`. */
  UP_cs: number;
  UP_lv: number;
  UP_sl: number;
  /** Advancement materials for the next quality. */
  Evolve: number;
  Icon: ResourceName;
  Icon_Battle: ResourceName;
  /** 1: the icons carry writing and lie in the folder of the language. */
  Icon_Tyoe: number;
  /** States (`skill_buff`) that a press on the description explains. */
  Buff: readonly number[];
}

export class daoism_info extends Table<SpellColumns>('daoism') {}
