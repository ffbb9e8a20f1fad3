import { SPADES_FOR_VIDEO, spadesForVideo, spadeVideosLeft } from '#features/tomb/digging';
import { UIID } from '#frame/screens/UIID';
import { BuyIconType } from '#items/flights/FlotageParam';
import { GiftForVideo } from '#items/screens/GiftForVideo';

/** Offers spades to a player who wants to dig and has none. */
export class UIShovel extends GiftForVideo {
  protected readonly screen = UIID.UIShovel;
  protected readonly amount = SPADES_FOR_VIDEO;
  protected override readonly icon = BuyIconType.Shovel;

  GetResidueAdCount(): number {
    return spadeVideosLeft();
  }

  protected watch(done: () => void): void {
    spadesForVideo('popup', this.flight, done);
  }
}
