/** What a demon's figure can do. Each prefab may name the first five in its own way; the others are called what they are called here. */
export type EnemyAnimType =
  | 'idle'
  | 'attack'
  /** Its skill. */
  | 'attack2'
  | 'die'
  | 'walk'
  | 'idle1_1'
  | 'idle2'
  | 'attack1'
  | 'walk2'
  | 'defend'
  | 'defend2'
  | 'defend3'
  | 'show'
  | 'hide'
  | 'run'
  | 'attack2_1'
  | 'attack2_2'
  | 'attack2_3'
  | 'attack2_4'
  | 'attack2_5';
