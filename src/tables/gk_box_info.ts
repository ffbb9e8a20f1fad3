import type { Reward } from './Reward';
import { Table } from './Table';

/** A chest of the level map, opened by the number of demons beaten. */
export interface KillChestColumns extends Reward<1> {
  /** 1 a daily bounty chest, 2 the grand prize. */
  BoxType: 1 | 2;
  /** Demons to beat. */
  Monster: number;
  /** Kind of chest (`box_weapon`) that sets the odds of its equipment, ... */
  Box: number;
  /** ... and the number of pieces. */
  Box_n: number;
}

export class gk_box_info extends Table<KillChestColumns>('gk_box') {}
