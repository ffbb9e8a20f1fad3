import { Dusk } from '#battle/levels/Dusk';
import { Parallax } from '#battle/levels/Parallax';
import type { Child } from '#engine/jsx-runtime';
import { Gradient } from '#engine/visuals/Gradient';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import type { Look } from './places';
import { END, ROOM } from './rooms';

const art = 'Texture/BG/night/';
const screen = [1200, 1334] as const;

/** The sky goes along with the camera; tall screens see more of its `zenith`. */
export const Sky = ({ zenith, children }: { zenith: string; children: Child }) => (
  <node with={[Parallax, { factor: 0 }]}>
    <Plain color={zenith} y={900} size={[1200, 600]} />
    <Plain color="#0a0b28" y={-900} size={[1200, 600]} />
    {children}
  </node>
);

/** The way to the second room leads deeper into the night. */
const Deeper = ({ stops }: { stops: Gradient['stops'] }) => (
  <node with={[Dusk, { from: END, to: ROOM }]}>
    <Gradient stops={stops} size={screen} active={false} />
  </node>
);

/** The night of a single place. */
export const Night = ({ night: [zenith, high, low, haze, horizon], moon: [x, y, size], sky }: Look) => (
  <Sky zenith={zenith}>
    <Gradient
      stops={[
        [0, zenith],
        [0.28, high],
        [0.48, low],
        [0.6, haze],
        [0.7, horizon],
        [1, horizon],
      ]}
      size={screen}
    />
    <Deeper
      stops={[
        [0, zenith, 0.7],
        [1, zenith, 0.5],
      ]}
    />
    {!sky && <Sprite picture={`${art}stars`} y={367} />}
    <node x={x - 375} y={667 - y} scale={size}>
      <Sprite picture={`${art}halo`} tint={0xffe9b0} />
      <Sprite picture={`${art}moon`} />
    </node>
    {sky === 'ribs' && <Sprite picture={`${art}ribs`} y={217} />}
    <Gradient
      stops={[
        [0, zenith],
        [1, zenith, 0],
      ]}
      size={[1200, 190]}
      y={572}
    />
  </Sky>
);

/** The colours of the horizon, before the distance and behind whatever stands in the place. */
export const Haze = ({ night: [zenith, high, , , horizon] }: Look) => (
  <node with={[Parallax, { factor: 0 }]}>
    <Gradient
      stops={[
        [0, horizon, 0],
        [0.7, horizon, 0.5],
        [1, horizon, 0.5],
      ]}
      size={[1200, 360]}
      y={-73}
    />
    <Deeper
      stops={[
        [0.24, zenith, 0],
        [0.51, zenith, 0.5],
        [0.69, high, 0.4],
      ]}
    />
  </node>
);
