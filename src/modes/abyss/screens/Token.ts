/*
 * Ties a currency counter to the abyss token: the amount is the number of props held, and its shop
 * is the popup that offers videos.
 */
import { GameEvent } from '#frame/types/GameEvent';
import { PropId } from '#frame/types/PropId';
import { held } from '#items/props';
import { CurrencyItem } from '#items/wallet/CurrencyItem';

/** The player's tokens for the abyss. */
export class Token extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return held(PropId.AbyssToken);
  }

  override OnOpenBuyGold(): void {
    this.openShop('UITreasureHunting');
  }
}
