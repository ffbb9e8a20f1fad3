import { Box } from '#battle/drops/Box';
import { PriorityControl } from '#battle/PriorityControl';
import { Puppet } from '#engine/skeleton/Puppet';

/** What a boss leaves. */
export default () => (
  <node link="priorityControl" with={[Box, PriorityControl]}>
    <Puppet link="epicIdle" skeleton="spine/Effect/box" />
    <Puppet link="epicOpen" skeleton="spine/Effect/box" />
  </node>
);
