import type { ParameterText, TextKey } from './ColumnForms';
import { Table } from './Table';

/** What a spell can do more from a quality on: seven rows for each spell, qualities 2 to 8. */
export interface SpellQualityColumns {
  /** The spell. */
  Type: number;
  /** The quality from which the effect works. */
  Type_p: number;
  /** Holds {0} to {3} for the effect parameters 1 to 4. */
  Des: TextKey;
  EffectParam1: ParameterText;
  EffectParam2: ParameterText;
  EffectParam3: ParameterText;
  EffectParam4: ParameterText;
  /** States (`skill_buff`) that a press on the description explains. */
  Buff: readonly number[];
}

export class daoism_skill_info extends Table<SpellQualityColumns>('daoism_skill') {}
