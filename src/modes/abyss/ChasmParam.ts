/** One stage of the abyss, as its screen shows it and the battle plays it. */
export class ChasmParam {
  ID = 0;
  /** The monsters' grade, which gives their base stats. */
  NPC_lv = 0;
  /** The relic, and the stage within it. */
  Name_1 = 0;
  Level_1 = 0;
  Fight_UP = 0;
  /** The recommended fight number in tens of thousands. */
  Fight = 0;
  Name = '';
  Name_2 = '';
  Map_ID = 0;
  MapPrefab = '';

  /** The monsters that drop in, left and right of the hero; the boss comes last. */
  Monster_d: string[] = [];
  Monster_L = 0;
  Monster_R = 0;
  /** Milliseconds until the next one, from - to. */
  Time_L: number[] = [];
  Time_R: number[] = [];
  /** Distance from the hero, from - to. */
  X_L: number[] = [];
  X_R: number[] = [];
  Boss = '';
  Boss_Hp = 1;
  Attack1 = 0;
  HP1 = 0;
  Defense1 = 0;
  Attack2 = 0;
  HP2 = 0;
  Defense2 = 0;
  Attack3 = 0;
  HP3 = 0;
  Defense3 = 0;

  /** Gems from monsters: chance, most in one battle, weight of each quality. */
  D_g = 0;
  D_MAX = 0;
  D_Type1 = 0;
  D_Type2 = 0;
  D_Type3 = 0;
  D_Type4 = 0;
  D_Type5 = 0;
  /** Gems from the boss's box: weight of each quality, how many (from - to). */
  B_Type1 = 0;
  B_Type2 = 0;
  B_Type3 = 0;
  B_Type4 = 0;
  B_Type5 = 0;
  B_MAX: number[] = [];
  /** What else is in the box: kinds, ids and counts, side by side. */
  Giftprop: number[] = [];
  GiftType: number[] = [];
  GiftCount: number[] = [];

  /** The reward for completing the relic. */
  Levelprop_1 = 0;
  LevelType_1 = 0;
  LevelCount_1 = 0;
  /** The rewards that the screen shows for the stage. */
  Getprop_1 = 0;
  GetType_1 = 0;
  GetCount_1 = 0;
  Getprop_2 = 0;
  GetType_2 = 0;
  GetCount_2 = 0;
  Getprop_3 = 0;
  GetType_3 = 0;
  GetCount_3 = 0;
  Map_1 = '';
  Map_2 = '';
  Map_3 = '';
}
