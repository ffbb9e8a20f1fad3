import { GameEvent } from '#frame/types/GameEvent';
import { held } from '#items/props';
import { CurrencyItem } from '#items/wallet/CurrencyItem';
import { TOWER_TICKET } from '#modes/tower/TownTowerDataManager';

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
