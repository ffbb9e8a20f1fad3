import type { Reward } from './Reward';
import { Table } from './Table';

/**
 * What a battle in the tower pays, by how often the Monster King fell. Counts are [least, most]; a single one pays nothing
 * (but is the count itself in reward 6).
 */
export interface TowerBoxColumns
  extends Reward<1, readonly number[]>,
    Reward<2, readonly number[]>,
    Reward<3, readonly number[]>,
    Reward<4>,
    Reward<6, readonly number[]> {
  /** From so many falls to so many. */
  Box_min: number;
  Box_max: number;
  /** Chance of extras, and how many: somewhere between the two. Each is one of the rewards 4 to 6. */
  Type_ew: number;
  Type_lx: readonly number[];
  /** Extra eggs (reward 4) in a day. */
  egg_max: number;
  /** Reward 5: one of the props in the list. */
  Getprop_5: number;
  GetCount_5: number;
  GetType_5: readonly number[];
}

export class tower_box_info extends Table<TowerBoxColumns>('tower_box') {}
