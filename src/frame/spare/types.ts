/** Vocabulary that nothing speaks yet. */

export enum RoleTalentSkillType {
  Null = 0,
  InnateSkill = 1,
  CourageCombat = 2,
  Full = 3,
  DoItAgain = 4,
  CapturedEquipment = 5,
  HaveAddMoney = 6,
  SeniorPlayer = 7,
  RobATomb = 8,
  LuckyPrize = 9,
  FullOfExperience = 10,
  QuickReply = 11,
}

export enum RoleTalentPropertyType {
  Null = 0,
  Life = 1,
  Attack = 2,
  Defense = 3,
}

export class RoleTalentProperty {
  attack = 0;
  hp = 0;
  defense = 0;
  speed = 0;
}

export class RoleTalentSkillEffectValue {
  type = RoleTalentSkillType.Null;
  effectValue1 = 0;
  effectValue2 = 0;
  effectValue3 = 0;
  effectValue4 = 0;
}

export enum SkillEffectType {
  Null = 0,
}

export enum PropSkillType {
  Harm = 1,
  Heal = 2,
  Control = 3,
  Blessing = 4,
  SecretTechnique = 5,
}

export enum HeroAddition {
  None = 0,
  Burning = 1,
  ThunderMovement = 2,
  WaterPhantom = 3,
}

export class VIPGiftDetail {
  vipGiftId = 0;
  roleData: object | null = null;
  lookAdCount = 0;
}

export class RoleGiftDetail {
  roleGiftId = 0;
  roleData: object | null = null;
}
