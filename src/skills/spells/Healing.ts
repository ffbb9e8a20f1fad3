import { BuffType } from '#battle/states/BuffType';
import { HeroSkillBase } from './HeroSkillBase';

/** The Healing Spell: gives back hit points in pulses, a second apart. */
export class Healing extends HeroSkillBase {
  protected override onInit(): void {
    for (const quality of [2, 4, 6]) if (this.hasQuality(quality)) this.skillData.param1 = this.tier(quality);
  }

  override executeSkill(): boolean {
    const { role } = this;
    const { param1, param2 } = this.skillData;
    this.playSound();
    const amount = Math.ceil(param1 * role.maxHp);
    for (let i = 0; i < param2; i++) {
      role.scheduleOnce(() => role.AddHP(amount, 'healingEffect', { x: -1, y: 73.5 }), i);
    }
    if (this.hasQuality(3)) this.giveState(BuffType.Rejuvenate);
    return true;
  }
}
