import type { ResourceName, TextKey } from './ColumnForms';
import { Table } from './Table';

/** A kind of demon: "d1" to "d12" are common, "j1" to "j13" elites, "b1" to "b6" bosses. Distances are in world units. */
export interface MonsterColumns {
  /** Not used by the game. */
  Animation: string;
  name: TextKey;
  Scale: number;
  /** 0 common, 1 elite, 2 boss. */
  EnemyType: 0 | 1 | 2;
  /** From how far it notices its target. */
  Trigger: number;
  /** Walking speed: somewhere between the two. */
  Move: number;
  Move2: number;
  /** 1 flies; everything else walks. */
  MoveType: number;
  /** How high it hovers. */
  Afloat_y_min: number;
  Afloat_y_max: number;
  /** How high it stays to strike. */
  Attack_y_min: number;
  Attack_y_max: number;
  /** 0 strikes, 1 shoots `BulletPrefab`. */
  AttackType: 0 | 1;
  /** Closer than this it steps back instead of striking. */
  Attack_fw_d: number;
  /** Reach: somewhere between the two. */
  Attack_fw_min: number;
  Attack_fw: number;
  /** It comes this much closer than its reach before it strikes. */
  Attack_fw_cf: number;
  /** Milliseconds between attacks. */
  Attack_pl: number;
  /** Not used by the game. */
  HarmCount: number;
  /** Toughness: when hits have used it up, it falls. */
  Resilience: number;
  /** Toughness lost besides, for each percent of its hit points that a hit takes. */
  Resilience_xl: number;
  /** How far it is thrown when it falls. */
  Fly_x: number;
  /** Milliseconds until it gets up. */
  Down: number;
  /** Factors on the row of its level in `monster_sx`. */
  HP_jc: number;
  Attack_jc: number;
  Defense_jc: number;
  /** Critical chance, critical factor, dodge. */
  CRIT: number;
  DMG: number;
  EVA: number;
  /** Not used by the game. */
  GS: number;
  /** Share of all, of melee and of ranged damage that does not arrive. */
  JS_qb: number;
  JS_jz: number;
  JS_yc: number;
  BulletPrefab: ResourceName;
  /** Scale of the ice round it when frozen. */
  FrozenSize: number;
  /** Not used by the game. */
  AttackEffect: string;
  /** Seconds from the start of an attack to its sound. */
  AttackAudioDelay: number;
  /** Sounds of the attack, of its hit and of the skill. */
  AttackAudio: ResourceName;
  AttackAudio_jz: ResourceName;
  SkillAudio: ResourceName;
  Prefab: ResourceName;
  /** Its skills, keys of `monster_skill`. */
  SkillID: readonly number[];
}

export class monster_ty_info extends Table<MonsterColumns, string>('monster_ty') {}
