import { GeniusSkillBase } from './GeniusSkillBase';

/** Some of his swings break toughness. */
export class MeleeExtraSpiritDamage extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1, effectValue2 } = this.skillData;
    this.role.setMeleeToughnessPierceEffect(effectValue2, effectValue1);
  }
}
