import { ShoppingMallDataManager } from '../../features/ShoppingMallDataManager';
import { VideoType } from '../../frame/platform/VideoType';
import { UIID } from '../../frame/screens/UIID';
import { BuyIconType } from '../../frame/types/FlotageParam';
import { GameItemType } from '../../frame/types/GameItemType';
import { MoneyForVideo } from './MoneyForVideo';

const shop = () => ShoppingMallDataManager.getInstance();

export class UIGold extends MoneyForVideo {
  protected readonly offer = {
    screen: UIID.UIGold,
    row: 9,
    money: GameItemType.Gold,
    icon: BuyIconType.Gold,
    video: VideoType.gold_get,
    taken: () => shop().Data.lookAdGoldCount,
    take: () => shop().AddLookAdGoldCount(),
  };
}
