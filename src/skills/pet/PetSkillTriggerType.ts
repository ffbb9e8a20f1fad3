/** When a pet offers its skill: at the same moments as a demon. */
export { SkillTriggerType as PetSkillTriggerType } from '#skills/monster/SkillTriggerType';
