import type { NodeProps } from '#engine/jsx-runtime';
import { Drift } from '#engine/visuals/Drift';
import { Sprite } from '#engine/visuals/Sprite';

const art = 'Texture/Load/';
const size = [1000, 1334] as const;

/** The village at night, large enough for every window; figures stand 376 below its middle. */
export const NightVillage = ({ children }: NodeProps) => (
  <node size={size} edges={{ bottom: 0, centerX: 0 }}>
    <Sprite picture={`${art}village`} size={size} />
    <Drift
      picture={`${art}lantern`}
      size={size}
      count={4}
      from={[
        [452, 775],
        [516, 788],
        [580, 787],
        [644, 773],
      ]}
      seconds={4.6}
      sway={2.5}
      turn={6}
      grow={[0.62, 0.62]}
      fade={0}
    />
    <Drift
      picture={`${art}spark`}
      tint={0xffe27a}
      size={size}
      count={14}
      from={[[0, 760, 1000, 230]]}
      way={[90, -50]}
      seconds={8}
      swings={2}
      sway={26}
      grow={[0.3, 0.5]}
      fade={0.4}
    />
    {children}
  </node>
);

/** Dark leaves that hang into the upper corners and stir. */
export const CornerLeaves = () => (
  <>
    <Leaves edges={{ left: -10, top: -10 }} />
    <Leaves edges={{ right: -10, top: -10 }} scale={[-1, 1]} />
  </>
);

const Leaves = (props: NodeProps) => (
  <Drift picture={`${art}leaves`} size={[380, 340]} from={[[190, 170]]} seconds={6} turn={1.6} fade={0} {...props} />
);
