import type { NumberText, ResourceName, TextKey } from './ColumnForms';
import type { Numbered } from './Numbered';
import type { Reward } from './Reward';
import { Table } from './Table';

/** The layers of the Abyss, as they were before `gk_level_jade`. Nothing in the game reads it. */
export interface RelicColumns extends Reward<1>, Reward<2>, Reward<3>, Numbered<'Map_', 3, ResourceName> {
  Name: TextKey;
  /** Number of the relic, and of the layer in it. */
  Name_1: number;
  Level: TextKey;
  Level_1: number;
  /** Recommended combat power. */
  Fight: NumberText;
  Boss: string;
  /** The chest at the end of a relic. */
  Levelprop_1: number;
  LevelType_1: number;
  LevelCount_1: number;
}

export class abyss_info extends Table<RelicColumns>('abyss') {}
