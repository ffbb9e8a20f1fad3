import { ActivateWeaponTrait } from './ActivateWeaponTrait';
import { GainSpiritOnHit_ShieldAndKnockback } from './GainSpiritOnHit_ShieldAndKnockback';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Once the Golden Bell Array has burst, charge attacks do more for the rest of the battle. */
export class AfterJinZhong_IncreaseNextSkillDamage extends GeniusSkillBase {
  protected override onInit(): void {
    const charge = this.getComponent(ActivateWeaponTrait);
    this.getComponent(GainSpiritOnHit_ShieldAndKnockback)?.setTriggerCallback(() => {
      charge?.setNextSkillDamage(this.skillData.effectValue1);
      this.buffItem?.udpateText(this.geniusInfo.Param1);
    });
  }
}
