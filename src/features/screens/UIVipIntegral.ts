import { UIID } from '../../frame/screens/UIID';
import { GiftForVideo } from '../../hub/screens/GiftForVideo';
import { purchasesLeft } from '../offers';
import { pointsForVideo, pointsOffer } from '../vip';

export class UIVipIntegral extends GiftForVideo {
  protected readonly screen = UIID.UIVipIntegral;
  protected readonly watch = pointsForVideo;

  protected get amount(): number {
    return pointsOffer().Type_n;
  }

  protected get timesLeft(): number {
    return purchasesLeft(pointsOffer());
  }
}
