import { AdditionInfo, type AdditionType } from '#frame/types/AdditionInfo';
import { HeroSkillBase } from './HeroSkillBase';

/** A spell that changes the hero for some seconds. Cast again meanwhile, it starts anew. */
export abstract class Transformation extends HeroSkillBase {
  protected isOn = false;
  private readonly modifiers: AdditionInfo[] = [];

  override executeSkill(): boolean {
    this.role.makeSeal(() => {});
    this.playSound();
    this.cancel();
    this.isOn = true;
    this.role.scheduleOnce(this.expire, this.skillData.param2);
    this.change();
    return true;
  }

  protected abstract change(): void;
  protected abstract EndEffect(): void;

  /** Changes a stat of his for as long as the spell lasts. */
  protected give(stat: AdditionType, share: number): void {
    if (share === 0) return;
    const modifier = new AdditionInfo(stat, share);
    this.modifiers.push(modifier);
    this.role.addition(modifier);
  }

  /** It has run its course; that may have an effect of its own. */
  protected readonly expire = (): void => {
    this.onExpire();
    this.onSkillEnd();
  };

  protected onExpire(): void {}

  protected override onSkillEnd(): void {
    this.cancel();
    super.onSkillEnd();
  }

  private cancel(): void {
    if (!this.isOn) return;
    this.isOn = false;
    this.role.unschedule(this.expire);
    for (const modifier of this.modifiers.splice(0)) this.role.cancelAddition(modifier);
    this.EndEffect();
  }
}
