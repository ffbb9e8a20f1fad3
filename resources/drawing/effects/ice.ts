import { glow, line, paint } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { blast } from './shots';
import { erupt, lights, needle, spray } from './sparks';

/** A crystal that stands on 0,0, leaning a little. */
const crystal =
  (high: number, wide: number, lean = 0): Drawing =>
  () => {
    const top = lean * 0.3;
    const path = `M${-wide / 2},0L${-wide * 0.6 + top},${-high * 0.68}L${top},${-high}L${wide * 0.6 + top},${-high * 0.6}L${wide / 2},4Z`;
    const edge = `M${top},${-high}L${wide * 0.1},${-high * 0.4}L${-wide * 0.05},0`;
    return (
      paint(path, 'blue', { size: 0.6, shadeOpacity: 0.5 }) +
      line(edge, 3, '#e6fbff', 0.8) +
      line(`M${-wide * 0.3},${-high * 0.6}L${-wide * 0.22},${-high * 0.25}`, 5, '#ffffff', 0.7)
    );
  };

/** From back to front: place, height, width, lean. */
const wall = [
  [-52, 150, 56, -40],
  [58, 140, 54, 50],
  [2, 214, 74, 10],
  [-30, 96, 48, -30],
  [36, 104, 50, 30],
] as const;
const mist: Drawing = () => glow(0, -80, 150, '#8ff6ff', 0.45);

/** Crystals shoot up, stand, and end in drops or in splinters. */
export const iceWall = () => {
  const standing = wall.map(([x, high, wide, lean]): Piece => [crystal(high, wide, lean), { 0: { x }, 1600: {} }]);
  const splinters = spray(crystal(60, 22), 9, 190, 420).map(
    ([drawing, moments]): Piece => [
      drawing,
      Object.fromEntries(Object.entries(moments).map(([at, moment]) => [at, { ...moment, y: (moment.y ?? 0) + 90 }])),
    ],
  );
  const frost = blast(lights.moon, 200, 0);
  return glimmer({
    rise: {
      ms: 320,
      pieces: wall.map(
        ([x, high, wide, lean], i): Piece => [
          crystal(high, wide, lean),
          {
            [i * 25]: { x, size: [0.7, 0.05] },
            [i * 25 + 110]: { size: [1, 1.12], ease: 'in' },
            [i * 25 + 190]: { size: 1, ease: 'both' },
            320: {},
          },
        ],
      ),
    },
    stand: {
      ms: 1600,
      loop: true,
      pieces: [[mist, { 0: { alpha: 0.6 }, 800: { alpha: 1 }, 1600: { alpha: 0.6 } }], ...standing],
    },
    melt: {
      ms: 520,
      pieces: wall.map(
        ([x, high, wide, lean], i): Piece => [
          crystal(high, wide, lean),
          {
            0: { x },
            [240 + i * 30]: { size: [1.1, 0.5], ease: 'in' },
            [400 + i * 30]: { size: [1.2, 0.06], alpha: 0 },
          },
        ],
      ),
    },
    burst: {
      ms: 460,
      pieces: [
        ...frost.pieces.map(
          ([drawing, moments]): Piece => [
            drawing,
            Object.fromEntries(Object.entries(moments).map(([at, moment]) => [at, { ...moment, y: 90 }])),
          ],
        ),
        ...splinters,
      ],
    },
  });
};

/** Ice breaks out of the ground, from where he stands to the right. His hands are so much higher. */
const GROUND = -88;
export const iceRush = () =>
  glimmer({
    animation: {
      ms: 620,
      pieces: Array.from(
        { length: 6 },
        (_, i): Piece => [
          crystal(70 + i * 9, 40 + i * 3, 30),
          {
            ...erupt(i / 5, i * 46, GROUND),
            [i * 45 + 265]: {},
            [i * 45 + 385]: { size: [0.9, 0.2], alpha: 0 },
          },
        ],
      ),
    },
  });

/** A sword of light, and the glint with which it starts. */
export const spiritSword = () => {
  const blade: Drawing = () =>
    glow(0, 0, 70, '#7fd0ff', 0.5) +
    paint('M-9,26L-10,-52L0,-78L10,-52L9,26Z', 'ghost', { size: 0.4 }) +
    line('M0,-62V20', 3, '#8ff6ff', 0.9) +
    paint('M-24,26C-10,20 10,20 24,26C18,34 -18,34 -24,26Z', 'gold', { size: 0.3, outline: 4 }) +
    paint('M-5,32H5V56H-5Z', 'indigo', { size: 0.2, outline: 4 });
  return glimmer({
    fly: { ms: 400, loop: true, pieces: [[blade, { 0: {}, 200: { size: [1.05, 1] }, 400: { size: 1 } }]] },
  });
};
export const swordGlint = () =>
  glimmer({
    animation: {
      ms: 240,
      pieces: [
        [
          needle(lights.moon, 130, 22),
          { 0: { size: 0.2 }, 70: { size: 1, ease: 'out' }, 240: { x: 60, size: [1.3, 0.1], alpha: 0 } },
        ],
        ...spray(needle(lights.moon, 20, 5), 4, 60, 220),
      ],
    },
  });
