import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { UIID } from '#frame/screens/UIID';
import { GameItemType } from '#frame/types/GameItemType';
import { BuyIconType } from '#items/flights/FlotageParam';
import { MoneyForVideo } from './MoneyForVideo';

const shop = () => ShoppingMallDataManager.getInstance();

export class UIGold extends MoneyForVideo {
  protected readonly screen = UIID.UIGold;
  protected override readonly icon = BuyIconType.Gold;
  protected readonly offer = {
    row: 9,
    money: GameItemType.Gold,
    video: VideoType.gold_get,
    taken: () => shop().Data.lookAdGoldCount,
    take: () => shop().AddLookAdGoldCount(),
  };
}
