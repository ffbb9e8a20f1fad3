import type { RoleGeniusType } from '../../frame/types/effectKinds';
import type { GeniusSkillBase } from './GeniusSkillBase';

/** The talents that act in battle. */
export const talents: Partial<Record<RoleGeniusType, new () => GeniusSkillBase>> = {};
