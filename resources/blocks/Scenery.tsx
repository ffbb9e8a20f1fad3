import type { NodeProps } from '#engine/jsx-runtime';
import { Drift } from '#engine/visuals/Drift';
import { Sprite } from '#engine/visuals/Sprite';
import { airs, type Stir } from './airs';

interface SceneryProps extends NodeProps {
  folder?: string;
  picture: string;
  /** Where it stands; strips repeat themselves. */
  at?: readonly number[];
  /** What moves before it besides its own. */
  weather?: readonly Stir[];
}

/** A part of a landscape, and what moves by itself before it. */
export const Scenery = ({ folder = 'Texture/BG/', picture, at = [0], weather = [], ...props }: SceneryProps) => (
  <>
    {at.map(x => (
      <Sprite {...props} x={x} picture={folder + picture} />
    ))}
    {at.map(x => [...(airs[picture] ?? []), ...weather].map(stir => <Drift {...props} x={x} {...stir} />))}
  </>
);
