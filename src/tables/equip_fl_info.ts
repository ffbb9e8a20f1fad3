import { Table } from './Table';

/** A spirit's place on a piece of equipment: 1 to 4 hold stat spirits, 5 a set spirit. Places are filled in order. */
export interface SpiritPlaceColumns {
  /** Copper for infusing a spirit here. */
  Money_UP: number;
  /** Not used by the game. */
  Getprop: number;
  /** Prop and count for infusing. */
  GetType: number;
  GetCount: number;
  /** Copper for drawing the spirit anew. */
  Money_CZ: number;
  /** Not used by the game. */
  Getprop_XH: number;
  /** Prop and count for drawing anew. */
  GetType_XH: number;
  GetCount_XH: number;
  /** The spirits (`equip_fl_cz`) that can come here. */
  Prefix: readonly number[];
}

export class equip_fl_info extends Table<SpiritPlaceColumns>('equip_fl') {}
