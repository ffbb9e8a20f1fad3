/*
 * Shows a plain video offer with UIGold attached to it.
 */
import { VideoOffer } from '#blocks/Offers';
import { UIGold } from '#items/wallet/UIGold';

export default () => <VideoOffer with={UIGold} title="UIGold_1" icon="Texture/PropIcon/icon_prop_dj_4" />;
