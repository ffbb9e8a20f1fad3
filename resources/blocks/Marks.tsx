import type { NodeProps } from '#engine/jsx-runtime';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import type { RedPointType } from '#frame/types/RedPointType';
import { Finger } from '#frame/widgets/Finger';
import { Flotage } from '#frame/widgets/Flotage';
import { HintFinger } from '#frame/widgets/HintFinger';
import { RedPointItem } from '#hub/badges/RedPointItem';
import { everywhere } from './everywhere';
import { kit } from './kit';

/** The red dot that says: something waits here. */
export const Badge = ({ type, ...props }: NodeProps & { type: RedPointType }) => (
  <node {...props} with={[[RedPointItem, { type }], Flotage]}>
    <Sprite link="redPoint" picture={`${kit}red_point`} />
  </node>
);

/** The hand that shows where to tap, found under "hint"; it covers the whole screen and belongs on top of it. */
export const Hint = () => (
  <HintFinger link="hint" edges={everywhere}>
    <TouchArea link="click" edges={everywhere} through active={false} />
    <node link="finger" with={Finger} active={false}>
      <Sprite picture={`${kit}finger`} x={32} y={-52} angle={30} />
    </node>
  </HintFinger>
);
