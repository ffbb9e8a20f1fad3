import { UIGold } from '../../../../src/hub/screens/UIGold';
import { VideoOffer } from '../../../blocks/Offers';

export default () => <VideoOffer with={UIGold} title="UIGold_1" icon="Texture/PropIcon/icon_prop_dj_4" />;
