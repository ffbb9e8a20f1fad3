import { Box } from '#battle/drops/Box';
import { Puppet } from '#engine/skeleton/Puppet';

/** What a boss leaves. */
export default () => (
  <node with={Box}>
    <Puppet link="epicIdle" skeleton="spine/Effect/box" />
    <Puppet link="epicOpen" skeleton="spine/Effect/box" />
  </node>
);
