import { GeniusSkillBase } from './GeniusSkillBase';

/** He can store more spirit, whatever other talents say. */
export class SpiritStorageIncrease extends GeniusSkillBase {
  protected override onInit(): void {
    this.role.setMaxEnergy(this.skillData.effectValue1);
  }
}
