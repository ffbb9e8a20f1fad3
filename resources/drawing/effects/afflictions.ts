/*
 * Builds the animated signs that hang on a fighter. A piece pairs a drawing with its moments, a
 * table from milliseconds to place, turn, size and alpha. hovering and drifting make the common
 * pieces, and loop wraps pieces in a repeating animation; bursting and arrival go to glimmer
 * without loop, so they are not set to repeat. In paths y grows downward, but in moments a larger
 * y is higher, which is why rising heat goes from 20 to 170.
 */
import { brokenShield, chain, heart, snowflake } from '#drawing/motifs';
import { fill, glow, ink, line, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { blast, raised } from './shots';
import { flame, type Light, lights, needle, pop, ring, shine, spread, star } from './sparks';

/** What lasts on a fighter: ice, fire, chains, signs over the head. All repeat until somebody takes them away. */

/** Hangs in the air and swings a little. */
const hovering = (drawing: Drawing, ms = 1200, turn = 8): Piece => [
  drawing,
  { 0: { turn: -turn }, [ms / 2]: { y: 7, turn, ease: 'both' }, [ms]: { y: 0, turn: -turn, ease: 'both' } },
];

/** Goes one way again and again, fading in and out: what gets less or more. */
const drifting = (drawing: Drawing, x: number, from: number, to: number, start: number, ms = 600): Piece => [
  drawing,
  {
    [start]: { x, y: from, alpha: 0, size: 0.8 },
    [start + ms * 0.3]: { alpha: 1, size: 1 },
    [start + ms * 0.7]: {},
    [start + ms]: { y: to, alpha: 0 },
  },
];

/**
 * The pieces share one length, so a piece's start plus its run must fit in it: in weakened the
 * last drop starts at 300, runs 600 and ends exactly at 900. A piece should end as it began, or
 * faded out, or the restart shows as a jump.
 */
const loop = (ms: number, ...pieces: Piece[]) => glimmer({ animation: { ms, loop: true, pieces } });
/**
 * Takes a function and not finished SVG, so the motif is built only when the drawing is made. A
 * motif that needs an argument has to be wrapped in an arrow, as brokenShield is.
 */
const small =
  (size: number, svg: () => string): Drawing =>
  () =>
    place(0, 0, 0, size, svg());

/**
 * Used twice in frozen, for the filled block with its dark edge and for a thin light line along
 * that edge. It reaches from y -190 to 4, so it stands on the ground at 0.
 */
const block = 'M-74,4L-92,-52L-84,-128L-52,-176L4,-190L58,-170L88,-120L94,-50L76,4Z';
/** A block of ice round a common demon; larger ones get a larger block. */
export const frozen = () =>
  loop(
    1600,
    [
      () =>
        glow(0, -90, 130, '#8ff6ff', 0.4) +
        `<path d="${block}" fill="#9fe4ff" fill-opacity=".42" stroke="${ink}" stroke-width="8" stroke-linejoin="round"/>` +
        line(block, 3.5, '#e6fbff', 0.9) +
        fill('M-52,-172L4,-190L-14,-120L-66,-96Z', '#ffffff', 0.4) +
        line('M-14,-120L20,-60L-10,4M20,-60L90,-74M-14,-120L58,-168', 3, '#e6fbff', 0.6),
      { 0: {}, 1600: {} },
    ],
    [small(0.3, snowflake), { 0: { x: -40, y: 60, alpha: 0.9 }, 800: { turn: 60 }, 1600: { turn: 120 } }],
    [
      () => line('M-70,-40L-20,-150', 16, '#ffffff', 0.5),
      { 900: { x: -20, alpha: 0 }, 1100: { x: 30, alpha: 1 }, 1300: { x: 96, alpha: 0 } },
    ],
  );

/** The air still trembles round its head. */
export const trembling = () =>
  loop(
    500,
    ...[0, 160].map(
      (at): Piece => [
        ring(lights.gold, 62, 8),
        { [at]: { size: [0.3, 0.12], alpha: 1 }, [at + 330]: { size: [1.1, 0.42], alpha: 0, ease: 'out' } },
      ],
    ),
    [star(lights.gold, 22, 6), { 0: { x: -6 }, 60: { x: 6 }, 120: { x: -5 }, 180: { x: 5 }, 240: { x: -6 }, 500: {} }],
  );

/**
 * The feelers are at negative x, so it heads left, and the needle that slowed puts at x 34 trails
 * behind it.
 */
const snail = () =>
  paint('M-40,16C-44,4 -30,-2 -22,6C-20,-24 26,-28 28,2C30,10 36,12 40,20L-34,22Z', 'teal', { size: 0.4 }) +
  line('M-4,4C-4,-8 14,-8 14,2C14,8 4,8 4,2', 4, '#14606f') +
  line('M-36,6L-44,-8M-30,4L-32,-10', 4);
/**
 * The snail's swing fills the whole 1400. The needle starts and ends at y -8, so it stays in place
 * and only fades in and out during the first 600, then remains unseen for the other 800.
 */
export const slowed = () =>
  loop(1400, hovering(small(0.8, snail), 1400, 3), drifting(needle(lights.moon, 20, 4), 34, -8, -8, 0));

/** Nothing gets through this light. */
export const untouchable = () =>
  loop(1200, [
    () => {
      // One outline serves the faint fill, the wide soft line and the thin bright line on top, so
      // the three keep matching when the shape is changed.
      const egg = 'M0,-210C64,-210 92,-130 90,-78C88,-24 52,6 0,6C-52,6 -88,-24 -90,-78C-92,-130 -64,-210 0,-210Z';
      return fill(egg, '#ffd65a', 0.18) + line(egg, 10, '#ffb52e', 0.4) + line(egg, 4, '#fffbe0', 0.95);
    },
    {
      0: { alpha: 0.7 },
      600: { alpha: 1, size: [1.03, 1.02], ease: 'both' },
      1200: { alpha: 0.7, size: 1, ease: 'both' },
    },
  ]);

/** Flames that lick up its legs; hung below its feet. */
export const ablaze = () =>
  loop(
    420,
    [shine(lights.fire, 90, 0.6), { 0: { y: 96 }, 210: { size: 1.1 }, 420: { size: 1 } }],
    ...[-44, -14, 18, 46].map((x, i): Piece => {
      // Neighbours lick up in turn: the first flame gets -0.16 and goes 0.84, 1.16, 0.84 in
      // height, while the second gets 0.16 and goes 1.16, 0.84, 1.16.
      const high = 0.16 * (i % 2 ? 1 : -1);
      // The sizes at 0 and 420 are equal, which hides the seam of the loop. The flame sizes are
      // read by index, so that list needs one entry for each x.
      return [
        flame(lights.fire, [0.5, 0.8, 0.9, 0.55][i]),
        {
          0: { x, y: 46, size: [1, 1 + high] },
          210: { size: [1, 1 - high], turn: 4 },
          420: { size: [1, 1 + high], turn: 0 },
        },
      ];
    }),
  );

/** Bursts. */
export const bursting = () => {
  // Borrows a whole blast with its own length and drawings; only the moments are rewritten, each
  // passing through raised with 70.
  const { ms, pieces } = blast(lights.fire, 120, 8);
  return glimmer({
    animation: { ms, pieces: pieces.map(([drawing, moments]): Piece => [drawing, raised(moments, 70)]) },
  });
};

/**
 * The needle sinks from y -10 to -40 between 300 and 900, which leaves 300 without it before the
 * round of 1200 starts again.
 */
export const openArmour = () =>
  loop(
    1200,
    hovering(
      small(0.62, () => brokenShield('iron')),
      1200,
      10,
    ),
    drifting(needle(lights.moon, 14, 5), 26, -10, -40, 300),
  );

/**
 * An arrow pointing down, and weakened moves it from y 130 to 40, so shape and motion agree.
 */
const drop: Drawing = () => paint('M-11,-26H11V0H24L0,28L-24,0H-11Z', 'violet', { outline: 4, size: 0.3 });
/** Its strength runs out of it. */
export const weakened = () => loop(900, ...[-42, 0, 42].map((x, i) => drifting(drop, x, 130, 40, i * 150)));

/** Its hands are heavy. */
export const blunted = () =>
  loop(
    1600,
    [
      () => oval(0, 0, 66, 13, '#3f4a80', 0.35) + line('M-60,2C-30,16 30,16 60,2', 5, '#8fa0c8', 0.8),
      { 0: { y: 8 }, 800: { size: [0.9, 0.9], ease: 'both' }, 1600: { size: 1, ease: 'both' } },
    ],
    ...[-50, 50].map(
      (x): Piece => [
        () =>
          paint('M-16,-8C-16,-26 16,-26 16,-8L20,18H-20Z', 'iron', { outline: 4, size: 0.3 }) + line('M0,-22V-44', 5),
        { 0: { x, y: 26, turn: -6 }, 800: { turn: 6, ease: 'both' }, 1600: { turn: -6, ease: 'both' } },
      ],
    ),
  );

/** Red heat rises from its feet. */
export const furious = () =>
  loop(
    640,
    [shine(['#ffe26a', '#ff3a2a', '#8d1c37'], 110, 0.55), { 0: { y: 70 }, 320: { size: 1.12 }, 640: { size: 1 } }],
    ...[-56, -20, 24, 58].map((x, i) => drifting(needleUp(lights.fire), x, 20, 170, i * 60, 440)),
  );
/**
 * Declared after furious, which works because the name is read only when furious is called; a call
 * while this module is still loading would throw. The turn of -90 stands the needle upright to
 * match its upward drift.
 */
const needleUp =
  (light: Light): Drawing =>
  () =>
    place(0, 0, -90, 1, needle(light, 34, 8)());

/** No medicine helps. */
export const incurable = () =>
  loop(
    1200,
    hovering(
      small(0.6, () => heart('green') + line('M-40,-40L40,40', 18, ink) + line('M-40,-40L40,40', 9, '#ff5a4a')),
      1200,
      5,
    ),
  );

/** Nailed to the spot. */
export const nailed = () => loop(1400, hovering(small(0.66, chain), 1400, 4));

/**
 * Each x is multiplied by side, so -1 gives the mirror image: one vine starts at x 74, the other
 * at -74. Both cross the middle on their way up, so they twine over each other.
 */
const tendril = (side: 1 | -1) => {
  const way = `M${side * 74},26C${side * 70},-26 ${side * 10},-4 ${side * -34},-34C${side * -66},-58 ${side * -20},-84 ${side * 22},-70`;
  // Widest first: 16 of ink, 9 of green and 3 of light on one curve leave a dark edge of 3.5 on
  // each side. In another order the wide strokes would bury the narrow ones.
  return line(way, 16, ink) + line(way, 9, '#2f9a5a') + line(way, 3, '#8fe86a', 0.8);
};
/** Vines hold its legs. */
export const entangled = () =>
  loop(
    1200,
    ...([1, -1] as const).map(
      (side): Piece => [
        () => tendril(side),
        { 0: { size: [1, 1] }, 600: { size: [0.95, 1.05], ease: 'both' }, 1200: { size: [1, 1], ease: 'both' } },
      ],
    ),
  );

/** Somebody stands where nobody stood. */
export const arrival = () =>
  glimmer({
    animation: {
      ms: 520,
      pieces: [
        [shine(lights.soul, 120), { 0: { y: 70, size: 0.3 }, 120: { size: 1.2, ease: 'out' }, 500: { alpha: 0 } }],
        spread(ring(lights.soul, 110, 14), 460, 0, 0.3),
        ...[-60, -24, 20, 58].map(
          (x, i): Piece => [
            flame(lights.soul, 0.7),
            {
              [i * 30]: { x, size: 0.2 },
              [i * 30 + 150]: { size: [1, 1.3], ease: 'out' },
              [i * 30 + 400]: { y: 60, size: 0.2, alpha: 0 },
            },
          ],
        ),
        pop(star(lights.soul, 54), 300, 40),
      ],
    },
  });
