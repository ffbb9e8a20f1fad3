import { Table } from './Table';

/** What demons of one level have, before the factors of their kind and of the battle. The key is the level. */
export interface MonsterLevelColumns {
  HP: number;
  Attack: number;
  Defense: number;
  /** A hit in a battle of this level does at least this much: something between the two. */
  DPS_min: number;
  DPS_max: number;
}

export class monster_sx_info extends Table<MonsterLevelColumns>('monster_sx') {}
