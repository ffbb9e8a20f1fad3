import { crack, spiderWeb } from '#drawing/motifs';
import { glow, oval, place } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { erupt, flame, lights } from './sparks';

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
              ...erupt(i / 4, 10 + i * 52, GROUND),
              640: { size: [1, 0.2], alpha: 0 },
            },
          ],
        ),
        ...[1, 2, 3, 4].map(
          (i): Piece => [
            flame(lights.fire, 0.5 + 0.12 * i),
            {
              ...erupt(i / 4, i * 54 - 14, GROUND + 4),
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
