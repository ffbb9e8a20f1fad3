/*
 * Offers the pictured item for points, on a plain Offer without video.
 */
import { BuyForPoints, Offer } from '#blocks/Offers';
import { UILawDebris } from '#hero/screens/UILawDebris';

export default () => (
  <Offer with={UILawDebris} title="UILawDebris_1" icon="Texture/PropIcon/icon_prop_dj_13">
    <BuyForPoints />
  </Offer>
);
