import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * A build on the leaderboard: two weapons, five spells (`Daoism1` to `5`) and twelve talents (`Genius_1` to `_12`). Row n also
 * gives the popularity of place n.
 */
export interface BuildColumns extends Numbered<'Daoism', 5>, Numbered<'Genius_', 12> {
  /** Shown as it stands. */
  Name: string;
  /** Group, 1 to 6, and the places that the group takes (from, to). */
  List_Type: number;
  List: readonly [number, number];
  /** Kind (`WeaponType`) and key of each weapon. */
  Weapon1: number;
  Weapon1_id: number;
  Weapon2: number;
  Weapon2_id: number;
  /** Popularity: somewhere between the two. */
  Man_min: number;
  Man_max: number;
  /** Rows whose spells, and rows whose talents, an entry may show. */
  Weapon_D: readonly number[];
  Weapon_G: readonly number[];
}

export class gk_list_info extends Table<BuildColumns>('gk_list') {}
