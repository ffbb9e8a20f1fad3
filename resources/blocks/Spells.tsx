import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { PropItem } from '#spells/screens/PropItem';
import { ItemSlot } from './Items';
import { kit } from './kit';

/** A spell in its frame, with the marks of what is worn, locked or waiting. */
export const SpellSlot = ({ side = 104, children, ...props }: Omit<NodeProps, 'name'> & { side?: number }) => (
  <ItemSlot {...props} side={side} with={PropItem}>
    <Sprite link="lock" picture={`${kit}shade`} size={[side * 0.95, side * 0.95]} />
    <Sprite link="lock2" picture={`${kit}lock`} size={[side * 0.36, side * 0.44]} y={side * 0.06} />
    <node link="putOn">
      <Sprite picture={`${kit}chosen`} size={[side * 1.22, side * 1.22]} />
      <Sprite picture={`${kit}check`} size={[side * 0.42, side * 0.37]} x={-side * 0.4} y={side * 0.4} />
    </node>
    {children}
    <Sprite link="red" picture={`${kit}red_point`} x={side * 0.44} y={side * 0.44} />
  </ItemSlot>
);
