import { maybe } from '#engine/links';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { CurrencyItem } from './CurrencyItem';
import { PlayerDataManager } from './PlayerDataManager';

const TAPS_TO_DEVELOPERS = 3;

/** The player's gold. In editions for developers three taps on the coin open their panel. */
export class GoldItem extends CurrencyItem.links({ gm: maybe(ButtonExt) }) {
  protected readonly event = GameEvent.Event_GoldChanage;
  private taps = 0;

  protected get amount(): number {
    return PlayerDataManager.getInstance().Data.gold;
  }

  override start(): void {
    super.start();
    if (!this.gm || !vell.config.TEST) return;
    this.gm.node.active = true;
    this.gm.onClick(() => {
      this.taps = (this.taps + 1) % TAPS_TO_DEVELOPERS;
      if (this.taps === 0) vell.gui.open(UIID.UITest);
    });
  }

  override OnOpenBuyGold(): void {
    this.openShop('UIGold');
  }
}
