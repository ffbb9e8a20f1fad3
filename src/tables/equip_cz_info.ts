import type { Numbered } from './Numbered';
import { Table } from './Table';

/**
 * The extra entries of equipment, by the tiers of `equip`. An entry is worth its column times `Type_q` of the piece's quality
 * q; where that is 0, pieces of the quality have no entries.
 */
export interface EquipEntryColumns extends Numbered<'Type_', 8> {
  Phase: number;
  LV: number;
  /** Shares added to attack, defence and hit points. */
  ATK: number;
  DEF: number;
  HP: number;
  /** Critical chance, critical damage, dodge and block. */
  CRIT: number;
  DMG: number;
  EVA: number;
  JS: number;
  /** A new piece has one of these numbers of entries. */
  Entry: readonly number[];
}

export class equip_cz_info extends Table<EquipEntryColumns>('equip_cz') {}
