import type { NumberText } from './ColumnForms';
import { Table } from './Table';

/** A demon's skill. */
export interface MonsterSkillColumns {
  /** Whose it is; the game goes by `SkillID` of `monster_ty`. */
  monster: string;
  /** Not used by the game. */
  Attack_zj: number;
  /** Which skill it is: the number of its class. */
  EffectType: number;
  /** 0 used from within `Skill_fd`, 1 used in place of an attack, 2 always at work. */
  Touch: 0 | 1 | 2;
  Skill_fd: number;
  /** Milliseconds until it can be used again; 0 for once only. */
  CD: number;
  /** Not used by the game. */
  Trigger_jn: number;
  /** 1: the first use, too, waits for one `CD`. */
  InitCD: 0 | 1;
  /** Not used by the game. */
  Des: string;
  /** The skill's values. */
  Param1: NumberText;
  Param2: NumberText;
  Param3: NumberText;
  Param4: NumberText;
  Param5: NumberText;
  /** Not used by the game. */
  Skill_Effect: string;
  Skill_Audio: string;
}

export class monster_skill_info extends Table<MonsterSkillColumns>('monster_skill') {}
