import { BuffType } from '#battle/states/BuffType';
import { HeroSkillBase } from './HeroSkillBase';

/** The Golden Bell Shield takes hits in the hero's place. */
export class EarthShield extends HeroSkillBase {
  protected override onInit(): void {
    for (const quality of [2, 4, 6]) if (this.hasQuality(quality)) this.skillData.param1 = this.tier(quality);
  }

  override executeSkill(): boolean {
    this.playSound();
    this.role.addShieldByPercent(this.skillData.param1);
    if (this.hasQuality(3)) this.giveState(BuffType.EarthShield);
    return true;
  }
}
