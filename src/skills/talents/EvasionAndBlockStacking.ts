import { AdditionType } from '#frame/types/AdditionInfo';
import { Bonus } from '#skills/Bonus';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Each hit makes him nimbler, until he has evaded or blocked one. */
export class EvasionAndBlockStacking extends GeniusSkillBase {
  private count = 0;
  /** Hits that he has escaped; so many of them reset the count. */
  private effectCount = 0;
  private evasion!: Bonus;
  private blocking!: Bonus;

  protected override onInit(): void {
    const { role } = this;
    const { effectValue3: most, effectValue4: escapes } = this.skillData;
    this.evasion = new Bonus(role, AdditionType.Eva);
    this.blocking = new Bonus(role, AdditionType.Block);
    role.setHitDamageCallback(() => this.stack(Math.min(this.count + 1, most)));
    const onEscape = () => {
      if (++this.effectCount < escapes) return;
      this.effectCount = 0;
      this.stack(0);
    };
    role.setDodgeCallback(onEscape);
    role.setBlockCallback(onEscape);
  }

  private stack(count: number): void {
    this.count = count;
    this.evasion.set(count * this.skillData.effectValue1);
    this.blocking.set(count * this.skillData.effectValue2);
    this.buffItem?.udpateText(`${count}`);
  }
}
