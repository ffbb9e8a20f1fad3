import type { HeroRole } from '#battle/hero/HeroRole';
import type { AdditionType } from '#frame/types/AdditionInfo';
import { Bonus } from './Bonus';

interface Growth {
  /** What each stack adds to the stat. */
  each: number;
  most: number;
  /** How long they stay after the last one has come. */
  seconds: number;
}

/** A bonus that grows stack by stack and ends all at once, when nothing has added to it for a while. */
export class TimedStacks {
  private count = 0;
  private readonly bonus: Bonus;

  constructor(
    private readonly hero: HeroRole,
    stat: AdditionType,
    private readonly growth: Growth,
  ) {
    this.bonus = new Bonus(hero, stat);
  }

  get isRunning(): boolean {
    return this.count > 0;
  }

  add(): void {
    const { each, most, seconds } = this.growth;
    this.count = Math.min(this.count + 1, most);
    this.bonus.set(each * this.count);
    this.hero.unschedule(this.end);
    this.hero.scheduleOnce(this.end, seconds);
  }

  readonly end = (): void => {
    this.count = 0;
    this.bonus.set(0);
  };
}
