import { Summoner } from './Summoner';

/** The Soul Caller whistles for his hound. */
export class SpiritSummoner_j7 extends Summoner {
  protected readonly summon = 'j8';
  protected readonly pace = 0;
}
