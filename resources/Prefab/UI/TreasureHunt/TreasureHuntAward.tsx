import { Sprite } from '../../../../src/engine/visuals/Sprite';
import { TreasureHuntAward } from '../../../../src/features/screens/TreasureHuntAward';
import { ButtonExt } from '../../../../src/frame/widgets/ButtonExt';
import { Turning } from '../../../../src/frame/widgets/Turning';
import { kit } from '../../../blocks/kit';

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
