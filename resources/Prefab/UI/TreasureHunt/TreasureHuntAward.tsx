import { kit } from '#blocks/kit';
import { Sprite } from '#engine/visuals/Sprite';
import { TreasureHuntAward } from '#features/tomb/screens/TreasureHuntAward';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Turning } from '#frame/widgets/Turning';

export default () => (
  <node with={TreasureHuntAward}>
    <ButtonExt link="getBtn" size={[108, 108]}>
      <Sprite
        link="vortexEffect"
        picture={`${kit}rays`}
        glow
        size={[200, 200]}
        tint={0xb48aff}
        with={[Turning, { speed: 90 }]}
      />
      <Sprite link="bombEffect" picture={`${kit}glow`} glow size={[150, 150]} tint={0xff7a3a} />
      <Sprite link="icon" />
    </ButtonExt>
  </node>
);
