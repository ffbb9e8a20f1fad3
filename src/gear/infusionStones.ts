import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { GameItemManager } from '#items/GameItemManager';
import { giveForVideo } from '#items/giveForVideo';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';

/** The little shop for infusion stones: one for VIP points, two for a video. `flight` shows the way to their counter. */

const FOR_VIDEO = 2;

export const stonePrice = () => prop_dj_info.row(PropId.InfusionStone).VIP;

/** Players with enough VIP points are counted by their purchases, the others by their videos. */
export function stonePurchasesLeft(): number {
  const shop = ShoppingMallDataManager.getInstance();
  return PlayerDataManager.getInstance().hasSufficientVIPIntegral(stonePrice())
    ? prop_dj_info.row(PropId.InfusionStone).time - shop.GetBuyCount(PropId.InfusionStone)
    : shop.maxAttachQuickAdCount - shop.Data.attachQuickAdCount;
}

export function stonesForVideo(flight: FlotageParam | null, done: () => void): boolean {
  const offer = {
    placement: VideoType.attach_quick_stone,
    gift: stones(FOR_VIDEO),
    flight,
    timesLeft: stonePurchasesLeft(),
    noneLeft: 'UIAttachQuick_n_3',
    count: () => ShoppingMallDataManager.getInstance().AddAttachQuickAdCount(),
  };
  return giveForVideo(offer, done);
}

export function buyStone(flight: FlotageParam | null): boolean {
  if (stonePurchasesLeft() <= 0) return refuse('UIAttachQuick_n_4');
  if (!PlayerDataManager.getInstance().useVIPIntegral(stonePrice())) return refuse('UIAttachQuick_n_5');
  GameItemManager.instance.AddGameItem(stones(1), true, undefined, flight);
  ShoppingMallDataManager.getInstance().AddBuyCount(PropId.InfusionStone);
  return true;
}

const stones = (count: number) => GameItemData.of(GameItemType.Prop, PropId.InfusionStone, count);
