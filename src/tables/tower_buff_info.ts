import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** Something about the Monster King of the day: his own skill, a strength or a weakness. */
export interface TowerBuffColumns {
  Name: TextKey;
  /** 1 the skill of the boss in `BOSS`, 2 a strength, 3 a weakness. */
  Type: 1 | 2 | 3;
  /** Which strength or weakness: the number of its class; 0 on skills. */
  EffectType: number;
  BOSS: string;
  /** {0} and {1} show `Param1` and `Param2` as percentages, {2} and {3} the next two, {4} the text of `Param5`. */
  Des: TextKey;
  Param1: NumberText;
  Param2: NumberText;
  Param3: NumberText;
  Param4: NumberText;
  Param5: TextKey;
  /** Number of the frame picture "ty_pzk_". */
  Type_dk: number;
  Buff_icon: ResourceName;
}

export class tower_buff_info extends Table<TowerBuffColumns>('tower_buff') {}
