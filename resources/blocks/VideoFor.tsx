import type { NodeProps } from '#engine/jsx-runtime';
import { PushButton } from './Buttons';
import { Words } from './Words';

/** Two more tokens or tickets for a video; `left` is the name of the words that say how many videos there are today. */
export const VideoFor = ({ left, ...props }: NodeProps & { left: string }) => (
  <PushButton look="gold" size={[216, 80]} {...props}>
    <Words text="+2" fontSize={34} outline="#8f4520" x={-4} y={4} />
    <Words link={left} fontSize={23} x={62} y={4} room={70} />
  </PushButton>
);
