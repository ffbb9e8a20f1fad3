/*
 * Shows a plain video offer with UIVipIntegral attached to it.
 */
import { VideoOffer } from '#blocks/Offers';
import { UIVipIntegral } from '#features/vip/screens/UIVipIntegral';

export default () => <VideoOffer with={UIVipIntegral} title="UIVipIntegral_1" icon="Texture/PropIcon/gbsd_icon_1" />;
