import { GainSpiritOnAttack_DodgeOnMelee } from './GainSpiritOnAttack_DodgeOnMelee';
import { GeniusSkillBase } from './GeniusSkillBase';

/** The Taiji Step costs less; he can store no more than one. */
export class TaijiCostReducedTo extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1 } = this.skillData;
    const step = this.getComponent(GainSpiritOnAttack_DodgeOnMelee);
    if (!step) return;
    step.SetEnergyCost(effectValue1);
    this.role.setMaxEnergy(effectValue1);
  }
}
