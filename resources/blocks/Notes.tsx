import { BuffDescription } from '#battle/screens/BuffDescription';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { StateNotes } from '#frame/widgets/StateNotes';
import { everywhere } from './everywhere';
import { kit } from './kit';
import { Words } from './Words';

const WIDTH = 380;

/** The box that explains states, found under "notes"; it covers the whole screen and belongs on top of it. */
export const Notes = () => (
  <StateNotes link="notes" edges={everywhere}>
    <TouchArea link="everywhere" edges={everywhere} through active={false} />
    <Sprite
      link="box"
      picture={`${kit}tooltip`}
      anchor={[0, 1]}
      width={WIDTH}
      with={[Layout, { direction: 'column', padding: [0, 20, 0, 26] }]}
      active={false}
    >
      <Words link="words" fontSize={22} room={WIDTH - 48} align="left" wrap />
    </Sprite>
  </StateNotes>
);

/** The box that explains an icon, found under "description"; it covers the whole screen and belongs on top of it. */
export const Description = ({
  width = 460,
  above = null,
  ...box
}: NodeProps & Partial<Pick<BuffDescription, 'above'>>) => (
  <node link="description" edges={everywhere} with={[BuffDescription, { above }]}>
    <TouchArea link="everywhere" edges={everywhere} through />
    <Sprite
      {...box}
      link="skillDescNode"
      picture={`${kit}tooltip`}
      width={width}
      with={[Layout, { direction: 'column', gap: 6, padding: [0, 16, 0, 22] }]}
    >
      <Words link="skillName" fontSize={27} room={width - 40} />
      <Words link="skillDesc" rich fontSize={22} room={width - 40} wrap />
    </Sprite>
  </node>
);
