import { GameEvent } from '#frame/types/GameEvent';
import { PropId } from '#frame/types/PropId';
import { held } from '#items/props';
import { CurrencyItem } from '#items/wallet/CurrencyItem';

/** The stones that spirits are infused with. */
export class AttachQuickItem extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return held(PropId.InfusionStone);
  }
}
