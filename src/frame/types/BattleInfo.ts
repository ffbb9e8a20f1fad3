/** The element of a hit. */
export enum ElementType {
  None = 0,
  Gold = 1,
  Timber = 2,
  Water = 3,
  Fire = 4,
  Soil = 5,
}

export enum RoleAttackType {
  Melee = 0,
  Range = 1,
}

/** Every fighting stat of an actor: hero, monster or pet. Fractions: 0.05 is 5 %. */
export class BattleInfo {
  hp = 100;
  attack = 10;
  /** Taken off every incoming hit before the fractions below. */
  defense = 0;
  crit = 0;
  critDamage = 1.5;
  eva = 0;
  /** The chance to block; `blockRate` is how much of the hit a block removes. */
  block = 0;
  blockRate = 0.5;
  /** Spell energy comes back this much faster. */
  chargeEfficiency = 0;
  /** The hero attacks this much faster. */
  quickness = 0;

  firearmsIncrease = 0;
  combatIncrease = 0;
  fireIncrease = 0;
  timberIncrease = 0;
  waterIncrease = 0;
  goldncrease = 0;
  soilIncrease = 0;
  propIncrease = 0;
  /** Raises all damage dealt. */
  damageModified = 0;
  /** Lowers all damage taken, whatever its name says. */
  healingReduction = 0;
  damageToBoss = 0;
  damageFromBossReduction = 0;
  damageToMinion = 0;
  damageFromMinionReduction = 0;

  /** Milliseconds between two melee attacks. */
  attackSpeed = 1000;
  /** Milliseconds between the hero's ranged attacks. */
  randedAttackSpeed = 0;
  meleeDamageMultiplier = 0;
  rangedDamageMultiplier = 0;
  healthRegenAddition = 0;
  shieldRegenAddition = 0;
  meleeAttackSpeedCoefficient = 0;
  rangedAttackSpeedCoefficient = 0;
  speed = 30;

  /** Poise damage of a hit, and what is added to the attack's own poise factor. */
  meleeToughnessReduction = 0;
  meleeToughnessPierce = 0;
  rangedToughnessReduction = 0;
  rangedToughnessPierce = 0;
  commonAttackDamage = 0;
  /** The part of the damage dealt that heals the hero. */
  lifeStealAddition = 0;
  expAddition = 0;

  generalDamageReduction = 0;
  meleeDamageReduction = 0;
  rangedDamageReduction = 0;
  goldDamageReduction = 0;
  timberDamageReduction = 0;
  waterDamageReduction = 0;
  fireDamageReduction = 0;
  soilDamageReduction = 0;
  propDamageReduction = 0;

  range = 50;
  /** The distance at which a monster stops to attack. */
  triggerRange = 0;
}
