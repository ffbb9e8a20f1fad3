import { GameEvent } from '#frame/types/GameEvent';
import { CurrencyItem } from '#items/wallet/CurrencyItem';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';

/** The player's soul stones. */
export class TownCurrency extends CurrencyItem {
  protected readonly event = GameEvent.Event_TownCurrencyChange;

  protected get amount(): number {
    return TownTowerDataManager.getInstance().Data.townTowerCurrency;
  }
}
