import type { HeroRole } from '#battle/hero/HeroRole';
import type { RoleGeniusSkillEffectValue } from '#frame/types/effectValues';
import { vell } from '#frame/vell';
import { PassiveAbility } from '#skills/PassiveAbility';
import type { genius_info } from '#tables/genius_info';
import { GeniusSkillTriggerType } from './GeniusSkillTriggerType';

/** A talent that acts in battle. Most hang themselves on the hero's hooks in `onInit`; the others are fired by him. */
export abstract class GeniusSkillBase extends PassiveAbility {
  skillData!: RoleGeniusSkillEffectValue;
  geniusInfo!: genius_info;
  triggerType = GeniusSkillTriggerType.Passivity;
  /** For talents that end; so far none does. */
  onSkillEndCallback: (() => void) | null = null;

  init(values: RoleGeniusSkillEffectValue | null, row: genius_info, hero: HeroRole): void {
    if (!values) {
      vell.log.error('技能信息不能为空');
      return;
    }
    this.role = hero;
    this.geniusInfo = row;
    this.triggerType = row.Trigger;
    this.skillData = values;
    this.onInit();
  }

  protected onInit(): void {}

  /** Acts if this is its moment; answers whether it did. */
  trigger(type: GeniusSkillTriggerType): boolean {
    return type === this.triggerType && this.executeSkill();
  }

  protected executeSkill(): boolean {
    return false;
  }

  onSkillEnd(): void {
    this.onSkillEndCallback?.();
  }
}
