import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemManager } from '#items/GameItemManager';
import { sign_info } from '#tables/sign_info';
import { SignDataManager } from './SignDataManager';

/** Taking the rewards of the check-in: one of each day for coming, and another one on top of it. */

enum Reward {
  Daily = 1,
  Extra = 2,
}

/** What the extra reward takes. */
export enum Price {
  Video = 1,
  Nothing = 2,
}

const rowOf = (day: number, kind: Reward) =>
  sign_info.getAll().find(({ Day, SignType }) => Day === day && SignType === kind)!;
export const dailyReward = (day: number) => rowOf(day, Reward.Daily);
export const extraReward = (day: number) => rowOf(day, Reward.Extra);

export function checkIn(day: number): boolean {
  const sign = SignDataManager.getInstance();
  const next = sign.Data.signDay + 1;
  if (!sign.IsGet()) return refuse('SignParticularItem_n_3');
  if (day > next) return refuse('SignParticularItem_n_4');
  if (day < next) return refuse('SignParticularItem_n_5');
  GameItemManager.instance.AddGameItems(sign.GetSignAward(dailyReward(day)), true);
  sign.AddSignDay();
  return true;
}

/** On any day after the player has checked in for it; most take a video. */
export function takeExtra(day: number, done: () => void): boolean {
  const sign = SignDataManager.getInstance();
  const row = extraReward(day);
  if (sign.IsGetAdAward(row.ID)) return refuse('SignParticularItem_n_6');
  if (sign.Data.signDay < day) return refuse('SignParticularItem_n_7');
  const take = () => {
    GameItemManager.instance.AddGameItems(sign.GetSignAward(row), true);
    sign.AddGetAdAwardId(row.ID);
    done();
  };
  if (row.AD === Price.Video) SDKManager.showVideo(VideoType.sign, take);
  else if (row.AD === Price.Nothing) take();
  return true;
}
