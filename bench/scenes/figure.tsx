import { Puppet } from '#engine/skeleton/Puppet';
import { Plain } from '#engine/visuals/Plain';

/** An empty ground for one figure: the gallery puts it there. */
export default () => (
  <node size={[750, 1334]}>
    <Plain color="#4a4470" size={[2000, 2000]} />
    <Plain color="#120c30" opacity={110} size={[340, 4]} y={-200} />
    <Puppet name="figure" y={-200} scale={[1.5, 1.5]} />
  </node>
);
