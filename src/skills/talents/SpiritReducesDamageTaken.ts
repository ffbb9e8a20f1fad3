import { AdditionType } from '#frame/types/AdditionInfo';
import { percent } from '#frame/util/percent';
import { Bonus } from '#skills/Bonus';
import { GeniusSkillBase } from './GeniusSkillBase';

/** The more spirit he holds, the less he suffers. */
export class SpiritReducesDamageTaken extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1: step, effectValue2: share, effectValue3: most } = this.skillData;
    const bonus = new Bonus(this.role, AdditionType.HealingReduction);
    this.role.setEnergyChangeCallback(spirit => {
      bonus.set(Math.min(Math.floor(spirit / step) * share, most));
      this.buffItem?.udpateText(percent(bonus.share, 0));
    });
  }
}
