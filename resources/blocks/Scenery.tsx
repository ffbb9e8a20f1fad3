import type { NodeProps } from '#engine/jsx-runtime';
import { Drift } from '#engine/visuals/Drift';
import { Sprite } from '#engine/visuals/Sprite';
import { airs } from './airs';

interface SceneryProps extends NodeProps {
  /** Below `Texture/BG/`. */
  picture: string;
  /** Where it stands; strips repeat themselves. */
  at?: readonly number[];
}

/** A part of a landscape, and what moves by itself before it. */
export const Scenery = ({ picture, at = [0], ...props }: SceneryProps) => (
  <>
    {at.map(x => (
      <Sprite {...props} x={x} picture={`Texture/BG/${picture}`} />
    ))}
    {at.map(x => airs[picture]?.map(stir => <Drift {...props} x={x} {...stir} />))}
  </>
);
