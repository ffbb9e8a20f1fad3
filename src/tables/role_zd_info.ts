import type { Numbered } from './Numbered';
import { Table } from './Table';

/** A fighter of each level, with a factor for each kind of weapon. Nothing in the game reads it. */
export interface FighterColumns extends Numbered<'Type_', 6> {
  HP: number;
  ATK: number;
  DEF: number;
  /** Chance of a critical hit, and to dodge. */
  CRIT: number;
  EVA: number;
  /** Factor of a critical hit. */
  DMG: number;
}

export class role_zd_info extends Table<FighterColumns>('role_zd') {}
