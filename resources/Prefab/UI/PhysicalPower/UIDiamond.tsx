/*
 * Shows a video offer for the pictured item and adds a Hint inside.
 */
import { Hint } from '#blocks/Marks';
import { VideoOffer } from '#blocks/Offers';
import { UIDiamond } from '#items/wallet/UIDiamond';

export default () => (
  <VideoOffer with={UIDiamond} title="UIDiamond_1" icon="Texture/PropIcon/icon_prop_dj_3">
    <Hint />
  </VideoOffer>
);
