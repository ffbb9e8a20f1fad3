/*
 * Offers a purchase with two buttons, one for each currency.
 */
import { PushButton } from '#blocks/Buttons';
import { Offer } from '#blocks/Offers';
import { UIBuyProp } from '#features/shop/screens/UIBuyProp';

/**
 * Both buttons take this one place, so they cover each other unless just one is shown.
 */
const place = { y: -176, size: [270, 96] } as const;

export default () => (
  <Offer with={UIBuyProp} title="UIBuyProp_1">
    <PushButton link="vip" caption="vipMoney" icon="Texture/PropIcon/gbsd_icon_1" {...place} />
    <PushButton link="fairy" caption="fairyMoney" icon="Texture/Common/icon/ty_icon_6" {...place} />
  </Offer>
);
