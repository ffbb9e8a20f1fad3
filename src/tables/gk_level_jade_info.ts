import type { ResourceName, TextKey } from './ColumnForms';
import type { MonsterFactors } from './MonsterFactors';
import type { Numbered } from './Numbered';
import type { Reward, RewardLists } from './Reward';
import { Table } from './Table';
import type { Waves } from './Waves';

/**
 * A layer of the Abyss. Five make a relic. The last rows, `Name_1` -1, are the patterns of the endless relics: one for each
 * layer, their factors being what every further layer adds. Weights of gem qualities: `D_Typeq` for what demons drop,
 * `B_Typeq` for the boss's box.
 */
export interface AbyssColumns
  extends MonsterFactors,
    Waves,
    RewardLists,
    Reward<1>,
    Reward<2>,
    Reward<3>,
    Numbered<'D_Type', 5>,
    Numbered<'B_Type', 5> {
  /** Level of the demons (`monster_sx`). */
  NPC_lv: number;
  Boss: string;
  /** Number of the relic, and of the layer in it. */
  Name_1: number;
  Level_1: number;
  /** On patterns: how much the recommended combat power grows with each layer. */
  Fight_UP: number;
  /** Recommended combat power, in ten thousands. */
  Fight: number;
  /** Not used by the game. */
  Map_ID: number;
  MapPrefab: ResourceName;
  /** Layers of the boss's hit-point bar. */
  Boss_Hp: number;
  /** The relic and the layer. */
  Name: TextKey;
  Name_2: TextKey;
  /** Chance that a demon drops a gem, and the most in a battle. */
  D_g: number;
  D_MAX: number;
  /** Gems in the boss's box: somewhere between the two. */
  B_MAX: readonly [number, number];
  /** The chest at the end of a relic (item kind, id, count); 0 on other layers. */
  Levelprop_1: number;
  LevelType_1: number;
  LevelCount_1: number;
  /** Not used by the game. */
  Map_1: string;
  Map_2: string;
  Map_3: string;
  /** Who drops in. */
  Monster_d: readonly string[];
}

export class gk_level_jade_info extends Table<AbyssColumns>('gk_level_jade') {}
