import type { PetSkillBase } from './PetSkillBase';
import type { PetSkillType } from './PetSkillType';

export const petSkills: Partial<Record<PetSkillType, new () => PetSkillBase>> = {};
