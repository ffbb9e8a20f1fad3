/** The spells, by their keys in `daoism`. */
export enum HeroSkillType {
  FireTalisman = 1,
  SpiritSword = 2,
  GiantWoodFist = 3,
  Healing = 4,
  EarthShield = 5,
  Substitution = 6,
  IceWall = 7,
  GreenVine = 8,
  MountainMover = 9,
  BurningFlame = 10,
  ThunderMovement = 11,
  WaterPhantom = 12,
  FiveThunderStrike = 13,
  TianBengDiLie = 14,
  DragonmanBreathing = 15,
}
