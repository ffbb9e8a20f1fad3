import { GeniusSkillBase } from './GeniusSkillBase';

/** Seconds that the disc behind him outlasts a step. */
const AFTERGLOW = 0.5;

/** Taiji Step: he gathers spirit as he attacks, and pays with it to step away from a blow. */
export class GainSpiritOnAttack_DodgeOnMelee extends GeniusSkillBase {
  private energyCost = 0;
  private onStep: (() => void) | null = null;

  protected override onInit(): void {
    const { effectValue1, effectValue2, effectValue3 } = this.skillData;
    this.energyCost = effectValue2;
    this.role.setAttackGainEnergy(effectValue1);
    this.role.setDodgeDistance(effectValue3);
    this.role.setEnergyChangeCallback(spirit => this.show(spirit));
  }

  /** The disc behind him says that he can step. */
  private show(spirit: number): void {
    if (spirit >= this.energyCost) this.role.addEffect('taiJi', null, this.role.back);
    this.buffItem?.udpateText(`${spirit}`);
  }

  protected override executeSkill(): boolean {
    const { role } = this;
    if (role.isBodyguard || !role.useEnergy(this.energyCost)) return false;
    role.setNextDodge();
    role.setTaiChiStepCallback(() => this.scheduleOnce(() => role.cancelEffect('taiJi'), AFTERGLOW));
    this.onStep?.();
    this.playSound('genius_3');
    return true;
  }

  SetEnergyCost(spirit: number): void {
    this.energyCost = spirit;
  }

  /** With every step. */
  setTriggerCallback(action: () => void): void {
    this.onStep = action;
  }
}
