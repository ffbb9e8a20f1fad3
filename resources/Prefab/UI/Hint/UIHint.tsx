/*
 * Shows a notice with a confirm button over a shaded night village, and holds a film with its skip
 * button ready but inactive.
 */
import { Screen, Shade, Vista } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { CornerLeaves, NightVillage } from '#blocks/NightVillage';
import { StartFilm } from '#blocks/StartFilm';
import { Sprite } from '#engine/visuals/Sprite';
import { LanguageSprite } from '#frame/language/LanguageSprite';
import { UIHint } from '#startup/UIHint';

/**
 * The film and skip follow the popup so that they lie over it once active. Skip is a child of the
 * screen rather than of the popup, which lets it keep to the lower right corner.
 */
export default () => (
  <Screen with={UIHint}>
    <Vista>
      <NightVillage />
      <CornerLeaves />
    </Vista>
    <Shade opacity={150} />
    <node link="popup">
      <Sprite y={40} with={[LanguageSprite, { dataID: 'Hint/wxts_bg_2' }]} />
      <PushButton link="confirm" look="red" k="UIHint_1" size={[280, 104]} y={-350} />
    </node>
    <StartFilm link="videoPlayer" active={false} />
    <PushButton
      link="skip"
      active={false}
      look="violet"
      k="UIHint_2"
      size={[230, 78]}
      edges={{ right: 24, bottom: 40 }}
    />
  </Screen>
);
