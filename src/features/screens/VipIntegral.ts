import { GameEvent } from '#frame/types/GameEvent';
import { PlayerDataManager } from '#hub/PlayerDataManager';
import { CurrencyItem } from '#hub/widgets/CurrencyItem';

/** The player's VIP points. */
export class VipIntegral extends CurrencyItem {
  protected readonly event = GameEvent.Event_VIPIntegralChanage;

  protected get amount(): number {
    return PlayerDataManager.getInstance().Data.vipIntegral;
  }
}
