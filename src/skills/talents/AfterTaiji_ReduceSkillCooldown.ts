import { ActivateWeaponTrait } from './ActivateWeaponTrait';
import { GainSpiritOnAttack_DodgeOnMelee } from './GainSpiritOnAttack_DodgeOnMelee';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Each Taiji Step brings the next charge attack nearer. */
export class AfterTaiji_ReduceSkillCooldown extends GeniusSkillBase {
  protected override onInit(): void {
    const share = -this.skillData.effectValue1;
    const charge = this.getComponent(ActivateWeaponTrait);
    this.getComponent(GainSpiritOnAttack_DodgeOnMelee)?.setTriggerCallback(() => charge?.reduceCDByRate(share));
  }
}
