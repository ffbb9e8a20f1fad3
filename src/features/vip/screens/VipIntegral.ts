import { GameEvent } from '#frame/types/GameEvent';
import { CurrencyItem } from '#items/wallet/CurrencyItem';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';

/** The player's VIP points. */
export class VipIntegral extends CurrencyItem {
  protected readonly event = GameEvent.Event_VIPIntegralChanage;

  protected get amount(): number {
    return PlayerDataManager.getInstance().Data.vipIntegral;
  }
}
