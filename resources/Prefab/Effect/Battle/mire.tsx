import { BoxSensor } from '../../../../src/engine/sensors/BoxSensor';
import { Puppet } from '../../../../src/engine/skeleton/Puppet';
import { TianBengDiLieItem } from '../../../../src/skills/spells/TianBengDiLieItem';

/** Demons that step into it get slower and slower. */
export default () => (
  <node link="collider" with={[TianBengDiLieItem, [BoxSensor, { width: 300, height: 80, offset: { x: 0, y: 40 } }]]}>
    <Puppet link="anim" skeleton="spine/Effect/Battle/mire" />
  </node>
);
