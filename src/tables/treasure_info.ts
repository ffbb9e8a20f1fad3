import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** One of the four treasures of the tomb, which grow by magic stones. */
export interface TreasureColumns {
  Name: TextKey;
  /** Its special stat: 1 dodge, 2 block, 3 speed, 4 energy. */
  EffectType: number;
  /** Holds {0} for the special stat. */
  Des: TextKey;
  /** The special stat at level 1; every `LV` levels it rises by `LV_up`, up to `MAX`. */
  EffectParam0: NumberText;
  MAX: number;
  LV: number;
  LV_up: number;
  /** Experience from level 1 to 2, its rise per level, and the most it can be. */
  LV_jy_1: number;
  LV_jy_2: number;
  LV_jy_3: number;
  /** Share of attack, defence and hit points per level. */
  LV_atk: number;
  LV_def: number;
  LV_hp: number;
  /** Diamonds for each level reached. */
  LV_z: number;
  /** Layer of the tomb from which it can be found. */
  LV_js: number;
  icon: ResourceName;
}

export class treasure_info extends Table<TreasureColumns>('treasure') {}
