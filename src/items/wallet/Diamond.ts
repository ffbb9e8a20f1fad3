import { GameEvent } from '#frame/types/GameEvent';
import { CurrencyItem } from './CurrencyItem';
import { PlayerDataManager } from './PlayerDataManager';

/** The player's spirit stones. */
export class Diamond extends CurrencyItem {
  protected readonly event = GameEvent.Event_DiamondChanage;

  protected get amount(): number {
    return PlayerDataManager.getInstance().Data.diamond;
  }

  override OnOpenBuyGold(): void {
    this.openShop('UIDiamond');
  }
}
