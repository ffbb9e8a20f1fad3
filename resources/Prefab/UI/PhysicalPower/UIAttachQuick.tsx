import { UIAttachQuick } from '../../../../src/hero/screens/UIAttachQuick';
import { BuyForPoints, VideoOffer } from '../../../blocks/Offers';

export default () => (
  <VideoOffer with={UIAttachQuick} title="UIAttachQuick_1" icon="Texture/PropIcon/icon_prop_dj_10">
    <BuyForPoints />
  </VideoOffer>
);
