import { UILawDebris } from '../../../../src/hero/screens/UILawDebris';
import { BuyForPoints, Offer } from '../../../blocks/Offers';

export default () => (
  <Offer with={UILawDebris} title="UILawDebris_1" icon="Texture/PropIcon/icon_prop_dj_13">
    <BuyForPoints />
  </Offer>
);
