import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { BuyIconType } from '#items/flights/FlotageParam';
import { GiftForVideo } from '#items/screens/GiftForVideo';
import { TOKENS_FOR_VIDEO, tokensForVideo, tokenVideosLeft } from '#modes/abyss/abyss';

/** Offers tokens to a player who wants to go down into the abyss and has too few. */
export class UITreasureHunting extends GiftForVideo {
  protected readonly screen = UIID.UITreasureHunting;
  protected readonly amount = TOKENS_FOR_VIDEO;
  protected override readonly icon = BuyIconType.TreasureHunting;

  GetResidueAdCount(): number {
    return tokenVideosLeft();
  }

  protected watch(done: () => void): void {
    tokensForVideo('popup', this.flight, () => {
      openedScreen('UIChasm')?.UpdateUI();
      done();
    });
  }
}
