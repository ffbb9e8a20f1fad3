import { Table } from './Table';

/** A step of the points that online chests give; after the last step it starts again. */
export interface ChestPointsColumns {
  /** Not used by the game. */
  Name: string;
  /** The chest to claim (`BoxType`): 1 silver, 2 gold, 3 magnificent. */
  BoxType: number;
  /** Points that it takes. */
  Integration: number;
}

export class box_weapon_jf_info extends Table<ChestPointsColumns>('box_weapon_jf') {}
