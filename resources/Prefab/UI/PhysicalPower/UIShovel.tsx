/*
 * Shows a plain video offer with UIShovel attached to it.
 */
import { VideoOffer } from '#blocks/Offers';
import { UIShovel } from '#features/tomb/screens/UIShovel';

export default () => <VideoOffer with={UIShovel} title="UIShovel_1" icon="Texture/PropIcon/icon_prop_dj_8" />;
