import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { GameEvent } from '#frame/types/GameEvent';
import { CurrencyItem } from '#items/wallet/CurrencyItem';

/** The player's stamina and its cap, which rewards may exceed. */
export class Physical extends CurrencyItem {
  protected readonly event = GameEvent.Event_PhysicalChange;

  protected get amount(): string {
    const stamina = PhysicalPowerDataManager.getInstance();
    return `${stamina.Data.physicalPower}/${stamina.maxPhysicalPower}`;
  }

  override OnOpenBuyGold(): void {
    this.openShop('UIPhysicalPower');
  }
}
