import { UIShovel } from '../../../../src/features/screens/UIShovel';
import { VideoOffer } from '../../../blocks/Offers';

export default () => <VideoOffer with={UIShovel} title="UIShovel_1" icon="Texture/PropIcon/icon_prop_dj_8" />;
