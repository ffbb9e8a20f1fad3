import { Dropitem } from '#battle/drops/Dropitem';
import { PriorityControl } from '#battle/PriorityControl';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { Streak } from '#engine/visuals/Streak';

/** Something on the ground for the hero to take, in front of the box or the demon that it came out of. */
export default () => (
  <node with={[Dropitem, [PriorityControl, { offsetY: -50 }]]}>
    <Sprite link="shadow" picture="Texture/Game/Battle/shadow" y={-6} size={[60, 18]} />
    <node link="streak" y={28} with={[Streak, { width: 14, color: '#ffb84a', seconds: 0.25 }]} />
    <Puppet link="effect" skeleton="spine/Effect/dropGlow" y={28} />
    <Sprite link="icon" y={28} size={[64, 64]} />
  </node>
);
