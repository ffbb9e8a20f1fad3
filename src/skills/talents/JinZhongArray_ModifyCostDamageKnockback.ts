import { GainSpiritOnHit_ShieldAndKnockback } from './GainSpiritOnHit_ShieldAndKnockback';
import { GeniusSkillBase } from './GeniusSkillBase';

/** The Golden Bell Array costs more, and hurts. */
export class JinZhongArray_ModifyCostDamageKnockback extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1, effectValue2, effectValue3 } = this.skillData;
    const array = this.getComponent(GainSpiritOnHit_ShieldAndKnockback);
    if (!array) return;
    array.SetEnergyCost(effectValue1);
    array.setDamage(effectValue2);
    array.setKnockbackDistance(effectValue3);
    this.role.setMaxEnergy(effectValue1);
  }
}
