/*
 * Shows a plain video offer with UITreasureHunting attached to it.
 */
import { VideoOffer } from '#blocks/Offers';
import { UITreasureHunting } from '#modes/abyss/screens/UITreasureHunting';

export default () => (
  <VideoOffer with={UITreasureHunting} title="UITreasureHunting_1" icon="Texture/PropIcon/icon_prop_dj_6" />
);
