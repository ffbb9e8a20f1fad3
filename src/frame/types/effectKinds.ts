/** What an effect in a design table does: the numbers in the tables' effect columns. */

/** Equipment entries and spirit stats. */
export enum EquipEntryType {
  Null = 0,
  Attack = 1,
  Defense = 2,
  Hp = 3,
  Crit = 4,
  CritDamage = 5,
  Eva = 6,
  Block = 7,
  CombatIncrease = 8,
  FirearmsIncrease = 9,
  TaoistMagicIncrease = 10,
  GoldIncrease = 11,
  TimberIncrease = 12,
  WaterIncrease = 13,
  FireIncrease = 14,
  SoilIncrease = 15,
  ChargeEfficiencyAddition = 16,
  QuicknessAddition = 17,
  AttackAddition = 18,
  DefenseAddition = 19,
  HpAddition = 20,
}

/** Gems. There is no kind 6. */
export enum GemEffectType {
  AttackAddition = 1,
  DefenseAddition = 2,
  HpAddition = 3,
  MeleeDamage = 4,
  RangedDamage = 5,
  TaoistDamage = 7,
  GoldDamage = 8,
  TimberDamage = 9,
  WaterDamage = 10,
  FireDamage = 11,
  SoilDamage = 12,
  CritRate = 13,
  CritDamage = 14,
  EvaRate = 15,
  BlockRate = 16,
}

/** Set effects of the spirit in position 5: more damage for a hero who has specialised. */
export enum SpiritEffectType {
  AngerWarrior = 1,
  ControlExpert = 2,
  TaoistMinor = 3,
  GoldControl = 4,
  WoodControl = 5,
  WaterControl = 6,
  FireControl = 7,
  SoilControl = 8,
}

/** Weapon traits; the first kind acts in battle, the others are stats. */
export enum WeaponSkillType {
  BattleSkill = 1,
  GlobalAttack = 2,
  GoldIncrease = 3,
  ArtifactIncrease = 4,
  MeleeIncrease = 5,
  PropIncrease = 6,
  WoodIncrease = 7,
  WaterIncrease = 8,
  SoilIncrease = 9,
  FireIncrease = 10,
  AllWeaponCommonAttackIncrease = 11,
}

/** Passives of the fighting pet. */
export enum PetStarSkillType {
  GlobalAttack = 1,
  GlobalHp = 2,
  GlobalDefense = 3,
  DamageToBoss = 4,
  DamageFromBossReduction = 5,
  DamageToMobs = 6,
  DamageFromMobsReduction = 7,
  GlobalCritRate = 8,
  GlobalCritDamage = 9,
  GlobalEvasion = 10,
  GlobalBlock = 11,
  GlobalChargeEfficiency = 12,
  AttackSpeed = 13,
  MeleeDamage = 14,
  RangedDamage = 15,
  GoldDamage = 16,
  WoodDamage = 17,
  WaterDamage = 18,
  FireDamage = 19,
  SoilDamage = 20,
}

/** Skills of a pet: the first kind acts in battle, the others strengthen its owner. */
export enum PetSkillType {
  BattleSkill = 1,
  IncreaseOwnerCrit = 2,
  IncreaseOwnerAtkSpeed = 3,
  IncreaseOwnerRecovery = 4,
}

/** Talents. A battle talent is the class that has the member's name. */
export enum RoleGeniusType {
  Node = 0,
  ActivateWeaponTrait = 1,
  OnRelease_TriggerExtraDamage = 2,
  OnRelease_CriticalTrigger = 3,
  GainSpiritOnAttack_DodgeOnMelee = 4,
  GainSpiritOnHit_ShieldAndKnockback = 5,
  TaijiCostReducedTo = 6,
  SpiritGainIncrease = 7,
  JinZhongArray_ModifyCostDamageKnockback = 8,
  AfterTaiji_ReduceSkillCooldown = 9,
  SpiritStorageIncrease = 10,
  AfterJinZhong_IncreaseNextSkillDamage = 11,
  AllRangedDamageIncrease = 12,
  AllMeleeDamageIncrease = 13,
  QuicknessAndEvasionIncrease = 14,
  SpiritRefundOnConsumption = 15,
  BlockAndBlockEffectIncrease = 16,
  ArtifactKnockbackEffect = 17,
  MeleeExtraSpiritDamage = 18,
  InstantKillLowHpEnemies = 19,
  SpiritConsumptionDamageBoost = 20,
  ExtendBreakDuration = 21,
  IncreaseFinalDamage = 22,
  ReduceFinalDamageTaken = 23,
  DamageImmunityOnThreshold = 24,
  SpiritReducesDamageTaken = 25,
  EvasionAndBlockStacking = 26,
  CounterAttackOnHit = 27,
  EnergyRecoveryOnSpiritConsumption = 28,
  DashBehindTarget = 29,
}

/** What a spell gains at quality 8. Each member belongs to one spell; spells 10 and 12 have none. */
export enum TaoistMagicEffectType {
  Burning = 0,
  Slow = 1,
  Immobilize = 2,
  Rejuvenate = 3,
  ShieldReduction = 4,
  Substitution = 5,
  Freeze = 6,
  ImmobilizeDamageIncrease = 7,
  ShockwaveComaDizzinessDamageIncrease = 8,
  ThreeThunderMovement = 9,
  ThunderMovementTaoistDamageIncrease = 10,
  EarthCollapseTaoistDamageIncrease = 11,
  DragonBreathTaoistDamageIncrease = 12,
}

/** Buffs won on the level map; they last for some battles. */
export enum LevelBuffType {
  AttackAddition = 1,
  DefenseAddition = 2,
  HpAddition = 3,
  HealAddition = 4,
  EnergyRegenAddition = 5,
  CritAddition = 6,
  LifeStealAddition = 7,
  EvaAddition = 8,
  ExpAddition = 9,
}
