import type { NodeProps } from '#engine/jsx-runtime';
import { BgItem } from '#hub/scenery/BgItem';
import { GameBg } from '#hub/scenery/GameBg';
import { everywhere } from './everywhere';
import { Scenery } from './Scenery';

/** Width of a strip of scenery; two of them fill every window while they pass by. */
const STRIP = 1500;
const HEIGHT = 1334;

/** A layer under its name in `GameBg`. */
const Layer = ({ height = HEIGHT, ...props }: NodeProps & { picture: string }) => (
  <Scenery {...props} at={[0, STRIP]} size={[STRIP, height]} with={[BgItem, { moveDic: STRIP }]} />
);

/** Hundreds of units a second; the road moves as fast as the hero walks. */
const speeds = {
  yun_speed: 0.16,
  mountain_speed: 0.1,
  bg_speed: 0.24,
  background_speed: 0.8,
  floor_speed: 2.16,
  foreground_speed: 3.4,
};

interface LandscapeProps {
  /** Folder of its pictures under `Texture/BG/`. */
  scenery: string;
}

/** What passes by behind the hero in the hub. The sky hangs from the upper edge, the land stands on the lower one. */
export const Landscape = ({ scenery }: LandscapeProps) => (
  <node edges={everywhere} with={[GameBg, speeds]}>
    <Scenery picture={`${scenery}/sky`} size={[1200, HEIGHT]} edges={{ top: 0, centerX: 0 }} />
    <node size={[1000, HEIGHT]} edges={{ bottom: -48, centerX: 0 }}>
      <Layer link="yun" picture="clouds" y={440} height={400} />
      <Layer link="mountain" picture={`${scenery}/far`} y={40} />
      <Layer link="bg" picture={`${scenery}/far`} y={-60} scale={[-1, 1]} tint={0xc4c8f0} />
      <Layer link="background" picture={`${scenery}/middle`} />
      <Layer link="floor" picture={`${scenery}/near`} />
      <Layer link="foreground" picture={`${scenery}/front`} />
    </node>
  </node>
);
