import type { Numbered } from './Numbered';
import { Table } from './Table';

/** What such a camp could gain with its levels. Nothing in the game reads it. */
export interface CampGrowthColumns extends Numbered<'Type_', 6>, Numbered<'Start_', 5> {
  LV_min: number;
  LV_max: number;
  /** Added for each level. */
  LV_jc: number;
}

export class tk_hook_jc_info extends Table<CampGrowthColumns>('tk_hook_jc') {}
