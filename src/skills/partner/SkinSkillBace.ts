import type { HeroRole } from '../../battle/hero/HeroRole';
import type { RoleSkinSkillEffectValue } from '../../frame/types/effectValues';
import { skin_skill_info } from '../../tables/skin_skill_info';
import { PassiveAbility } from '../PassiveAbility';

/** A skill that the partner brings into battle: a lasting bonus, or something that hangs on the hero's hooks. */
export abstract class SkinSkillBace extends PassiveAbility {
  skillData!: RoleSkinSkillEffectValue;
  skinInfo!: skin_skill_info;

  init(hero: HeroRole, values: RoleSkinSkillEffectValue): void {
    this.role = hero;
    this.skillData = values;
    this.skinInfo = skin_skill_info.get(values.skillId)!;
    this.onInit();
  }

  protected abstract onInit(): void;
}
