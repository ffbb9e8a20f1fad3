import { UIVipIntegral } from '../../../../src/features/screens/UIVipIntegral';
import { VideoOffer } from '../../../blocks/Offers';

export default () => <VideoOffer with={UIVipIntegral} title="UIVipIntegral_1" icon="Texture/PropIcon/gbsd_icon_1" />;
