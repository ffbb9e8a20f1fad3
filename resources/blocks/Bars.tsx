import { ProgressBar } from '#engine/controls/ProgressBar';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { kit } from './kit';
import { Words } from './Words';

interface BarProps extends NodeProps {
  /** Hero green, demons red, bosses violet, energy teal, experience gold. */
  look?: 'green' | 'red' | 'violet' | 'teal' | 'gold';
  /** Name under which the number on the bar is found. */
  caption?: string;
}

/** A bar in a brass trough; its `ProgressBar` is found under the bar's link. */
export function Bar({ look = 'gold', caption, width = 240, height = 24, children, ...props }: BarProps) {
  return (
    <ProgressBar {...props} size={[width, height]}>
      <Sprite picture={`${kit}trough`} size={[width + 12, height + 12]} />
      <Sprite link="bar" anchor={[0, 0.5]} x={-width / 2} picture={`${kit}bar_${look}`} size={[width, height]} />
      {caption && <Words link={caption} fontSize={height * 0.82} room={width - 12} />}
      {children}
    </ProgressBar>
  );
}
