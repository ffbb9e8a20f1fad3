import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { Merchant } from '#hub/screens/Merchant';
import { kit } from './kit';
import { Words } from './Words';

const HEIGHT = 130;
/** From its left edge to the tip of its tail. */
const TAIL = 40;

/** What somebody says, in a bubble whose tail ends at the origin. */
export const Speech = ({ width = 300, ...props }: NodeProps) => (
  <node {...props} with={Merchant}>
    <node link="dialogueBg" size={[width, HEIGHT]} anchor={[TAIL / width, 0]}>
      <Sprite
        picture={`${kit}bubble`}
        size={[width, HEIGHT]}
        anchor={[TAIL / width, 0]}
        scale={0.2}
        with={[Glide, { scale: 1, seconds: 0.25, easing: 'backOut' }]}
      />
      <Words
        link="dialogueText"
        look="story"
        fontSize={25}
        lineHeight={1.1}
        x={width / 2 - TAIL}
        y={78}
        room={width - 40}
        wrap
      />
    </node>
  </node>
);
