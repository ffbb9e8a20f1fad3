import { Dropitem } from '../../../src/battle/drops/Dropitem';
import { Puppet } from '../../../src/engine/skeleton/Puppet';
import { Sprite } from '../../../src/engine/visuals/Sprite';

/** Something on the ground for the hero to take. */
export default () => (
  <node with={Dropitem}>
    <Sprite link="shadow" picture="Texture/Game/Battle/shadow" y={-34} size={[60, 18]} />
    <Sprite link="streak" picture="Texture/Game/Battle/streak" anchor={[1, 0.5]} />
    <Puppet link="effect" skeleton="spine/Effect/dropGlow" />
    <Sprite link="icon" size={[64, 64]} />
  </node>
);
