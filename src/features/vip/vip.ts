import { handOver, purchasesLeft } from '#features/shop/offers';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse, tell } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import type { GameItemData } from '#frame/types/GameItemData';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { listedRewards } from '#items/rewards';
import { prop_dj_info } from '#tables/prop_dj_info';
import { vip_id_info } from '#tables/vip_id_info';
import { VIPPrivilegeDataManager } from './VIPPrivilegeDataManager';
import { type VIPPrivilegeEffect, VIPPrivilegeType } from './VIPPrivilegeType';

/** What VIP offers the player. `done` runs when a video has brought him something. */

const VIP_SHOP = 3;
const POINTS = 89;

export function activateVIP(done: () => void): boolean {
  const vip = VIPPrivilegeDataManager.getInstance();
  if (vip.Data.vipIsActive) return refuse('UIVIPEnjoy_t_1');
  SDKManager.showVideo(VideoType.activate_vip_privilege, () => {
    vip.SetVIPActive();
    tell('UIVIPEnjoy_t_2');
    vell.message.dispatchEvent(GameEvent.Event_ShoppingMallChange, VIP_SHOP);
    done();
  });
  return true;
}

const { DailyDiamond, DailyLuoyangShovel, DailyAbyssTicket } = VIPPrivilegeType;
const COUNTS = [DailyDiamond, DailyLuoyangShovel, DailyAbyssTicket];

/** How much of a privilege there is, as its text says it. */
export const amountOf = ({ vipPrivilegeType, value }: VIPPrivilegeEffect) =>
  COUNTS.includes(vipPrivilegeType) ? String(value) : percent(value);

/** What can be had once with each level. */
export function levelGift(level: number): GameItemData[] {
  const { AD_Gift_lx: Giftprop, AD_Gift_l: GiftType, AD_Gift_n: GiftCount } = vip_id_info.row(level);
  return listedRewards({ Giftprop, GiftType, GiftCount });
}

/** A step towards the gift of a level: it takes a few videos, and comes with the last of them. */
export function watchForLevelGift(level: number, done: () => void): boolean {
  const vip = VIPPrivilegeDataManager.getInstance();
  if (vip.IsGetedVIPPrivilege(level)) return refuse('UIVIPPrivilege_n_4');
  if (level > vip.Data.vipLevel) return refuse('UIVIPPrivilege_n_5');
  SDKManager.showVideo(VideoType.vip_privilege_award, () => {
    vip.AddVIPADCount(level);
    const missing = vip_id_info.row(level).AD_n - vip.GetVIPADCount(level);
    if (missing > 0) {
      vell.gui.toast(phrase(text('UIVIPPrivilege_n_2'), missing, text('UIVIPPrivilege_n_3')));
    } else {
      vip.AddGetedVIPPrivilege(level);
      GameItemManager.instance.AddGameItems(levelGift(level), true);
    }
    done();
  });
  return true;
}

export function takeDailyGift(): boolean {
  const vip = VIPPrivilegeDataManager.getInstance();
  if (vip.Data.isGetEverydayAward) return refuse('UIVIPPrivilege_n_4');
  const row = vip_id_info.get(vip.Data.vipLevel);
  if (!row) return refuse('UIVIPPrivilege_n_6');
  const gift = { Giftprop: row.Day_Gift_lx, GiftType: row.Day_Gift_l, GiftCount: row.Day_Gift_n };
  GameItemManager.instance.AddGameItems(listedRewards(gift), true);
  vip.SetEverydayAward(true);
  return true;
}

/** The offer of points, which the VIP shop has, too. */
export const pointsOffer = () => prop_dj_info.row(POINTS);

export function pointsForVideo(done: () => void): boolean {
  if (purchasesLeft(pointsOffer()) <= 0) return refuse('UIDiamond_n_1');
  SDKManager.showVideo(VideoType.vip_integral_buy, () => {
    handOver(pointsOffer());
    done();
  });
  return true;
}
