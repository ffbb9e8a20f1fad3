/** The features that open as the player gets on. */
export enum FunctionType {
  None = 0,
  Store = 1,
  TaoistMagicBox = 2,
  /** The sealed demon tomb, not the abyss. */
  Chasm = 3,
  /** The abyss, not the tomb. */
  TreasureHunt = 4,
  DemonTower = 5,
  SignIn = 6,
  Task = 7,
  OnlineBox = 8,
  Skin = 9,
  Talent = 10,
  Pet = 11,
}
