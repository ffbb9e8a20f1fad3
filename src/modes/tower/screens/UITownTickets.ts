import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { BuyIconType } from '#items/flights/FlotageParam';
import { GiftForVideo } from '#items/screens/GiftForVideo';
import { TICKETS_FOR_VIDEO, ticketsForVideo, ticketVideosLeft } from '#modes/tower/tower';

/** Offers tickets to a player who wants to fight the Monster King and has none. */
export class UITownTickets extends GiftForVideo {
  protected readonly screen = UIID.UITownTickets;
  protected readonly amount = TICKETS_FOR_VIDEO;
  protected override readonly icon = BuyIconType.ChallengeTicket;

  GetResidueAdCount(): number {
    return ticketVideosLeft();
  }

  protected watch(done: () => void): void {
    ticketsForVideo('popup', this.flight, () => {
      openedScreen('UITownTowerMain')?.refresh();
      done();
    });
  }
}
