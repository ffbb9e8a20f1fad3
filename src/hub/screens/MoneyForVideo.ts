import { Component } from '../../engine/Component';
import type { Point } from '../../engine/Node';
import { Label } from '../../engine/visuals/Label';
import { SDKManager } from '../../frame/platform/SDKManager';
import type { VideoType } from '../../frame/platform/VideoType';
import type { UIID } from '../../frame/screens/UIID';
import { Const } from '../../frame/types/Const';
import { type BuyIconType, FlotageParam } from '../../frame/types/FlotageParam';
import { GameItemData } from '../../frame/types/GameItemData';
import type { GameItemType } from '../../frame/types/GameItemType';
import { vell } from '../../frame/vell';
import { ButtonExt } from '../../frame/widgets/ButtonExt';
import { prop_dj_info } from '../../tables/prop_dj_info';
import { GameItemManager } from '../GameItemManager';
import { leftToday } from '../leftToday';
import { tell } from '../notices';

/** What a popup gives, and who counts how often it has done so today. */
export interface Offer {
  screen: UIID;
  /** Its row in `prop_dj`: how much, and how many times a day. */
  row: number;
  money: GameItemType;
  icon: BuyIconType;
  video: VideoType;
  taken(): number;
  take(): void;
}

/** A popup that gives some money for a video. From there it flies to the counter by which the player came. */
export abstract class MoneyForVideo extends Component.links({
  close: ButtonExt,
  adCount: Label,
  adResidueCount: Label,
  ad: ButtonExt,
}) {
  protected abstract readonly offer: Offer;
  private flotageParam: FlotageParam | null = null;

  /** Where the counter is. */
  RefreshFlotageParam(pos: Point): void {
    const name = `${Const.Prefab_UI_FlyToItem}buyIconFlyItem`;
    this.flotageParam = Object.assign(new FlotageParam(), { pos, name, gameItem: this.offer.icon });
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
    this.ad.onClick(() => this.OnAdGetPhysicalPower());
  }

  override onEnable(): void {
    this.UpdateUI();
  }

  UpdateUI(): void {
    this.adCount.text = `×${this.row.Type_n}`;
    this.adResidueCount.text = leftToday(this.GetResidueAdCount());
  }

  GetResidueAdCount(): number {
    return this.row.time - this.offer.taken();
  }

  OnAdGetPhysicalPower(): void {
    if (this.GetResidueAdCount() <= 0) {
      tell('UIDiamond_n_1');
      return;
    }
    const { offer, row, flotageParam } = this;
    SDKManager.showVideo(offer.video, () => {
      const gift = GameItemData.of(offer.money, 0, row.Type_n);
      GameItemManager.instance.AddGameItem(gift, true, undefined, flotageParam);
      offer.take();
      this.Hide();
    });
  }

  Hide(): void {
    this.flotageParam = null;
    vell.gui.remove(this.offer.screen);
  }

  private get row(): prop_dj_info {
    return prop_dj_info.get(this.offer.row)!;
  }
}
