import type { pet_tj_info } from '../tables/pet_tj_info';
import { BattleRole } from './BattleRole';
import type { HeroRole } from './hero/HeroRole';

/** The pet at the hero's side. */
export abstract class PetRole extends BattleRole {
  abstract init(hero: HeroRole, pet: pet_tj_info): void;
}
