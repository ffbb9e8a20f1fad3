import type { BuffIcon } from '../../battle/BuffIcon';
import type { HeroRole } from '../../battle/hero/HeroRole';
import { Component } from '../../engine/Component';
import type { RoleSkinSkillEffectValue } from '../../frame/types/effectValues';
import { skin_skill_info } from '../../tables/skin_skill_info';

/** A skill that the partner brings into battle: a lasting bonus, or something that hangs on the hero's hooks. */
export abstract class SkinSkillBace extends Component {
  skillData!: RoleSkinSkillEffectValue;
  role!: HeroRole;
  skinInfo!: skin_skill_info;
  protected buffItem: BuffIcon | null = null;

  init(hero: HeroRole, values: RoleSkinSkillEffectValue): void {
    this.role = hero;
    this.skillData = values;
    this.skinInfo = skin_skill_info.get(values.skillId)!;
    this.onInit();
  }

  protected abstract onInit(): void;

  /** The icon comes some time after the battle has begun, if the skill has one. */
  setBuffItem(item: BuffIcon): void {
    this.buffItem = item;
  }
}
