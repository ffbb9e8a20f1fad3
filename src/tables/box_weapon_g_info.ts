import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * The equipment in online chests, by the player's campaign level. `bk_Type_q` is the weight of quality q in a chest of kind k.
 * Rows with `Circulation` serve the levels after the last row.
 */
export interface ChestOddsColumns
  extends Numbered<'b1_Type_', 8>,
    Numbered<'b2_Type_', 8>,
    Numbered<'b3_Type_', 8>,
    Numbered<'b4_Type_', 8> {
  /** Not used by the game. */
  Name: string;
  Lock_cs: string;
  Circulation: number;
  /** Levels that a row with `Circulation` serves. */
  Gk_min: number;
  Gk_max: number;
  /** Tier of the pieces (`equip`); a hero who isn't there yet gets his own. */
  Phase: number;
  LV: number;
}

export class box_weapon_g_info extends Table<ChestOddsColumns>('box_weapon_g') {}
