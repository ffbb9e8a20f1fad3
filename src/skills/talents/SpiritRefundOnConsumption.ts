import { GeniusSkillBase } from './GeniusSkillBase';

/** Sometimes some of the spirit that he spends comes back. */
export class SpiritRefundOnConsumption extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1, effectValue2 } = this.skillData;
    this.role.setEnergyReturn(effectValue2, effectValue1);
  }
}
