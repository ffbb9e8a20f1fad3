import { GameEvent } from '#frame/types/GameEvent';
import { CurrencyItem } from '#hub/widgets/CurrencyItem';
import { TownTowerDataManager } from '#modes/TownTowerDataManager';

/** The player's soul stones. */
export class TownCurrency extends CurrencyItem {
  protected readonly event = GameEvent.Event_TownCurrencyChange;

  protected get amount(): number {
    return TownTowerDataManager.getInstance().Data.townTowerCurrency;
  }
}
