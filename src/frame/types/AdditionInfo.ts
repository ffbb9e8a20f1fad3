/** What a modifier changes; each kind of actor applies the kinds that it knows. */
export enum AdditionType {
  Attack = 0,
  Hp = 1,
  Range = 2,
  Crit = 3,
  CritDmage = 4,
  Eva = 5,
  Defense = 6,
  Speed = 7,
  DmageModified = 8,
  AttackSpeed = 9,
  HealingReduction = 10,
  MeleeDamageReduction = 11,
  RangedDamageReduction = 12,
  Heal = 13,
  EnergyChargeEfficiency = 14,
  Block = 15,
  BlockEffect = 16,
  firearmsIncrease = 17,
  MeleeToughnessReduction = 18,
  RangedToughnessReduction = 19,
  GoldDamageReduction = 20,
  TimberDamageReduction = 21,
  WaterDamageReduction = 22,
  FireDamageReduction = 23,
  SoilDamageReduction = 24,
  PropDamageReduction = 25,
  CombatIncrease = 26,
  FireIncrease = 27,
  TimberIncrease = 28,
  Goldncrease = 29,
  SoilIncrease = 30,
  PropIncrease = 31,
}

/**
 * A modifier laid over an actor's stats for a while. The actor knows it by identity: whoever made it keeps it to take it
 * off again, and changes `ratio` only while it is off.
 */
export class AdditionInfo {
  constructor(
    public type: AdditionType,
    public ratio: number,
  ) {}
}
