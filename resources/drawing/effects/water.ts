/*
 * Builds water around a hero: a pair of waves and spreading rings that loop, and a splash that
 * runs once. The loops hide their seam in two ways: the waves return at 1400 to the pose they had
 * at 0, and a ring has faded out when its 800 milliseconds are over. Both waves come from one
 * crest drawing, which a negative width mirrors. The splash joins a light, an arch and a ring with
 * drops from spray, whose moments first pass through raised.
 */
import { drop } from '#drawing/motifs';
import { line, paint, place } from '#drawing/paint';
import type { Drawing } from '#drawing/rig/Rig';
import { glimmer, type Piece } from './glimmer';
import { raised } from './shots';
import { lights, ring, shine, spray } from './sparks';

/** Water that follows the hero, and what it leaves behind when he is gone. */

/** It rises from 0,0 to the right and curls away from him. */
const crest =
  (size: number): Drawing =>
  () =>
    place(
      0,
      0,
      0,
      size,
      paint('M0,18C34,4 44,-40 40,-80C36,-130 92,-152 132,-112C108,-120 92,-106 98,-82C108,-36 70,26 0,18Z', 'blue', {
        outline: 5,
        size: 0.6,
      }) + line('M26,8C56,-6 66,-46 62,-84C60,-108 82,-126 104,-122M48,4C72,-14 84,-44 80,-76', 5, '#f2ffff', 0.85),
    );

/** Two waves rear up behind his back. */
export const waterWings = () =>
  glimmer({
    animation: {
      ms: 1400,
      loop: true,
      pieces: [
        [shine(lights.moon, 170, 0.5), { 0: { y: 40 }, 700: { size: 1.1 }, 1400: { size: 1 } }],
        [
          crest(0.95),
          {
            0: { x: 8, y: 0, size: [1, 1], turn: 10 },
            800: { y: 6, size: [1.05, 1.08], turn: 0, ease: 'both' },
            1400: { y: 0, size: [1, 1], turn: 10, ease: 'both' },
          },
        ],
        [
          crest(1.2),
          {
            0: { x: -8, y: 0, size: [-1, 1], turn: -10 },
            600: { y: 6, size: [-1.05, 0.94], turn: 2, ease: 'both' },
            1400: { y: 0, size: [-1, 1], turn: -10, ease: 'both' },
          },
        ],
      ],
    },
  });

/** Rings on the water that he seems to stand on. */
export const ripples = () =>
  glimmer({
    animation: {
      ms: 1200,
      loop: true,
      pieces: [0, 400].map(
        (at): Piece => [
          ring(lights.moon, 96, 11),
          { [at]: { y: 2, size: [0.2, 0.05], alpha: 1 }, [at + 800]: { size: [1.25, 0.3], alpha: 0, ease: 'out' } },
        ],
      ),
    },
  });

/**
 * An arch 140 wide and 100 high with both feet on y 0, so that a change of height alone leaves the
 * feet where they are. The first two strokes follow the same path and must be changed together: 26
 * under 16 leaves a dark border of 5 on either side. The third is a highlight on the left half.
 */
const curl: Drawing = () =>
  line('M-70,0C-60,-60 -30,-96 0,-100C30,-96 60,-60 70,0', 26, '#1b3f9e', 0.9) +
  line('M-70,0C-60,-60 -30,-96 0,-100C30,-96 60,-60 70,0', 16, '#3fa2f2') +
  line('M-58,-20C-48,-62 -24,-84 0,-87', 5, '#e6fbff');

/** Where somebody stood there is only a splash. */
export const splash = () =>
  glimmer({
    animation: {
      ms: 560,
      pieces: [
        [shine(lights.moon, 110, 0.7), { 0: { y: 60, size: 0.4 }, 120: { size: 1.2 }, 520: { alpha: 0 } }],
        [curl, { 0: { size: [0.4, 0.3] }, 130: { size: [1, 1.5], ease: 'out' }, 420: { size: [1.5, 0.2], alpha: 0 } }],
        [ring(lights.moon, 110, 14), { 60: { size: [0.3, 0.08] }, 520: { size: [1.3, 0.34], alpha: 0, ease: 'out' } }],
        ...spray(() => place(0, 0, 90, 0.42, drop()), 7, 120, 500).map(
          ([drawing, moments]): Piece => [drawing, raised(moments, 80)],
        ),
      ],
    },
  });
