import type { ResourceName, TextKey } from './ColumnForms';
import type { LevelFeature, NewcomerRelief } from './gk_level_info';
import type { MonsterFactors } from './MonsterFactors';
import type { RewardLists } from './Reward';
import { Table } from './Table';

/** A stretch of the endless levels behind the last campaign level. Its factors are what every further level adds. */
export interface EndlessColumns extends LevelFeature, MonsterFactors, NewcomerRelief, RewardLists {
  /** The level's number within the stretch follows it. */
  Name: TextKey;
  /** Number of levels in the stretch. */
  Cycle: number;
  /** Experience for each demon. */
  EXP: number;
  /** Scenery behind the main panel. */
  Map_zjm: ResourceName;
  /** Not used by the game: the rows of `gk_level` with `Circulation` give these. */
  Map_ID: number;
  NPC_lv: number;
  Boss: string;
}

export class gk_level_xh_info extends Table<EndlessColumns>('gk_level_xh') {}
