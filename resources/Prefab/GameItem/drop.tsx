import { Dropitem } from '../../../src/battle/drops/Dropitem';
import { Puppet } from '../../../src/engine/skeleton/Puppet';
import { Sprite } from '../../../src/engine/visuals/Sprite';
import { Streak } from '../../../src/engine/visuals/Streak';

/** Something on the ground for the hero to take. */
export default () => (
  <node with={Dropitem}>
    <Sprite link="shadow" picture="Texture/Game/Battle/shadow" y={-34} size={[60, 18]} />
    <Streak link="streak" />
    <Puppet link="effect" skeleton="spine/Effect/dropGlow" />
    <Sprite link="icon" size={[64, 64]} />
  </node>
);
