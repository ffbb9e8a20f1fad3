import { GameEvent } from '#frame/types/GameEvent';
import { held } from '#hub/props';
import { CurrencyItem } from '#hub/widgets/CurrencyItem';
import { ABYSS_TOKEN } from '#modes/ChasmDataManager';

/** The player's tokens for the abyss. */
export class Token extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return held(ABYSS_TOKEN);
  }

  override OnOpenBuyGold(): void {
    this.openShop('UITreasureHunting');
  }
}
