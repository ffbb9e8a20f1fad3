import { place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { flame, lights, needle, shine } from './sparks';

/** What a burning heart looks like from outside. */

/** Feathers of fire around a shoulder at 0,0, the topmost first; the wing points up and to the left, since demons stand beside him. */
const feathers = [
  [-16, 2],
  [-38, 1.9],
  [-60, 1.4],
  [-84, 0.7],
] as const;
const wing =
  (size: number): Drawing =>
  () =>
    [...feathers]
      .reverse()
      .map(([turn, long]) => place(0, 0, turn, [0.72 * size * long, size * long], flame(lights.fire)()))
      .join('');

/** Beats; the far one a little later. */
const beating = (drawing: Drawing, x: number, side: 1 | -1, phase: number): Piece => [
  drawing,
  {
    0: { x, y: 56, turn: 7 * phase * side, size: [side, 1 + 0.05 * phase] },
    180: { turn: -7 * phase * side, size: [side, 1 - 0.08 * phase] },
    360: { turn: 7 * phase * side, size: [side, 1 + 0.05 * phase] },
  },
];

/** Wings of fire behind his back. */
export const flameWings = () =>
  glimmer({
    animation: {
      ms: 360,
      loop: true,
      pieces: [
        [shine(lights.fire, 190, 0.6), { 0: { x: -10, y: 60 }, 180: { size: 1.1 }, 360: { size: 1 } }],
        beating(wing(0.78), 22, -1, -1),
        beating(wing(0.92), -20, 1, 1),
      ],
    },
  });

/** Sparks that rise around him. */
export const risingSparks = () =>
  glimmer({
    animation: {
      ms: 900,
      loop: true,
      pieces: [
        [shine(lights.fire, 90, 0.4), { 0: { y: 40 }, 450: { size: 1.15 }, 900: { size: 1 } }],
        ...[-58, 46, -24, 64, 10].map(
          (x, i): Piece => [
            needle(lights.fire, 20, 5),
            {
              [i * 100]: { x, y: 6, turn: -90, size: 0.5, alpha: 0 },
              [i * 100 + 120]: { size: 1, alpha: 1 },
              [i * 100 + 440]: { x: x * 0.8, y: 170, size: 0.4, alpha: 0 },
            },
          ],
        ),
      ],
    },
  });

/** A flame that stays behind for a moment where he has walked. */
export const footprint = () =>
  glimmer({
    animation: {
      ms: 620,
      pieces: [
        [shine(lights.fire, 60, 0.6), { 0: { size: 0.4 }, 120: { size: 1 }, 620: { alpha: 0 } }],
        [
          flame(lights.fire, 0.62),
          {
            0: { size: 0.2 },
            110: { size: [1, 1.15], ease: 'out' },
            220: { size: [1.06, 0.92], turn: 5 },
            340: { size: [0.92, 1.02], turn: -4 },
            620: { size: [0.4, 0.1], alpha: 0.4 },
          },
        ],
      ],
    },
  });
