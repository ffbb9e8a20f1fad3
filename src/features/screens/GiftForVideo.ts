import type { Point } from '../../engine/Node';
import { Label } from '../../engine/visuals/Label';
import { GameComponent } from '../../frame/GameComponent';
import type { UIID } from '../../frame/screens/UIID';
import { Const } from '../../frame/types/Const';
import { type BuyIconType, FlotageParam } from '../../frame/types/FlotageParam';
import { vell } from '../../frame/vell';
import { ButtonExt } from '../../frame/widgets/ButtonExt';
import { phrase } from '../../hub/phrase';

/** What a day still holds of something: "Remaining Today 3 times". */
export const leftToday = (times: number): string =>
  phrase(vell.language.getLangByID('UIAttachQuick_n_1'), times, vell.language.getLangByID('UIAttachQuick_n_2'));

/** What flies from the popup of rewards to the counter by which the player came. */
export const flightTo = (pos: Point, gameItem: BuyIconType): FlotageParam =>
  Object.assign(new FlotageParam(), { pos, gameItem, name: `${Const.Prefab_UI_FlyToItem}buyIconFlyItem` });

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
  protected abstract readonly timesLeft: number;

  /** Shows the video; `done` runs when the gift has been given. */
  protected abstract watch(done: () => void): void;

  override onEnable(): void {
    this.adCount.text = `×${this.amount}`;
    this.adResidueCount.text = leftToday(this.timesLeft);
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
    this.ad.onClick(() => this.watch(() => this.Hide()));
  }

  Hide(): void {
    vell.gui.remove(this.screen);
  }
}
