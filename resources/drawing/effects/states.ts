/*
 * Builds the signs shown on a fighter for stun, coma, poison, web, golden bell and soul devourer.
 * Each function works out its pieces and their moments, then hands them to glimmer with a length
 * that the moments must fit into. Stars on a ring share one helper, which places them by their
 * share of the circle. The soul devourer alone has a second animation, for its bite, drawn with
 * the same ghost as its idle loop.
 */
import { skull, swirl } from '#drawing/motifs';
import { chance, fill, glow, line, oval, place } from '#drawing/paint';
import { glimmer, type Piece } from './glimmer';
import { flame, lights, ring, shine, star } from './sparks';

/** Signs of what a fighter is going through. They repeat until the state ends. */

/** Round and round on a flat ring; small and pale at the back. */
function orbit(drawing: () => string, ms: number, part: number, wide = 46, high = 13): Piece {
  // Eight steps need nine moments: the last repeats the first place, so the round closes. An ms
  // divisible by 8 keeps the times whole, as 1200 gives steps of 150.
  const steps = 8;
  const moments = Array.from({ length: steps + 1 }, (_, i) => {
    const angle = 2 * Math.PI * (i / steps + part);
    // 1 at the lowest point of the ring, which counts as the front, and 0 at the highest. With
    // part 0, step 2 has y 13, size 0.6 and alpha 0.5; step 6 has y -13 and both at 1.
    const near = 0.5 - Math.sin(angle) / 2;
    const place = { x: Math.cos(angle) * wide, y: Math.sin(angle) * high, size: 0.6 + 0.4 * near };
    return [(ms * i) / steps, { ...place, alpha: 0.5 + 0.5 * near }] as const;
  });
  return [drawing, Object.fromEntries(moments)];
}

export const dizziness = () =>
  glimmer({
    animation: {
      ms: 1200,
      loop: true,
      pieces: [0, 1 / 3, 2 / 3].map(part => orbit(star(lights.gold, 17, 5), 1200, part)),
    },
  });

/** Deeper than a stun: violet stars around a whirl. */
export const coma = () => {
  const whirl: Piece = [() => place(0, 0, 0, 0.62, swirl('#c98af6')), { 0: { turn: 0 }, 1600: { turn: -360 } }];
  const stars = [0, 0.25, 0.5, 0.75].map(part => orbit(star(lights.soul, 15, 5), 1600, part, 56, 16));
  return glimmer({ animation: { ms: 1600, pieces: [whirl, ...stars] } });
};

/** Bubbles that rise from the feet and burst over the head. */
const bubble = () =>
  oval(0, 0, 13, 13, '#1f7a4a', 0.9) + oval(0, 0, 10.5, 10.5, '#5cd45a') + oval(-3.5, -4, 3.5, 2.6, '#f4ffdc', 0.95);

export function poison() {
  const random = chance(11);
  const bubbles = Array.from({ length: 7 }, (_, i): Piece => {
    // The seventh bubble starts at 1020 and is gone 580 ms later, at 1600, just as the loop ends.
    // One more would run past it.
    const from = i * 170;
    const x = (random() - 0.5) * 90;
    const size = 0.55 + 0.5 * random();
    return [
      bubble,
      {
        [from]: { x, y: 10, size: 0.1, alpha: 0 },
        [from + 120]: { y: 24, size, alpha: 0.95 },
        [from + 520]: { x: x + 12, y: 120 + 60 * random() },
        [from + 580]: { size: size * 1.5, alpha: 0 },
      },
    ];
  });
  return glimmer({ animation: { ms: 1600, loop: true, pieces: bubbles } });
}

/** Sticky threads from side to side. */
const threads = () => {
  const spokes = Array.from({ length: 9 }, (_, i) => {
    const angle = (i / 9) * 2 * Math.PI + 0.2;
    return [Math.cos(angle) * 96, Math.sin(angle) * 112] as const;
  });
  const at = ([x, y]: readonly [number, number], share: number) =>
    `${(x * share).toFixed(1)},${(y * share).toFixed(1)}`;
  const rounds = [0.3, 0.55, 0.8].map(share =>
    spokes
      .map((spoke, i) => {
        // The remainder leads the last spoke back to the first and closes each round.
        const next = spokes[(i + 1) % spokes.length];
        // Half the sum would be the midpoint between two spokes; 0.4 pulls the curve towards the
        // centre, so the threads sag inwards.
        const sag = [(spoke[0] + next[0]) * 0.4, (spoke[1] + next[1]) * 0.4] as const;
        return `M${at(spoke, share)}Q${at(sag, share)} ${at(next, share)}`;
      })
      .join(''),
  );
  const path = spokes.map(spoke => `M0,0L${at(spoke, 1)}`).join('') + rounds.join('');
  // The same path twice: a broad dark stroke below gives the pale thread its edge.
  return line(path, 7, '#5a4a78', 0.45) + line(path, 3, '#f6f2ff', 0.95);
};

export const web = () =>
  glimmer({
    animation: {
      ms: 1400,
      loop: true,
      pieces: [[threads, { 0: {}, 700: { size: [1.05, 0.96], ease: 'both' }, 1400: { size: 1, ease: 'both' } }]],
    },
  });

/** A bell of gold light that the hero stands in. */
export function goldenBell() {
  const shape =
    'M0,-262C70,-260 96,-176 98,-96C99,-52 106,-26 118,-8C70,14 -70,14 -118,-8C-106,-26 -99,-52 -98,-96C-96,-176 -70,-260 0,-262Z';
  // The faint fill of 0.16 keeps whoever stands inside visible; the lines carry the shape.
  const bell = () =>
    fill(shape, '#ffb52e', 0.16) +
    line(shape, 9, '#ffb52e', 0.4) +
    line(shape, 3.5, '#fff3b8', 0.9) +
    line('M-99,-88C-60,-74 60,-74 99,-88M-96,-110C-58,-96 58,-96 96,-110', 4, '#ffd65a', 0.7) +
    line('M-62,-190C-74,-164 -78,-138 -78,-122', 10, '#fffbe0', 0.6);
  const gleam = () => line('M-30,-206C-52,-160 -52,-60 -40,-14', 16, '#fffbe0', 0.5);
  return glimmer({
    animation: {
      ms: 1800,
      loop: true,
      pieces: [
        [
          bell,
          {
            0: { alpha: 0.75 },
            900: { alpha: 1, size: [1.02, 1.01], ease: 'both' },
            1800: { alpha: 0.75, size: 1, ease: 'both' },
          },
        ],
        [gleam, { 300: { x: -36, alpha: 0 }, 600: { x: 20, alpha: 1 }, 900: { x: 96, alpha: 0 } }],
      ],
    },
  });
}

/** A hungry ghost over his head; it bites whenever it takes something. */
export function soulDevourer() {
  // Flame returns a drawing, hence the second pair of brackets to get its markup.
  const ghost = () =>
    glow(0, 0, 70, '#b46af0', 0.7) + place(0, 34, 0, 0.9, flame(lights.soul)()) + place(0, 2, 0, 0.62, skull());
  // Starts and ends in the pose in which the idle loop begins. It lifts first, then strikes down
  // by 220 ms, the moment the ring opens at nearly the same height.
  const bite = [
    ghost,
    {
      0: {},
      120: { y: 22, size: 1.2, ease: 'out' },
      220: { y: -34, size: [1.15, 0.8], ease: 'in' },
      420: { y: 0, size: 1, ease: 'both' },
      500: {},
    },
  ] as const;
  return glimmer({
    animation: {
      ms: 1600,
      loop: true,
      pieces: [[ghost, { 0: {}, 800: { y: 10, ease: 'both' }, 1600: { y: 0, ease: 'both' } }]],
    },
    animation2: {
      ms: 500,
      pieces: [
        bite,
        [ring(lights.soul, 60, 8), { 220: { y: -40, size: 0.3 }, 480: { size: 1.2, alpha: 0, ease: 'out' } }],
        [shine(lights.soul, 80), { 200: { y: -40, alpha: 0 }, 240: { alpha: 1 }, 460: { alpha: 0 } }],
      ],
    },
  });
}
