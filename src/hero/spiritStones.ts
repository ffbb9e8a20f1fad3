/*
 * Gives out spirit stones for VIP points or for a watched video, within a limit for each way. Both
 * ways first ask stonePurchasesLeft, then take their price, and only then grant the stones and
 * raise the count that the limit is measured by.
 */
import { ShoppingMallDataManager } from '#features/ShoppingMallDataManager';
import { SDKManager } from '#frame/platform/SDKManager';
import { VideoType } from '#frame/platform/VideoType';
import type { FlotageParam } from '#frame/types/FlotageParam';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { GameItemManager } from '#hub/GameItemManager';
import { refuse } from '#hub/notices';
import { PlayerDataManager } from '#hub/PlayerDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { SPIRIT_STONE } from './spirits';

/** The little shop for spirit stones: one for VIP points, two for a video. `flight` shows the way to their counter. */

const FOR_VIDEO = 2;

/**
 * The table must have a row for the stone; price and purchase limit both come from it.
 */
export const stonePrice = () => prop_dj_info.get(SPIRIT_STONE)!.VIP;

/** Players with enough VIP points are counted by their purchases, the others by their videos. */
export function stonePurchasesLeft(): number {
  const shop = ShoppingMallDataManager.getInstance();
  // The count can change its kind as points are spent, once they no longer cover the price.
  return PlayerDataManager.getInstance().hasSufficientVIPIntegral(stonePrice())
    ? prop_dj_info.get(SPIRIT_STONE)!.time - shop.GetBuyCount(SPIRIT_STONE)
    : shop.maxAttachQuickAdCount - shop.Data.attachQuickAdCount;
}

export function stonesForVideo(flight: FlotageParam | null, done: () => void): boolean {
  if (stonePurchasesLeft() <= 0) return refuse('UIAttachQuick_n_3');
  // Stones, count and done all wait for the video's callback.
  SDKManager.showVideo(VideoType.attach_quick_stone, () => {
    grant(FOR_VIDEO, flight);
    ShoppingMallDataManager.getInstance().AddAttachQuickAdCount();
    done();
  });
  // Tells that the video was asked for, not that the stones have been given.
  return true;
}

export function buyStone(flight: FlotageParam | null): boolean {
  if (stonePurchasesLeft() <= 0) return refuse('UIAttachQuick_n_4');
  // Comes after the check of the limit, so that no points are spent on a purchase that is then
  // refused.
  if (!PlayerDataManager.getInstance().useVIPIntegral(stonePrice())) return refuse('UIAttachQuick_n_5');
  grant(1, flight);
  ShoppingMallDataManager.getInstance().AddBuyCount(SPIRIT_STONE);
  return true;
}

function grant(count: number, flight: FlotageParam | null): void {
  const stones = GameItemData.of(GameItemType.Prop, SPIRIT_STONE, count);
  GameItemManager.instance.AddGameItem(stones, true, undefined, flight);
}
