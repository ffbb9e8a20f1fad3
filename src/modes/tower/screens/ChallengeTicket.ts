import { GameEvent } from '#frame/types/GameEvent';
import { PropId } from '#frame/types/PropId';
import { held } from '#items/props';
import { CurrencyItem } from '#items/wallet/CurrencyItem';

/** The player's tickets for the tower. */
export class ChallengeTicket extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return held(PropId.TowerTicket);
  }

  offerMore(): void {
    this.openShop('UITownTickets');
  }
}
