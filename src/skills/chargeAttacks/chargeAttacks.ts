import { Axe_1 } from './Axe_1';
import type { ChargeAttackSkillBace } from './ChargeAttackSkillBace';
import { ChargeAttackSkillType } from './ChargeAttackSkillType';
import { DaoLing_1 } from './DaoLing_1';
import { FaZhu_1 } from './FaZhu_1';
import { Spear_1 } from './Spear_1';
import { Sword_1 } from './Sword_1';
import { Talisman_1 } from './Talisman_1';

export const chargeAttacks: Record<ChargeAttackSkillType, new () => ChargeAttackSkillBace> = {
  [ChargeAttackSkillType.Sword_1]: Sword_1,
  [ChargeAttackSkillType.Spear_1]: Spear_1,
  [ChargeAttackSkillType.Axe_1]: Axe_1,
  [ChargeAttackSkillType.Talisman_1]: Talisman_1,
  [ChargeAttackSkillType.DaoLing_1]: DaoLing_1,
  [ChargeAttackSkillType.FaZhu_1]: FaZhu_1,
};
