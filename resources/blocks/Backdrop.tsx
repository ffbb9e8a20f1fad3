import type { NodeProps } from '#engine/jsx-runtime';
import { Plain } from '#engine/visuals/Plain';
import { everywhere } from './everywhere';
import { Scenery } from './Scenery';

const HEIGHT = 1334;
/** The ground of every place lies so far above its lower edge. */
export const FLOOR = 434;

interface BackdropProps extends NodeProps {
  /** Folder of its pictures under `Texture/BG/`. */
  scenery: string;
  /** Colour of the sky above them, which tall screens show. */
  zenith: string;
}

/** A place of the battles behind a screen, standing still. Children count from the middle of its ground. */
export const Backdrop = ({ scenery, zenith, children }: BackdropProps) => (
  <>
    <Plain color={zenith} edges={everywhere} />
    <node size={[1000, HEIGHT]} edges={{ bottom: 0, centerX: 0 }}>
      <Scenery picture={`${scenery}/sky`} size={[1200, HEIGHT]} />
      {['far', 'middle', 'near'].map(layer => (
        <Scenery picture={`${scenery}/${layer}`} size={[1500, HEIGHT]} />
      ))}
      <node y={FLOOR - HEIGHT / 2}>{children}</node>
    </node>
  </>
);
