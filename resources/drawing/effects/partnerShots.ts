import { crack, spiderWeb } from '#drawing/motifs';
import { glow, oval, place } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { flame, lights } from './sparks';

/** What partners' skills send at demons. */

/** The hands that hold the axe are so much higher. */
const GROUND = -90;

/** The ground breaks open from where he stands to the right, and what is below shines through. */
export const groundCrack = () =>
  glimmer({
    animation: {
      ms: 640,
      pieces: [
        ...Array.from(
          { length: 5 },
          (_, i): Piece => [
            () => glow(0, 0, 62, '#ff8a2a', 0.5) + place(0, 0, i % 2 ? 0 : 180, [0.95, 0.62], crack()),
            {
              [i * 35]: { x: 10 + i * 52, y: GROUND, size: [0.2, 0.3] },
              [i * 35 + 80]: { size: 1.1, ease: 'out' },
              [i * 35 + 300]: { size: 1 },
              640: { size: [1, 0.2], alpha: 0 },
            },
          ],
        ),
        ...[1, 2, 3, 4].map(
          (i): Piece => [
            flame(lights.fire, 0.5 + 0.12 * i),
            {
              [i * 40]: { x: i * 54 - 14, y: GROUND + 4, size: [0.6, 0.1] },
              [i * 40 + 110]: { size: [1, 1.2], ease: 'out' },
              [i * 40 + 330]: { size: [0.5, 0.2], alpha: 0 },
            },
          ],
        ),
      ],
    },
  });

export const webShot = () =>
  glimmer({
    fly: {
      ms: 300,
      pieces: [
        [() => glow(0, 0, 60, '#d8ccff', 0.6) + oval(0, 0, 17, 17, '#f3efff'), { 0: {}, 300: {} }],
        [() => place(0, 0, 0, 0.85, spiderWeb()), { 0: {}, 300: { turn: 360 } }],
      ],
    },
  });
