import type { Point } from '../../engine/Node';
import { PhysicalPowerDataManager } from '../../features/PhysicalPowerDataManager';
import { Const } from '../../frame/types/Const';
import { BuyIconType, FlotageParam } from '../../frame/types/FlotageParam';
import { GameItemData } from '../../frame/types/GameItemData';
import { GameItemType } from '../../frame/types/GameItemType';
import { RedPointType } from '../../frame/types/RedPointType';
import { vell } from '../../frame/vell';
import { ButtonExt } from '../../frame/widgets/ButtonExt';
import { GameItemManager } from '../GameItemManager';
import { tell } from '../notices';
import { RedPointManager } from '../RedPointManager';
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
    return left === 0 ? vell.language.getLangByID('UIMainPanel_n_3') : this.countdown(left);
  }

  protected isReady(): boolean {
    const isReady = this.stamina.timeToFreeStamina() === 0;
    if (isReady && !this.effect.active) {
      RedPointManager.instance.updateRedPointEvent(RedPointType.Adventure, RedPointType.FreeAward);
    }
    return isReady;
  }

  private take(): void {
    const { stamina } = this;
    if (stamina.timeToFreeStamina() > 0) {
      tell('UIMainPanel_t_1');
      return;
    }
    const gift = GameItemData.of(GameItemType.PhysicalPower, 0, stamina.freePhysicalPowerPoint);
    GameItemManager.instance.AddGameItem(gift, true, undefined, this.flight());
    stamina.SetFreePhysicalPowerTime();
    this.refresh();
  }

  private flight(): FlotageParam | null {
    if (!this.counter) return null;
    const name = `${Const.Prefab_UI_FlyToItem}buyIconFlyItem`;
    return Object.assign(new FlotageParam(), { pos: this.counter(), name, gameItem: BuyIconType.PhysicalPower });
  }

  private get stamina(): PhysicalPowerDataManager {
    return PhysicalPowerDataManager.getInstance();
  }
}
