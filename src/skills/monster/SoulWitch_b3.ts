import { Summoner } from './Summoner';

/** The Umbrella Witch shakes Fortune Bats out of her umbrella. */
export class SoulWitch_b3 extends Summoner {
  protected readonly summon = 'j10';
  protected readonly pace = 1;
}
