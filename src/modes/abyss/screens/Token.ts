import { GameEvent } from '#frame/types/GameEvent';
import { held } from '#items/props';
import { CurrencyItem } from '#items/wallet/CurrencyItem';
import { ABYSS_TOKEN } from '#modes/abyss/ChasmDataManager';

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
