/** One campaign level, as the level map shows it and the battle plays it. */
export class LevelParam {
  ID = 0;
  Name = '';
  /** 1 for a level whose map comes back in the endless levels. */
  Circulation = 0;

  /** What passing the level unlocks: description, name, colour, icon folder and icon. */
  Lock_js = '';
  Lock_cs = '';
  /** The hub's background while this is the player's next level. */
  Map_zjm = '';
  Lock_ys = '';
  Lock = 0;
  Lock_icon = '';

  EXP = 0;
  /** The rewards for passing it the first time: kinds, ids and counts, side by side. */
  Giftprop: number[] = [];
  GiftType: number[] = [];
  GiftCount: number[] = [];
  Map_ID = 0;
  Map_n = '';
  Map_d = '';

  /** The monsters' grade, which gives their base stats. */
  NPC_lv = 0;
  Boss = '';
  /** How many health bars the boss shows. */
  Boss_HP = 1;
  /** Factors on the base stats: 1 for ordinary monsters, 2 for elites, 3 for bosses. */
  Attack1 = 0;
  HP1 = 0;
  Defense1 = 0;
  Attack2 = 0;
  HP2 = 0;
  Defense2 = 0;
  Attack3 = 0;
  HP3 = 0;
  Defense3 = 0;
  /** How much weaker the monsters get with each defeat here, and at most. */
  Attack_xr = 0;
  HP_xr = 0;
  Attack_xr_m = 0;
  HP_xr_m = 0;
}
