import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';

const art = 'Texture/Load/';

/** The village at night, large enough for every window; figures stand 376 below its middle. */
export const NightVillage = ({ children }: NodeProps) => (
  <node size={[1000, 1334]} edges={{ bottom: 0, centerX: 0 }}>
    <Sprite picture={`${art}village`} size={[1000, 1334]} />
    {children}
  </node>
);

/** Dark leaves that hang into the upper corners. */
export const CornerLeaves = () => (
  <>
    <Sprite picture={`${art}leaves`} edges={{ left: -10, top: -10 }} />
    <Sprite picture={`${art}leaves`} edges={{ right: -10, top: -10 }} scale={[-1, 1]} />
  </>
);
