import type { ByQuality, NumberText, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A passive skill that the marrow cleansing of a pet can bring. */
export interface PetPassiveColumns extends ByQuality<NumberText> {
  /** The stat it raises, a `PetStarSkillType`. */
  Effect: number;
  Des: TextKey;
  /** Value at quality 1, times the factor of the quality. */
  Param1: NumberText;
}

export class pet_star_skill_info extends Table<PetPassiveColumns>('pet_star_skill') {}
