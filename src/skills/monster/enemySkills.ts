import type { EnemySkillBase } from './EnemySkillBase';
import type { EnemySkillType } from './EnemySkillType';

export const enemySkills: Partial<Record<EnemySkillType, new () => EnemySkillBase>> = {};
