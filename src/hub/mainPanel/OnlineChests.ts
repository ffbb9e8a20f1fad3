import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { text } from '#frame/language/text';
import { GameEvent } from '#frame/types/GameEvent';
import { TimeUtil } from '#frame/util/TimeUtil';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { WaitingGift } from './WaitingGift';

/** The entry of the online chests: the next one is on its way until there is no room for more. */
export class OnlineChests extends WaitingGift {
  override onLoad(): void {
    super.onLoad();
    this.on(GameEvent.Event_BoxChange, () => this.refresh());
  }

  protected words(): string {
    const left = SweepBoxDataManager.getInstance().timeToChest();
    return left === null ? text('UIMainPanel_n_5') : TimeUtil.countdown(left);
  }

  protected isReady(): boolean {
    return isUnlocked(FunctionType.OnlineBox) && SweepBoxDataManager.getInstance().hasBox();
  }
}
