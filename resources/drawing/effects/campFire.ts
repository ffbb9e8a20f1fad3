import { glow } from '#drawing/paint';
import { hearth } from '#drawing/regions/camp';
import { glimmer, type Piece } from './glimmer';
import { flame, lights } from './sparks';

/** Three tongues, each with a beat of its own. */
const flames = [
  { x: -24, size: 0.95, high: 0.1 },
  { x: 26, size: 0.85, high: -0.12 },
  { x: 0, size: 1.4, high: 0.08 },
].map(
  ({ x, size, high }): Piece => [
    flame(lights.fire, size),
    {
      0: { x, y: 8, size: [1, 1 + high], turn: -3 },
      220: { size: [1.05, 1 - high], turn: 2 },
      450: { size: [0.97, 1 + 1.5 * high], turn: -2 },
      700: { size: [1.03, 1 - high / 2], turn: 3 },
      900: { size: [1, 1 + high], turn: -3 },
    },
  ],
);

/** The fire of the camp. Nobody remembers who puts on the wood. */
export const campFire = () =>
  glimmer({
    idle: {
      ms: 900,
      loop: true,
      pieces: [
        [() => glow(0, 0, 170, '#ff8a2a', 0.7), { 0: { y: 50 }, 400: { size: 1.08 }, 900: { size: 1 } }],
        [hearth, { 0: {}, 900: {} }],
        ...flames,
      ],
    },
  });
