/*
 * Shows the loading screen: a hero in the night village above a progress bar with seven lanterns,
 * and a start button kept inactive in nearly the same place. UILoad sits on the screen and finds
 * the changing parts by their links. The scene's pieces are children of NightVillage, while the
 * title and version line hang on the edges of the screen itself.
 */
import { Screen } from '#blocks/Boards';
import { CornerLeaves, NightVillage } from '#blocks/NightVillage';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { LanguageSprite } from '#frame/language/LanguageSprite';
import { UILoad } from '#frame/screens/UILoad';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/**
 * Folder for the plain pictures only; the title goes through LanguageSprite, which gets a dataID
 * instead of a path.
 */
const art = 'Texture/Load/';
/**
 * The 3 subtracted below is the middle index, so the lanterns run from -225 to 225 in steps of 75.
 * Another number of lanterns needs another middle.
 */
const lanterns = [0, 1, 2, 3, 4, 5, 6];

/**
 * Each lit lantern has the place and scale of an unlit one and starts inactive, so lighting it
 * covers the dim picture without moving anything. The gold bar is 520 wide in a trough of 536,
 * which leaves a rim of 8 at both ends.
 */
export default () => (
  <Screen with={UILoad}>
    <NightVillage>
      <Sprite picture={`${art}shade`} size={[250, 46]} x={-70} y={-376} />
      <Puppet skeleton="spine/Load/hero" idle="idle" x={-70} y={-376} scale={[-1.3, 1.3]} />
      <node link="slider" y={-448}>
        {lanterns.map(i => (
          <Sprite picture={`${art}lantern_out`} x={(i - 3) * 75} y={40} scale={0.55} opacity={130} />
        ))}
        {lanterns.map(i => (
          <node link="lightGroup" active={false} x={(i - 3) * 75} y={40}>
            <Sprite picture={`${art}lantern`} scale={0.55} />
          </node>
        ))}
        <Sprite picture={`${art}trough`} size={[536, 42]} />
        <Sprite link="scheduleBar" picture={`${art}bar_gold`} size={[520, 30]} />
        <Words link="progressText" fontSize={28} y={-38} />
      </node>
      <ButtonExt link="beginStart" active={false} size={[320, 110]} y={-470}>
        <Sprite picture={`${art}button_red`} size={[320, 110]} />
      </ButtonExt>
      <Words rich k="UILoad_1" look="dim" fontSize={18} y={-586} lineHeight={1.3} />
    </NightVillage>
    <Layout height={24} edges={{ right: 22, bottom: 8 }}>
      <Words k="UILoad_2" look="dim" fontSize={18} />
      <Words link="versions" look="dim" fontSize={18} />
    </Layout>
    <CornerLeaves />
    <Sprite with={[LanguageSprite, { dataID: 'Load/title' }]} edges={{ top: 70, centerX: 0 }} />
  </Screen>
);
