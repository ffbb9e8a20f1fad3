import type { Point } from '#engine/Node';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { takeFreeStamina } from '#features/stamina/stamina';
import { text } from '#frame/language/text';
import { RedPointType } from '#frame/types/RedPointType';
import { TimeUtil } from '#frame/util/TimeUtil';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { BuyIconType } from '#items/flights/FlotageParam';
import { flightTo } from '#items/flightTo';
import { WaitingGift } from './WaitingGift';

/** Stamina for nothing, every half hour. */
export class FreeStamina extends WaitingGift {
  /** Where it flies to when it has been taken. */
  counter: (() => Point) | null = null;

  override start(): void {
    this.getComponent(ButtonExt)!.onClick(() => this.take());
  }

  protected words(): string {
    const left = this.stamina.timeToFreeStamina();
    return left === 0 ? text('UIMainPanel_n_3') : TimeUtil.countdown(left);
  }

  protected isReady(): boolean {
    const isReady = this.stamina.timeToFreeStamina() === 0;
    if (isReady && !this.effect.active) {
      RedPointManager.instance.updateRedPointEvent(RedPointType.Adventure, RedPointType.FreeAward);
    }
    return isReady;
  }

  private take(): void {
    const flight = this.counter && flightTo(this.counter(), BuyIconType.PhysicalPower);
    if (takeFreeStamina(flight)) this.refresh();
  }

  private get stamina(): PhysicalPowerDataManager {
    return PhysicalPowerDataManager.getInstance();
  }
}
