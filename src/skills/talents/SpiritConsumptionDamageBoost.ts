import { AdditionType } from '#frame/types/AdditionInfo';
import { percent } from '#frame/util/percent';
import { Bonus } from '#skills/Bonus';
import { Countdown } from '#skills/Countdown';
import { GeniusSkillBase } from './GeniusSkillBase';

/** The more spirit he spends in a short time, the more damage he does. */
export class SpiritConsumptionDamageBoost extends GeniusSkillBase {
  private readonly remaining = new Countdown();
  private spent = 0;
  private bonus!: Bonus;

  protected override onInit(): void {
    this.bonus = new Bonus(this.role, AdditionType.DmageModified);
    this.role.setEnergyConsumeCallback(amount => this.grow(amount));
  }

  private grow(amount: number): void {
    const { effectValue1: step, effectValue2: share, effectValue3: seconds, effectValue4: most } = this.skillData;
    this.spent += amount;
    this.bonus.set(Math.min(Math.floor(this.spent / step) * share, most));
    this.remaining.start(seconds);
  }

  override update(dt: number): void {
    if (!this.remaining.isRunning) return;
    this.remaining.pass(dt, this.buffItem, percent(this.bonus.share, 0));
    if (this.remaining.isRunning) return;
    this.spent = 0;
    this.bonus.set(0);
  }
}
