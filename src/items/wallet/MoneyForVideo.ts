import type { VideoType } from '#frame/loginAndVideos/VideoType';
import { GameItemData } from '#frame/types/GameItemData';
import type { GameItemType } from '#frame/types/GameItemType';
import { giveForVideo } from '#items/giveForVideo';
import { GiftForVideo } from '#items/screens/GiftForVideo';
import { prop_dj_info } from '#tables/prop_dj_info';

/** What a popup gives, and who counts how often it has done so today. */
export interface Offer {
  /** Its row in `prop_dj`: how much, and how many times a day. */
  row: number;
  money: GameItemType;
  video: VideoType;
  taken(): number;
  take(): void;
}

/** A popup that gives some money for a video. From there it flies to the counter by which the player came. */
export abstract class MoneyForVideo extends GiftForVideo {
  protected abstract readonly offer: Offer;

  protected get amount(): number {
    return this.row.Type_n;
  }

  GetResidueAdCount(): number {
    return this.row.time - this.offer.taken();
  }

  protected watch(done: () => void): void {
    const { offer, flight } = this;
    const gift = GameItemData.of(offer.money, 0, this.amount);
    const count = () => offer.take();
    const timesLeft = this.GetResidueAdCount();
    giveForVideo({ placement: offer.video, gift, flight, timesLeft, noneLeft: 'UIDiamond_n_1', count }, done);
  }

  private get row(): prop_dj_info {
    return prop_dj_info.row(this.offer.row);
  }
}
