import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Storm } from '#frame/widgets/Storm';

interface ThunderstormProps extends NodeProps {
  /** Where bolts end, and how large they are. */
  bolts: readonly (readonly [x: number, y: number, scale: number])[];
  /** Seconds between their beginnings. */
  between?: number;
}

/** Lightning in the sky behind a screen. */
export const Thunderstorm = ({ bolts, between = 0.5, ...props }: ThunderstormProps) => (
  <node {...props} with={[Storm, { between }]}>
    {bolts.map(([x, y, scale]) => (
      <Puppet link="bolts" skeleton="spine/Effect/farLightning" x={x} y={y} scale={scale} />
    ))}
  </node>
);
