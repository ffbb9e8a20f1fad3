/*
 * Builds the animations of mud, on the ground and round a fighter's ankles. One builder makes both
 * puddles: a short rise that ends at exactly the size where the two-second loop begins and ends,
 * so the two can join without a jump. What stands around the mud is handed in as pieces used in
 * both phases, and the rise reads their moment at 0, so each must have one. The bubbles belong to
 * the loops alone.
 */
import { chance, fill, ink, line, oval, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { slab } from './earth';
import { glimmer, type Piece } from './glimmer';

/** Mud: a mire of 300, and what it does to the feet of whoever wades in it. */

const puddle: Drawing = () => {
  const edge =
    'M-150,2C-156,-14 -118,-20 -84,-18C-50,-28 20,-26 58,-20C100,-24 154,-12 150,4C140,20 84,22 40,20C-10,28 -70,24 -104,18C-132,18 -146,14 -150,2Z';
  // One outline serves three tones. The copies shrink more in height than in width and sit a
  // little to the upper right, which leaves the dark mud showing as a rim.
  return (
    `<path d="${edge}" fill="#4a3358" stroke="${ink}" stroke-width="7" stroke-linejoin="round"/>` +
    place(3, -2, 0, [0.93, 0.8], fill(edge, '#7a5560')) +
    place(10, -5, 0, [0.72, 0.5], fill(edge, '#9a7468')) +
    line('M-98,-8C-76,-14 -50,-14 -34,-10M24,8C46,12 76,10 96,4', 4, '#d0a88a', 0.6)
  );
};

const bubble: Drawing = () =>
  oval(0, 0, 13, 11, ink) + oval(0, 0, 10, 8.5, '#9a7468') + oval(-3, -3, 3.5, 2.5, '#f0d0b0', 0.9);

/** Bubbles that come up here and there, and burst. */
function bubbles(ms: number, count: number, wide: number): Piece[] {
  const random = chance(23);
  return Array.from({ length: count }, (_, i) => {
    // A bubble lives 480 ms, so starts are spread over ms - 500 and the last one is gone before
    // the loop repeats. With 2000 ms and 7 bubbles the last starts at 1286 and ends at 1766. An ms
    // below 500 would give negative times.
    const from = Math.round((i * (ms - 500)) / count);
    // Centred on the puddle: at wide 230 a draw of 1 gives 115, inside the edge at about 150.
    const x = (random() - 0.5) * wide;
    const y = (random() - 0.6) * 14;
    return [
      bubble,
      {
        [from]: { x, y, size: 0.1 },
        [from + 320]: { y: y + 6, size: 0.8 + 0.5 * random(), ease: 'out' },
        [from + 420]: {},
        [from + 480]: { size: 1.6, alpha: 0 },
      },
    ];
  });
}

/** It spreads and lies there; `rim` is what stands around it. */
const mud = (wide: number, rim: readonly Piece[] = []) =>
  glimmer({
    rise: {
      ms: 300,
      pieces: [
        ...rim.map(
          ([drawing, { 0: place }]): Piece => [drawing, { 0: { ...place, size: [0.6, 0.1] }, 300: { size: 1 } }],
        ),
        [
          puddle,
          { 0: { size: [0.15 * wide, 0.3] }, 220: { size: [1.08 * wide, 1], ease: 'out' }, 300: { size: [wide, 1] } },
        ],
      ],
    },
    animation: {
      ms: 2000,
      loop: true,
      pieces: [
        ...rim,
        [
          puddle,
          {
            0: { size: [wide, 1] },
            1000: { size: [1.02 * wide, 0.94], ease: 'both' },
            2000: { size: [wide, 1], ease: 'both' },
          },
        ],
        ...bubbles(2000, 7, 230 * wide),
      ],
    },
  });

export const mire = () => mud(1);

/** Where the ground has been torn open, its slabs still stand around the mud. */
export const quagmire = () =>
  mud(
    1.25,
    [
      [-178, 62, -1],
      [-92, 44, -1],
      [86, 50, 1],
      [176, 70, 1],
    ].map(([x, high, side]): Piece => [slab(high, side as 1 | -1), { 0: { x, y: 4 }, 2000: {} }]),
  );

/** Round the ankles. */
export const muddyFeet = () =>
  glimmer({
    animation: {
      ms: 900,
      loop: true,
      pieces: [
        [
          () => oval(0, 0, 52, 13, ink) + oval(0, 0, 47, 10, '#7a5560') + oval(6, -2, 32, 5, '#9a7468'),
          { 0: {}, 450: { size: [1.1, 0.9], ease: 'both' }, 900: { size: 1, ease: 'both' } },
        ],
        ...bubbles(900, 3, 70),
      ],
    },
  });
