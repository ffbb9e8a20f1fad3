/** The materials that the purchase popup sells. */
export enum BuyMaterialType {
  PartnerUpgrade = 1,
  PartnerSkillUpgrade = 2,
  PetUpgrade = 3,
  PetAdvance = 4,
  PetSkill1Upgrade = 5,
  PetSkill2Upgrade = 6,
  PetSkill3Upgrade = 7,
}
