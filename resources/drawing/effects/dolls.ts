/*
 * Makes the paper doll, with a hovering loop and a burst taken from blast, and a puff of smoke
 * that plays once. The doll's hover ends on the turn and height it began with, so it repeats
 * without a jump.
 */
import { paperDoll } from '#drawing/motifs';
import { chance, glow, oval, place } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { blast } from './shots';
import { lights } from './sparks';

/** A paper doll that hovers and rustles; "hit" is how it bursts. */
export const doll = () =>
  glimmer({
    hover: {
      ms: 1400,
      loop: true,
      pieces: [
        [
          () => glow(0, 0, 62, '#ffe9a0', 0.5),
          { 0: {}, 700: { size: 1.12, ease: 'both' }, 1400: { size: 1, ease: 'both' } },
        ],
        [
          () => place(0, 0, 0, 0.95, paperDoll()),
          {
            0: { turn: -4 },
            350: { y: 6, turn: 3, ease: 'both' },
            700: { y: 10, turn: 5, ease: 'both' },
            1050: { y: 4, turn: -2, ease: 'both' },
            1400: { y: 0, turn: -4, ease: 'both' },
          },
        ],
      ],
    },
    hit: blast(lights.gold, 150, 9),
  });

/** Somebody was here a moment ago. */
export function smoke() {
  const random = chance(5);
  const cloud = (size: number) => () =>
    oval(0, 0, 40 * size, 34 * size, '#6a62a8', 0.9) +
    oval(4 * size, 6 * size, 33 * size, 27 * size, '#cfc8f5') +
    oval(10 * size, 10 * size, 18 * size, 13 * size, '#ffffff', 0.8);
  const puffs = Array.from({ length: 8 }, (_, i): Piece => {
    // Centred on 0: a random 0.5 gives 0, and 0 gives -45.
    const x = (random() - 0.5) * 90;
    const y = 30 + random() * 150;
    // The size is drawn once, while the puff is built, so drawing it again does not change it.
    // Puffs start 18 apart; the last is gone at 7 * 18 + 430 = 556, inside the 580.
    return [
      cloud(0.7 + 0.6 * random()),
      {
        [i * 18]: { x: x * 0.3, y: y * 0.7, size: 0.3 },
        [i * 18 + 150]: { x, y, size: 1, ease: 'out' },
        [i * 18 + 430]: { x: x * 1.4, y: y + 30, size: 0.5, alpha: 0 },
      },
    ];
  });
  return glimmer({ animation: { ms: 580, pieces: puffs } });
}
