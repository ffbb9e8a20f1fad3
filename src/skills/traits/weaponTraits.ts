import type { WeaponBattleSkillType } from './WeaponBattleSkillType';
import type { WeaponSkillBase } from './WeaponSkillBase';

export const weaponTraits: Partial<Record<WeaponBattleSkillType, new () => WeaponSkillBase>> = {};
