import { purchasesLeft } from '#features/shop/offers';
import { pointsForVideo, pointsOffer } from '#features/vip/vip';
import { UIID } from '#frame/screens/UIID';
import { GiftForVideo } from '#items/screens/GiftForVideo';

export class UIVipIntegral extends GiftForVideo {
  protected readonly screen = UIID.UIVipIntegral;
  protected readonly watch = pointsForVideo;

  protected get amount(): number {
    return pointsOffer().Type_n;
  }

  GetResidueAdCount(): number {
    return purchasesLeft(pointsOffer());
  }
}
