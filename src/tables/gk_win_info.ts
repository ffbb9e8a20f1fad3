import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * The equipment that a campaign level drops. Its tier is lowered to the hero's own. Weights of the qualities: `d_Type_q` for
 * common demons, `Type_q` for elites and the boss's box.
 */
export interface DropColumns extends Numbered<'d_Type_', 8>, Numbered<'Type_', 8> {
  /** Not used by the game. */
  Name: string;
  Lock_cs: string;
  Circulation: number;
  /** Tier of the pieces (`equip`). */
  Phase: number;
  LV: number;
  /** The endless levels that the row serves; 0 on rows for the single level of their key. */
  Gk_min: number;
  Gk_max: number;
  /** Chance that a common demon drops a piece, and the most in a battle. */
  Monster_d: number;
  Monster_d_max: number;
  /** The same for elites. */
  Monster_j: number;
  Monster_j_max: number;
  /** Pieces in the boss's box. */
  Monster_b_min: number;
  Monster_b_max: number;
}

export class gk_win_info extends Table<DropColumns>('gk_win') {}
