/** Melee weapons are common, ranged artifacts magic; the hero wears one of each. */
export enum WeaponCategory {
  Null = 0,
  Common = 1,
  Magic = 2,
}

/** Sword, spear and axe are swung; talisman, bell and orb are thrown. */
export enum WeaponType {
  Null = 0,
  sword = 1,
  spear = 2,
  axe = 3,
  tailsman = 4,
  bell = 5,
  orb = 6,
}

/** What makes a weapon or artifact this very one. */
export class WeaponData {
  WeaponCategory = WeaponCategory.Null;
  WeaponType = WeaponType.Null;
  isPutOn = false;
  /** The roll on its damage: 0.25 is 25 % above its row's value. */
  fluctuationValue = 0.25;
  /** A locked weapon is left out when weapons are merged at once. */
  isLocked = false;
  isPerfect = false;
}
