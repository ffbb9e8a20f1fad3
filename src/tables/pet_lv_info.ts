import type { NumberText, TextKey } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/** A band of pet levels: what a level costs there, and what the pet gives the hero. Bands ascend. */
export interface PetLevelColumns extends Numbered<'Type_', 8, NumberText> {
  /** Skill slots that are open. */
  Skill: number;
  /** First level of the band. */
  Level: number;
  /** Pet snacks and spirit pearls for a level-up. */
  Up_1: number;
  Up_2: number;
  /** Hint below the price. */
  Text: TextKey;
  /** Name of the stage of life. */
  Stage: TextKey;
  /** Share of each stat per level, before the factor of the pet's quality. */
  LV_up_atk: number;
  LV_up_def: number;
  LV_up_hp: number;
}

export class pet_lv_info extends Table<PetLevelColumns>('pet_lv') {}
