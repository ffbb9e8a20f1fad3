import { UITreasureHunting } from '../../../../src/modes/screens/UITreasureHunting';
import { VideoOffer } from '../../../blocks/Offers';

export default () => (
  <VideoOffer with={UITreasureHunting} title="UITreasureHunting_1" icon="Texture/PropIcon/icon_prop_dj_6" />
);
