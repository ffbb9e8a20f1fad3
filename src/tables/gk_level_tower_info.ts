import type { ResourceName, TextKey } from './ColumnForms';
import type { MonsterFactors } from './MonsterFactors';
import type { Numbered } from './Numbered';
import { Table } from './Table';
import type { Waves } from './Waves';

/**
 * A day in the Demon Suppression Tower: a Monster King who gets up again, stronger, each time he falls. `Attackn_up`, `HPn_up`
 * and `DEFn_up` are what each fall adds to the factors.
 */
export interface TowerColumns
  extends MonsterFactors,
    Waves,
    Numbered<'Attack', 3, number, '_up'>,
    Numbered<'HP', 3, number, '_up'>,
    Numbered<'DEF', 3, number, '_up'> {
  /** Not used by the game. */
  Map_ID: number;
  MapPrefab: ResourceName;
  /** Strengths and weaknesses (`tower_buff`) that he draws for the day. */
  Buff: number;
  DeBuff: number;
  /** Not used by the game. */
  Monster_d_g: number;
  /** Chance that a demon at his side is an elite. */
  Monster_j_g: number;
  Boss: string;
  /** Seconds until he goes berserk, and how much faster he then strikes. */
  Boss_T: number;
  Boss_Buff: number;
  /** Seconds until the battle is over. */
  Boss_T_MAX: number;
  /** Level of the demons (`monster_sx`). */
  NPC_lv: number;
  /** Layers of his hit-point bar. */
  Boss_Hp: number;
  Name: TextKey;
  /** Most falls in a battle. */
  Boss_Hp_MAX: number;
  /** Who comes to his side: common demons and elites. */
  Monster_d: readonly string[];
  Monster_j: readonly string[];
  /** The row is offered to heroes with so many rebirths. */
  Level_jd: readonly [number, number];
}

export class gk_level_tower_info extends Table<TowerColumns>('gk_level_tower') {}
