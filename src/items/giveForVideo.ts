import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import type { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import type { GameItemData } from '#frame/types/GameItemData';
import type { FlotageParam } from '#items/flights/FlotageParam';
import { GameItemManager } from './GameItemManager';

/** Something that can be had for a video, so many times a day. */
interface VideoGift {
  placement: VideoType;
  gift: GameItemData;
  /** Shows the way to its counter. */
  flight: FlotageParam | null;
  timesLeft: number;
  /** The key of what the player hears when there is none left. */
  noneLeft: string;
  /** Counts that he has had it once more. */
  count: () => void;
}

/** Answers whether the video begins; `done` runs when the player has got the gift for it. */
export function giveForVideo(
  { placement, gift, flight, timesLeft, noneLeft, count }: VideoGift,
  done: () => void,
): boolean {
  if (timesLeft <= 0) return refuse(noneLeft);
  SDKManager.showVideo(placement, () => {
    // Whoever hears of the gift may show how many times are left.
    count();
    GameItemManager.instance.AddGameItem(gift, true, undefined, flight);
    done();
  });
  return true;
}
