import type { NumberText, TextKey } from './ColumnForms';
import type { Numbered } from './Numbered';
import { Table } from './Table';

/** A passive skill that the marrow cleansing of a pet can bring. */
export interface PetPassiveColumns extends Numbered<'Type_', 8, NumberText> {
  /** The stat it raises, a `PetStarSkillType`. */
  Effect: number;
  Des: TextKey;
  /** Value at quality 1, times the factor of the quality. */
  Param1: NumberText;
}

export class pet_star_skill_info extends Table<PetPassiveColumns>('pet_star_skill') {}
