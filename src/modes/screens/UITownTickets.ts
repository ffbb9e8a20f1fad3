import type { Point } from '../../engine/Node';
import { GiftForVideo } from '../../features/screens/GiftForVideo';
import { UIID } from '../../frame/screens/UIID';
import { BuyIconType, type FlotageParam } from '../../frame/types/FlotageParam';
import { vell } from '../../frame/vell';
import { flightTo } from '../../hub/flightTo';
import { TICKETS_FOR_VIDEO, ticketsForVideo, ticketVideosLeft } from '../tower';

/** Offers tickets to a player who wants to fight the Monster King and has none. */
export class UITownTickets extends GiftForVideo {
  protected readonly screen = UIID.UITownTickets;
  protected readonly amount = TICKETS_FOR_VIDEO;
  private flight: FlotageParam | null = null;

  protected get timesLeft(): number {
    return ticketVideosLeft();
  }

  /** Where the counter of tickets is. */
  RefreshFlotageParam(counter: Point): void {
    this.flight = flightTo(counter, BuyIconType.ChallengeTicket);
  }

  protected watch(done: () => void): void {
    ticketsForVideo('popup', this.flight, () => {
      vell.gui.get(UIID.UITownTowerMain)?.getComponent('UITownTowerMain').refresh();
      done();
    });
  }
}
