import { GameEvent } from '../../frame/types/GameEvent';
import { PropDataManager } from '../../hub/PropDataManager';
import { CurrencyItem } from '../../hub/widgets/CurrencyItem';
import { SPIRIT_STONE } from '../spirits';

/** The stones that spirits are infused with. */
export class AttachQuickItem extends CurrencyItem {
  protected readonly event = GameEvent.Event_PropChange;

  protected get amount(): number {
    return PropDataManager.getInstance().GetPropCount(SPIRIT_STONE);
  }
}
