import type { Point } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { buyStone, stonePrice, stonePurchasesLeft, stonesForVideo } from '#gear/infusionStones';
import { BuyIconType, type FlotageParam } from '#items/flights/FlotageParam';
import { flightTo } from '#items/flightTo';
import { leftToday } from '#items/leftToday';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';

/** Sells infusion stones: one for VIP points to those who have enough of them, two for a video to the others. */
export class UIAttachQuick extends GameComponent.links({
  close: ButtonExt,
  adCount: Label,
  adResidueCount: Label,
  ad: ButtonExt,
  buy: ButtonExt,
  money: Label,
}) {
  private flight: FlotageParam | null = null;

  /** `counter`: where the stones fly to. */
  UpdateUI(counter: Point): void {
    this.flight = flightTo(counter, BuyIconType.AttachQuick);
    const left = this.GetResidueAdCount();
    const forPoints = left > 0 && PlayerDataManager.getInstance().hasSufficientVIPIntegral(stonePrice());
    this.buy.node.active = forPoints;
    this.ad.node.active = !forPoints;
    this.money.text = stonePrice();
    this.adCount.text = forPoints ? '×1' : '×2';
    this.adResidueCount.text = leftToday(left);
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
    this.ad.onClick(() => this.OnAdGetPhysicalPower());
    this.buy.onClick(() => this.OnBuyPhysicalPower());
  }

  GetResidueAdCount(): number {
    return stonePurchasesLeft();
  }

  OnAdGetPhysicalPower(): void {
    stonesForVideo(this.flight, () => this.Hide());
  }

  OnBuyPhysicalPower(): void {
    if (buyStone(this.flight)) this.Hide();
  }

  Hide(): void {
    vell.gui.remove(UIID.UIAttachQuick);
  }
}
