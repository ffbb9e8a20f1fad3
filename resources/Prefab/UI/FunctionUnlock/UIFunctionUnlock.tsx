import { Puppet } from '../../../../src/engine/skeleton/Puppet';
import { Sprite } from '../../../../src/engine/visuals/Sprite';
import { ButtonExt } from '../../../../src/frame/widgets/ButtonExt';
import { Turning } from '../../../../src/frame/widgets/Turning';
import { UIFunctionUnlock } from '../../../../src/hub/screens/UIFunctionUnlock';
import { Plaque, Screen, Shade } from '../../../blocks/Boards';
import { Words } from '../../../blocks/Words';

const kit = 'Texture/Common/kit/';

export default () => (
  <Screen with={UIFunctionUnlock}>
    <Shade />
    <ButtonExt link="bg" isBool={false} edges={{ left: 0, right: 0, top: 0, bottom: 0 }} />
    <node y={60}>
      <Sprite picture={`${kit}rays`} size={[900, 900]} tint={0x9ff0d2} with={Turning} />
      <Sprite picture={`${kit}glow`} glow size={[560, 560]} tint={0x4fcfa0} />
      <Puppet link="anim" skeleton="spine/Effect/fanfare" scale={0.7} />
      <node link="iconFather">
        <Sprite link="icon" size={[190, 190]} />
        <Plaque caption="propName" width={460} y={-176} />
      </node>
    </node>
    <Words k="UISetting_12" look="dim" fontSize={26} y={-250} />
  </Screen>
);
