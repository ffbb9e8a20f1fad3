/*
 * Draws a patch of curling shoots and a vine that lashes along the ground, both built from the
 * same leaf and stem. A shoot stands on 0,0 and takes its height and direction of curl as numbers,
 * so glimmer can place, turn and squash it through moments keyed by milliseconds. The thicket uses
 * one table of shoots for growing, swaying and withering, which keeps the stems on the same spots
 * when one animation follows another. The index of a shoot delays its moments a little, so they do
 * not move as one block.
 */
import { fill, line, oval, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { erupt } from './sparks';

/**
 * The stalk end is at 0,0 in the leaf's own drawing and the tip at y -44, so `turn` swings the
 * leaf around the point where it joins the stem.
 */
const leaf = (x: number, y: number, turn: number, size: number) =>
  place(
    x,
    y,
    turn,
    size,
    paint('M0,0C-16,-10 -18,-30 0,-44C18,-30 16,-10 0,0Z', 'green', { outline: 4, size: 0.3 }) +
      line('M0,-4V-34', 2, '#17695a', 0.8),
  );

/** A shoot that stands on 0,0 and curls at its top. */
const shoot =
  (high: number, side: 1 | -1): Drawing =>
  () => {
    // Heights are shares of `high` while the sideways bends are fixed, so a taller shoot is no
    // wider. With high 100 the curl peaks near y -98 and comes back down to -84. The bends are
    // multiplied by `side`, so -1 gives the mirror image.
    const stem = `M0,0C${side * 26},${-high * 0.35} ${side * -24},${-high * 0.6} ${side * 10},${-high * 0.9}C${side * 20},${-high * 1.05} ${side * 36},${-high * 0.98} ${side * 28},${-high * 0.84}`;
    return (
      line(stem, 17, '#1a1230') +
      line(stem, 9, '#2f9a5a') +
      line(stem, 3, '#8fe86a', 0.8) +
      leaf(side * 8, -high * 0.34, side * 60, 0.7) +
      leaf(side * -8, -high * 0.62, side * -55, 0.6) +
      leaf(side * 4, -high * 0.12, side * -80, 0.5)
    );
  };

/** From back to front: place, height, side. */
const shoots = [
  [-96, 70, 1],
  [-30, 112, -1],
  [64, 96, 1],
  [-64, 92, 1],
  [20, 76, 1],
  [104, 66, -1],
] as const;
const ground: Drawing = () =>
  oval(0, 2, 128, 15, '#0c3a2a', 0.55) + fill('M-118,4C-60,-12 60,-12 118,4Z', '#2f9a5a', 0.35);

/** A thicket that grows, sways and withers. It is 250 wide. */
export const thicket = () =>
  glimmer({
    grow: {
      ms: 420,
      pieces: [
        [ground, { 0: { size: 0.2 }, 250: { size: 1, ease: 'out' }, 420: {} }],
        ...shoots.map(
          ([x, high, side], i): Piece => [
            shoot(high, side),
            {
              [i * 35]: { x, size: [0.4, 0.05], turn: -14 * side },
              [i * 35 + 170]: { size: [1, 1.15], turn: 6 * side, ease: 'out' },
              [i * 35 + 245]: { size: 1, turn: 0 },
              420: {},
            },
          ],
        ),
      ],
    },
    sway: {
      ms: 1800,
      loop: true,
      pieces: [
        [ground, { 0: {}, 1800: {} }],
        ...shoots.map(
          ([x, high, side], i): Piece => [
            shoot(high, side),
            {
              0: { x, turn: 0 },
              [450 + i * 30]: { turn: 5 * side, ease: 'both' },
              [1250 + i * 30]: { turn: -5 * side, ease: 'both' },
              1800: { turn: 0, ease: 'both' },
            },
          ],
        ),
      ],
    },
    wither: {
      ms: 500,
      pieces: [
        [ground, { 0: {}, 480: { alpha: 0 } }],
        ...shoots.map(
          ([x, high, side], i): Piece => [
            shoot(high, side),
            {
              0: { x },
              [260 + i * 25]: { turn: 30 * side, size: [0.9, 0.6], ease: 'in' },
              [360 + i * 25]: { size: [0.8, 0.1], alpha: 0 },
            },
          ],
        ),
      ],
    },
  });

/** A vine lashes out over the ground to the right, and once more; the hands that threw it are so much higher. */
const GROUND = -85;
export const vineLash = () => {
  // This number and the timing belong together: the last link ends at 5 * 8 + 680 = 720, just the
  // length of the animation, and a seventh would run to 728. With a single link the share i /
  // (links - 1) would be 0 / 0.
  const links = 6;
  return glimmer({
    animation: {
      ms: 720,
      pieces: Array.from({ length: links }, (_, i): Piece => {
        const side = i % 2 ? 1 : -1;
        return [
          shoot(74, side),
          {
            ...erupt(i / (links - 1), i * 46, GROUND),
            [i * 8 + 500]: { size: [1.05, 0.6], turn: -14 * side, ease: 'both' },
            [i * 8 + 550]: { size: [1, 1.2], turn: 5 * side, ease: 'out' },
            [i * 8 + 620]: {},
            [i * 8 + 680]: { size: [0.6, 0.8], alpha: 0 },
          },
        ];
      }),
    },
  });
};
