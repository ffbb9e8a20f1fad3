import { Table } from './Table';

/** A strengthening level of equipment. The key is the level that an attempt tries to reach. */
export interface StrengthenColumns {
  /** Copper for one attempt. */
  Money: number;
  /** Chance of success; a failure costs one level. */
  Rate: number;
  /** Share of the main stat that is added on top, by stat. */
  UP_ATK: number;
  UP_DEF: number;
  UP_HP: number;
  /** The least that is added. */
  UP_ATK_min: number;
  UP_DEF_min: number;
  UP_HP_min: number;
}

export class equip_qh_info extends Table<StrengthenColumns>('equip_qh') {}
