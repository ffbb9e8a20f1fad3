import type { HeroRole } from '#battle/hero/HeroRole';
import { AdditionInfo, type AdditionType } from '#frame/types/AdditionInfo';

/** What an ability adds to one of the hero's stats: nothing at first, and each time as much as it says. */
export class Bonus {
  private readonly modifier: AdditionInfo;

  constructor(
    private readonly hero: HeroRole,
    type: AdditionType,
  ) {
    this.modifier = new AdditionInfo(type, 0);
  }

  get share(): number {
    return this.modifier.ratio;
  }

  set(share: number): void {
    if (share === this.share) return;
    this.hero.cancelAddition(this.modifier);
    this.modifier.ratio = share;
    if (share !== 0) this.hero.addition(this.modifier);
  }
}
