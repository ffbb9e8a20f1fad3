import { BattleStop } from '#battle/screens/BattleStop';
import { UIBattleHint } from '#battle/screens/UIBattleHint';
import { Screen, Shade } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { Showcase } from '#frame/widgets/Showcase';
import { Merchant } from '#hub/screens/Merchant';

/** The figure steps in from the right, its name strikes from the left. */
export default () => (
  <Screen name="UIBattleHint" with={[[BattleStop, { speed: 0.01, sound: 'boss' }], UIBattleHint]}>
    <Shade link="shade" />
    <Sprite
      picture={`${kit}headline_ink`}
      y={-40}
      scale={[0.1, 2.6]}
      with={[Glide, { scale: 2.6, seconds: 0.3, easing: 'quadOut' }]}
    />
    <node x={560} y={-140} with={[Glide, { right: -500, seconds: 0.45, after: 0.1, easing: 'backOut' }]}>
      <Showcase link="bossPos" scale={1.25} />
    </node>
    <node x={-760} y={-240} with={[Glide, { right: 660, seconds: 0.35, after: 0.35, easing: 'backOut' }]}>
      <Sprite picture={`${kit}boss_seal`} x={-190} size={[150, 150]} />
      <Words link="bossName" look="headline" fontSize={84} align="left" x={-96} room={400} />
    </node>
    <node link="speech" y={440} with={Merchant}>
      <Sprite link="dialogueBg" picture={`${kit}bubble`} size={[600, 130]}>
        <Words link="dialogueText" look="story" fontSize={32} y={14} room={540} wrap />
      </Sprite>
    </node>
  </Screen>
);
