import type { ChargeAttackSkillBace } from './ChargeAttackSkillBace';
import type { ChargeAttackSkillType } from './ChargeAttackSkillType';

export const chargeAttacks: Partial<Record<ChargeAttackSkillType, new () => ChargeAttackSkillBace>> = {};
