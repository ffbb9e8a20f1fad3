import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { GemAwardItem } from '#gems/screens/GemAwardItem';
import { ItemSlot } from './Items';
import { kit } from './kit';
import { Words } from './Words';

interface GemSlotProps extends Omit<NodeProps, 'name'> {
  side?: number;
  /** Says below the slot what the gem does. */
  tells?: boolean;
}

/** A slot for a gem. */
export const GemSlot = ({ side = 112, tells = false, children, ...props }: GemSlotProps) => (
  <ItemSlot side={side} with={GemAwardItem} {...props}>
    <Sprite link="red" picture={`${kit}red_point`} x={side * 0.4} y={side * 0.4} active={false} />
    {tells && <Words link="gemDes" fontSize={20} y={-side * 0.66} room={side * 1.45} />}
    {children}
  </ItemSlot>
);
