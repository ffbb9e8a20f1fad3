import type { Point } from '../../engine/Node';
import { GiftForVideo } from '../../features/screens/GiftForVideo';
import { UIID } from '../../frame/screens/UIID';
import { BuyIconType, type FlotageParam } from '../../frame/types/FlotageParam';
import { vell } from '../../frame/vell';
import { flightTo } from '../../hub/flightTo';
import { TOKENS_FOR_VIDEO, tokensForVideo, tokenVideosLeft } from '../abyss';

/** Offers tokens to a player who wants to go down into the abyss and has too few. */
export class UITreasureHunting extends GiftForVideo {
  protected readonly screen = UIID.UITreasureHunting;
  protected readonly amount = TOKENS_FOR_VIDEO;
  private flight: FlotageParam | null = null;

  protected get timesLeft(): number {
    return tokenVideosLeft();
  }

  /** Where the counter of tokens is. */
  RefreshFlotageParam(counter: Point): void {
    this.flight = flightTo(counter, BuyIconType.TreasureHunting);
  }

  protected watch(done: () => void): void {
    tokensForVideo('popup', this.flight, () => {
      vell.gui.get(UIID.UIChasm)?.getComponent('UIChasm').UpdateUI();
      done();
    });
  }
}
