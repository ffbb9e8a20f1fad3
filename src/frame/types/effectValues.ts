import type { RoleGeniusType } from './effectKinds';

/** The numbers of one effect, once its owner has read them from the table row and scaled them by level or quality. */

/** A talent. */
export class RoleGeniusSkillEffectValue {
  type!: RoleGeniusType;
  effectValue1!: number;
  effectValue2!: number;
  effectValue3!: number;
  effectValue4!: number;
  effectValue5!: number;
  effectValue6!: number;
}

/** A partner's skill. */
export class RoleSkinSkillEffectValue {
  skillId = 0;
  effectValue0 = 0;
  effectValue1 = 0;
  effectValue2 = 0;
  effectValue3 = 0;
}

/** A spirit in a piece of equipment. */
export class RoleSpiritEffectValue {
  spiritId = 0;
  effectValue1 = 0;
  effectValue2 = 0;
  effectValue3 = 0;
  effectValue4 = 0;
}

/** What one hero level gives after a number of rebirths. */
export class RoleRebirthLevelProperty {
  effectValue1 = 0;
  effectValue2 = 0;
  effectValue3 = 0;
}

/** A pet's skill. */
export class PetSkillParam {
  skillId = 0;
  effectValue1!: number;
  effectValue2!: number;
  effectValue3!: number;
  effectValue4!: number;
}

/** A spell. */
export class HeroSkillData {
  id = 0;
  param1 = 0;
  param2 = 0;
  param3 = 0;
  param4 = 0;
  param5 = 0;
  param6 = 0;
  param7 = 0;
  param8 = 0;
}

/** A status effect. */
export class BuffParam {
  Param0 = 0;
  Param1 = 0;
  Param2 = 0;
  Param3 = 0;
  Param4 = 0;
}

/** A strength or weakness of the tower's boss. */
export class EnemySkillBuffParam {
  effectValue1 = 0;
  effectValue2 = 0;
  effectValue3 = 0;
  effectValue4 = 0;
}

/** The bonuses of a whole collection, summed. */
export class CollectionAddition {
  attackAddition = 0;
  defenseAddition = 0;
  hpAddition = 0;
  evaAddition = 0;
  blockAddition = 0;
  quicknessAddition = 0;
  energyAddition = 0;
}
