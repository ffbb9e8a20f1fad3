import type { Point } from '../../engine/Node';
import { UIID } from '../../frame/screens/UIID';
import { BuyIconType, type FlotageParam } from '../../frame/types/FlotageParam';
import { flightTo } from '../../hub/flightTo';
import { SPADES_FOR_VIDEO, spadesForVideo, spadeVideosLeft } from '../digging';
import { GiftForVideo } from './GiftForVideo';

/** Offers spades to a player who wants to dig and has none. */
export class UIShovel extends GiftForVideo {
  protected readonly screen = UIID.UIShovel;
  protected readonly amount = SPADES_FOR_VIDEO;
  private flight: FlotageParam | null = null;

  protected get timesLeft(): number {
    return spadeVideosLeft();
  }

  /** Where the counter of spades is. */
  RefreshFlotageParam(counter: Point): void {
    this.flight = flightTo(counter, BuyIconType.Shovel);
  }

  protected watch(done: () => void): void {
    spadesForVideo('popup', this.flight, done);
  }
}
