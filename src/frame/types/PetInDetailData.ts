/** A passive that cultivation rolled for a pet. */
export class PetPassivitySkillData {
  skillId = 0;
  skillQuality = 0;
}

/** One of a pet's three own skills. */
export class PetSkillData {
  skillId = 0;
  skillLevel = 0;
}

/** How far a pet has been raised. */
export class PetInDetailData {
  petLevel = 0;
  petStar = 0;
  /** One passive for each open position, in their order. */
  washSkillIdList: PetPassivitySkillData[] = [];
  petSkillList: PetSkillData[] = [];
}
