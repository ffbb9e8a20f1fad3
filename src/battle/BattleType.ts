/** The kinds of battle. */
export enum BattleType {
  /** A level of the campaign. */
  Normal = 1,
  /** A layer of the Abyss. */
  Secret = 2,
  /** The Demon Suppression Tower. */
  Tower = 3,
}
