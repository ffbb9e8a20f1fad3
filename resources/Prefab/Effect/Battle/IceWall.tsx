import { Bar } from '#blocks/Bars';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { IceWallHpItem } from '#skills/spells/IceWallHpItem';
import { IceWallItem } from '#skills/spells/IceWallItem';

/** A wall of ice, with the bar that says how much of it is left. */
export default () => (
  <node
    link="collider"
    with={[IceWallItem, [BoxSensor, { group: 'HERO', width: 140, height: 200, offset: { x: 0, y: 100 } }]]}
  >
    <Puppet link="anim" skeleton="spine/Effect/Battle/IceWall" />
    <node link="hpItem" y={236} with={IceWallHpItem}>
      <Bar link="progress" look="teal" width={104} height={12} />
    </node>
  </node>
);
