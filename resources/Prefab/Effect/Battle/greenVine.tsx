import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { GreenVineItem } from '#skills/spells/GreenVineItem';

/** A thicket that holds demons. */
export default () => (
  <node link="collider" with={[GreenVineItem, [BoxSensor, { width: 250, height: 140, offset: { x: 0, y: 70 } }]]}>
    <Puppet link="anim" skeleton="spine/Effect/Battle/greenVine" />
  </node>
);
