/*
 * Offers a video for the pictured item, with buying for points as a second way.
 */
import { BuyForPoints, VideoOffer } from '#blocks/Offers';
import { UIAttachQuick } from '#gear/screens/UIAttachQuick';

export default () => (
  <VideoOffer with={UIAttachQuick} title="UIAttachQuick_1" plaque={470} icon="Texture/PropIcon/icon_prop_dj_10">
    <BuyForPoints />
  </VideoOffer>
);
