import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * An equipment tier: how good its pieces are made. First-life tiers go by hero level, later ones by rebirth. A piece uses the
 * first row whose `Phase` and `LV` are both at least its own. Numbers 1 to 6 are the slots, clothing to ornament.
 *
 * `Type_zb_n` is the main stat of a slot (as `EquipEntryType`), `Equip_n` its value, `Wave_n` how far a piece may stray from
 * it. `Type_q` scales that straying for a piece of quality q; 0 means that the tier has no such quality.
 */
export interface EquipColumns
  extends Numbered<'Type_zb_', 6>,
    Numbered<'Equip_', 6>,
    Numbered<'Wave_', 6>,
    Numbered<'Type_', 8> {
  /** Rebirths that a piece of this tier asks for. */
  Phase: number;
  /** Hero level that it asks for in the first life. */
  LV: number;
  /** Highest strengthening level. */
  LV_max: number;
  /** Chance for each socket of a new piece to be open already. */
  Hole_js: number;
  /** Not used by the game. */
  Getprop: number;
  /** Prop and count that one attempt to open a socket takes. */
  GetType: number;
  GetCount: number;
  /** Not used by the game. */
  Hole_js_max: number;
  /** Which spirits the tier can hold (`LV` of `equip_fl_cz`); 0 for none. */
  Enchant: 0 | 1 | 2;
  /** Copper for breaking a piece down. */
  Money: number;
  /** Chance of a perfect piece. */
  Wave_G: number;
  /** A new piece has one of these numbers of sockets. */
  Hole: readonly number[];
  /** Chance to open the first, second, ... socket, as percent texts. */
  Hole_dk: readonly string[];
}

export class equip_info extends Table<EquipColumns>('equip') {}
