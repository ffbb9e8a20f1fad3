import type { HeroSkillBase } from './HeroSkillBase';
import type { HeroSkillType } from './HeroSkillType';

export const spells: Partial<Record<HeroSkillType, new () => HeroSkillBase>> = {};
