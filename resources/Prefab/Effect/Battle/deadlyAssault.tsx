import { Crash } from '#battle/shots/Crash';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';

export default () => (
  <node
    link="collider"
    with={[
      [Crash, { hitEffectName: 'hitEffect_hero_sword_1' }],
      [BoxSensor, { width: 420, height: 150, offset: { x: 60, y: 0 } }],
    ]}
  >
    <Puppet link="crashEffect" skeleton="spine/Effect/Battle/deadlyAssault" />
  </node>
);
