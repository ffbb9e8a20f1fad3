import { Countdown } from '#skills/Countdown';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Weapon Charge: every few seconds an attack becomes the strong form of the weapon in his hand. */
export class ActivateWeaponTrait extends GeniusSkillBase {
  private readonly cooldown = new Countdown();
  private multiplier = 0;

  protected override onInit(): void {
    this.multiplier = this.skillData.effectValue1;
    this.cooldown.start(this.skillData.effectValue3);
  }

  protected override executeSkill(): boolean {
    if (this.cooldown.isRunning) return false;
    const { effectValue2, effectValue3 } = this.skillData;
    this.playSound('genius_1');
    this.cooldown.start(effectValue3);
    this.role.setNextAttackCharge(this.multiplier, effectValue2);
    return true;
  }

  reduceCD(seconds: number): void {
    if (seconds > 0) this.cooldown.shorten(seconds);
  }
  /** Takes a share off the time that is left. */
  reduceCDByRate(share: number): void {
    this.reduceCD(this.getRemainingCooldown() * share);
  }
  getRemainingCooldown(): number {
    return this.cooldown.left;
  }

  /** From now on, for the whole battle. */
  setNextSkillDamage(multiplier: number): void {
    this.multiplier = multiplier;
  }

  override update(dt: number): void {
    if (this.cooldown.isRunning) this.cooldown.pass(dt, this.buffItem);
  }
}
