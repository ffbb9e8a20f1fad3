import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { kit } from './kit';
import { Words } from './Words';

/** A box to tick, and what it means. */
export const Tick = ({ k, width = 480, ...props }: NodeProps & { k: string }) => (
  <ToggleExt {...props} size={[width, 80]}>
    <Sprite link="lit" picture={`${kit}tick_on`} x={-width / 2 + 30} />
    <Sprite link="unlit" picture={`${kit}tick_off`} x={-width / 2 + 30} />
    <Words k={k} look="dim" fontSize={24} align="left" x={-width / 2 + 66} room={width - 70} />
  </ToggleExt>
);
