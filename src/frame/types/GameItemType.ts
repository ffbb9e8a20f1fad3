/** The kinds of things that can be granted, owned or shown as a reward. The numbers stand in tables and saved games. */
export enum GameItemType {
  Null = 0,
  Gold = 1,
  Diamond = 2,
  vipintegral = 3,
  BronzeBox = 4,
  SilverBox = 5,
  GoldBox = 6,
  DiamondBox = 7,
  Role = 8,
  Equip = 9,
  Prop = 10,
  Gem = 11,
  PhysicalPower = 12,
  Weapon = 13,
  TaoistMagic = 14,
  TaoistMagicFragment = 15,
  TaoistMagicAdvancementMaterial = 16,
  Pet = 17,
  PetDebris = 18,
  Skin = 19,
  Vitality = 20,
  TownTowerSoulStone = 21,
  /** What the boss of the town tower drops; never granted. */
  TowerBox = 22,
}

/** The online chests as the chest service counts them; their item kinds are 4 higher, their table rows 1 higher. */
export enum BoxType {
  BronzeBox = 0,
  SilverBox = 1,
  GoldBox = 2,
  DiamondBox = 3,
}
