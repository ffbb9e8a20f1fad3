import { battleScreen } from '#battle/BattleScreen';
import { happens } from '#battle/happens';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Spent spirit may come back as energy for spells. */
export class EnergyRecoveryOnSpiritConsumption extends GeniusSkillBase {
  private accumulatedEnergy = 0;

  protected override onInit(): void {
    const { effectValue1: batch, effectValue2: chance, effectValue3: energy } = this.skillData;
    this.role.setEnergyConsumeCallback(amount => {
      this.accumulatedEnergy += amount;
      const batches = Math.floor(this.accumulatedEnergy / batch);
      this.accumulatedEnergy %= batch;
      if (batches > 0 && happens(chance)) battleScreen()?.updateEnergy(energy * batches);
    });
  }
}
