import type { ResourceName, TextKey } from './ColumnForms';
import type { MonsterFactors } from './MonsterFactors';
import type { RewardLists } from './Reward';
import { Table } from './Table';

/** The feature that a campaign level opens, as the level map shows it. */
export interface LevelFeature {
  /** Its name, "" for none. */
  Lock_cs: TextKey;
  /** Description of the selected level, {0} the feature's name. */
  Lock_js: TextKey;
  /** Colour of the name in it. */
  Lock_ys: string;
  /** Which folder `Lock_icon` is in; 0 for no icon. */
  Lock: number;
  Lock_icon: ResourceName;
}

/** How much easier a level gets: by so much for each defeat on it, up to the `_m` columns. */
export interface NewcomerRelief {
  Attack_xr: number;
  HP_xr: number;
  Attack_xr_m: number;
  HP_xr_m: number;
}

/** A campaign level, by its number. */
export interface LevelColumns extends LevelFeature, MonsterFactors, NewcomerRelief, RewardLists {
  Name: TextKey;
  /** 1: the endless levels reuse this row's map and boss in turn. */
  Circulation: 0 | 1;
  /** Experience for each demon. */
  EXP: number;
  /** The battle map, a key of `gk_level_map`. */
  Map_ID: number;
  /** Scenery behind the main panel while this is the player's level. */
  Map_zjm: ResourceName;
  /** The place. */
  Map_n: TextKey;
  /** Animation of the level map's preview. */
  Map_d: ResourceName;
  /** A key of `monster_ty`. */
  Boss: string;
  /** Equals the level's number. */
  NPC_lv: number;
  /** Layers of the boss's hit-point bar. */
  Boss_hp: number;
}

export class gk_level_info extends Table<LevelColumns>('gk_level') {}
