import { GameEvent } from '../../frame/types/GameEvent';
import { held } from '../../hub/props';
import { CurrencyItem } from '../../hub/widgets/CurrencyItem';
import { SPIRIT_STONE } from '../spirits';

/** The stones that spirits are infused with. */
export class AttachQuickItem extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return held(SPIRIT_STONE);
  }
}
