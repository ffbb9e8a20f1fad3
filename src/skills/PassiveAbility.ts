import type { BuffIcon } from '#battle/BuffIcon';
import { HeroAbility } from './HeroAbility';

/** An ability that acts by itself. The player sees on the battle screen how some of them are doing. */
export abstract class PassiveAbility extends HeroAbility {
  protected buffItem: BuffIcon | null = null;

  /** The icon comes some time after the battle has begun, if the ability has one. */
  setBuffItem(item: BuffIcon): void {
    this.buffItem = item;
  }
}
