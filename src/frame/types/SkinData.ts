/** One skill of a partner; it opens when the partner has enough stars. */
export class SkinSkillData {
  skillId = 0;
  skillLevel = 0;
  isActivated = false;
}

/** How far a partner has been raised. */
export class SkinData {
  skinLevel = 0;
  skinStar = 0;
  /** A partner that is not activated can't be levelled, starred or worn. */
  isActivated = false;
  skinSkillDataList: SkinSkillData[] = [];
}
