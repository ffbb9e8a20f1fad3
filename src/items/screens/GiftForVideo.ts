import type { Point } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import type { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import type { BuyIconType, FlotageParam } from '#items/flights/FlotageParam';
import { flightTo } from '#items/flightTo';
import { leftToday } from '#items/leftToday';

/** A popup that gives something for a video, so many times a day. */
export abstract class GiftForVideo extends GameComponent.links({
  close: ButtonExt,
  adCount: Label,
  adResidueCount: Label,
  ad: ButtonExt,
}) {
  protected abstract readonly screen: UIID;
  /** How much there is of it. */
  protected abstract readonly amount: number;
  /** What flies to its counter, if the player came by one. */
  protected readonly icon: BuyIconType | null = null;
  protected flight: FlotageParam | null = null;

  /** How often it can still be had today. */
  abstract GetResidueAdCount(): number;

  /** Shows the video; `done` runs when the gift has been given. */
  protected abstract watch(done: () => void): void;

  /** Where the counter is. */
  RefreshFlotageParam(counter: Point): void {
    this.flight = flightTo(counter, this.icon!);
  }

  override onEnable(): void {
    this.UpdateUI();
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
    this.ad.onClick(() => this.OnAdGetPhysicalPower());
  }

  UpdateUI(): void {
    this.adCount.text = `×${this.amount}`;
    this.adResidueCount.text = leftToday(this.GetResidueAdCount());
  }

  /** The button of the video, whatever it gives. */
  OnAdGetPhysicalPower(): void {
    this.watch(() => this.Hide());
  }

  Hide(): void {
    this.flight = null;
    vell.gui.remove(this.screen);
  }
}
