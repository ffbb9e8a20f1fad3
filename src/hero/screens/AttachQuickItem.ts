import { GameEvent } from '#frame/types/GameEvent';
import { SPIRIT_STONE } from '#hero/spirits';
import { held } from '#hub/props';
import { CurrencyItem } from '#hub/widgets/CurrencyItem';

/** The stones that spirits are infused with. */
export class AttachQuickItem extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return held(SPIRIT_STONE);
  }
}
