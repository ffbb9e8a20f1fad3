import type { SkinSkillBace } from './SkinSkillBace';
import type { SkinSkillType } from './SkinSkillType';

export const partnerSkills: Partial<Record<SkinSkillType, new () => SkinSkillBace>> = {};
