import type { NumberText } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/** A cultivation level: the higher, the better the passive skills that are rolled. */
export interface PetCultivationColumns extends Numbered<'Type_', 8, NumberText> {
  LV: number;
  /** Experience for each passive skill rolled. */
  EXP: number;
  /** Experience to the next level. */
  EXP_LV: number;
}

export class pet_star_gl_info extends Table<PetCultivationColumns>('pet_star_gl') {}
