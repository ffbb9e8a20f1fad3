import { GameEvent } from '#frame/types/GameEvent';
import { held } from '#hub/props';
import { CurrencyItem } from '#hub/widgets/CurrencyItem';
import { TOWER_TICKET } from '#modes/TownTowerDataManager';

/** The player's tickets for the tower. */
export class ChallengeTicket extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return held(TOWER_TICKET);
  }

  offerMore(): void {
    this.openShop('UITownTickets');
  }
}
