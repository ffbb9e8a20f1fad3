import { GeniusSkillBase } from './GeniusSkillBase';

/** He gathers more spirit. */
export class SpiritGainIncrease extends GeniusSkillBase {
  protected override onInit(): void {
    this.role.setEnergyChargeEfficiency(this.skillData.effectValue1);
  }
}
