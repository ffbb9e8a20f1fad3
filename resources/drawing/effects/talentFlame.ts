import { glimmer, type Piece } from './glimmer';
import { flame, lights, shine } from './sparks';

/** A ring of flames that lick upwards, each with a beat of its own. */
const ring = Array.from({ length: 9 }, (_, i): Piece => {
  const angle = ((i - 4) / 4) * 1.75;
  const [side, height] = [Math.sin(angle), Math.cos(angle)];
  const high = 0.16 * (i % 2 ? 1 : -1);
  return [
    flame(lights.fire, 0.5 + 0.16 * height),
    {
      0: { x: side * 44, y: height * 30 - 8, turn: side * 20, size: [1, 1 + high] },
      220: { turn: side * 28, size: [1.06, 1 - high] },
      460: { turn: side * 16, size: [0.95, 1 + 1.5 * high] },
      700: { turn: side * 26, size: [1.03, 1 - 0.7 * high] },
      960: { turn: side * 20, size: [1, 1 + high] },
    },
  ];
});

/** Behind a talent that the hero has learned. */
export const talentFlame = () =>
  glimmer({
    burn: {
      ms: 960,
      loop: true,
      pieces: [
        [
          shine(lights.fire, 96, 0.75),
          { 0: { size: 1 }, 480: { size: 1.12, ease: 'both' }, 960: { size: 1, ease: 'both' } },
        ],
        ...ring,
      ],
    },
  });
