import type { ResourceName } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

type Codes = readonly string[];

/**
 * A battle map and who waits on it, in one or two rooms.
 *
 * Group n of room 1 is `X_n_g` (who: "d1", or "d11_30" for one that comes 30 higher) with `Room1_X_n` (where, entry by
 * entry): "950_1" stands at x 950 from the start, "3100_4" runs in from the right when the hero reaches x 3100. The second
 * number is the `EnemyAppearType`, a third one shifts the place sideways. `Room1_M_n` come out of door n: with "d7_-100" when
 * the hero is still 100 short of it. Room 2 has the same in `X2_n_g`, `Room2_X_n` and `Room2_M_n`.
 */
export interface MapColumns
  extends Numbered<'X_', 10, Codes, '_g'>,
    Numbered<'Room1_X_', 10, Codes>,
    Numbered<'Room1_M_', 5, Codes>,
    Numbered<'X2_', 10, Codes, '_g'>,
    Numbered<'Room2_X_', 10, Codes>,
    Numbered<'Room2_M_', 5, Codes> {
  MapPrefab: ResourceName;
  /** Not used by the game. */
  Name: number;
  /** Number of rooms. */
  Room: 1 | 2;
  /** Chance that a common demon or an elite drops a Monster Core, from level 3 on. */
  Dan_d: number;
  Dan_j: number;
  /** After defeats in a row: that chance for each of them, ... */
  Dan_d_z: number;
  Dan_j_z: number;
  /** ... but no more than this. */
  Dan_n_max: number;
  /** Most cores in a battle and in a day. */
  Dan_g_max: number;
  Dan_day: number;
  /** Attack, defence, hit points and experience from refining one. */
  Dan_A: number;
  Dan_F: number;
  Dan_H: number;
  Dan_EXP: number;
  /** Most Miser Ghosts in a battle. */
  Yuanbao_max: number;
  /** Chance of one in room 1 and in room 2, ... */
  Yuanbao_g_1: number;
  Yuanbao_g_2: number;
  /** ... and between which x the hero meets it; [0] for nowhere. */
  Yuanbao_x_1: readonly number[];
  Yuanbao_x_2: readonly number[];
  /** Whom the codes "dn" and "jn" pick from. */
  Monster_d: readonly string[];
  Monster_j: readonly string[];
}

export class gk_level_map_info extends Table<MapColumns>('gk_level_map') {}
