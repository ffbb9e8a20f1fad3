import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { UIID } from '#frame/screens/UIID';
import { GameItemType } from '#frame/types/GameItemType';
import { HintFinger } from '#frame/widgets/HintFinger';
import { BuyIconType } from '#items/flights/FlotageParam';
import { MoneyForVideo } from './MoneyForVideo';

/** The same offer as in the daily shop; both count together. */
const ROW = 8;

const shop = () => ShoppingMallDataManager.getInstance();

export class UIDiamond extends MoneyForVideo.links({ hint: HintFinger }) {
  protected readonly screen = UIID.UIDiamond;
  protected override readonly icon = BuyIconType.Diamond;
  protected readonly offer = {
    row: ROW,
    money: GameItemType.Diamond,
    video: VideoType.diamond_get,
    taken: () => shop().GetBuyCount(ROW),
    take: () => shop().AddBuyCount(ROW),
  };

  /** Shows a player who came for a task what to press. */
  UpdateFinger(): void {
    this.hint.pointAt(this.ad.node);
  }
}
