import type { Picture, Pictures } from '#drawing/Picture';
import { fill, glow, ink, line, oval, paint } from '#drawing/paint';
import { ribs } from '#drawing/regions/undawn';
import { moonFace, stars } from '#drawing/scenery';

const around = (half: number, svg: string, density = 1): Picture => ({
  width: 2 * half,
  height: 2 * half,
  box: [-half, -half, 2 * half, 2 * half],
  svg,
  density,
});

/** What stands in the skies of single places, and what flies there. */
export default {
  moon: () => around(125, moonFace()),
  halo: () => around(300, glow(0, 0, 300, '#ffffff', 0.8), 0.25),
  stars: () => ({ width: 1000, height: 600, svg: stars(5, 90, 1000, 600), density: 1 }),
  ribs: () => ({ width: 1200, height: 900, svg: ribs(), density: 0.6 }),

  petal: () =>
    around(14, fill('M-11,2C-8,-9 6,-11 12,-3C8,6 -4,10 -11,2Z', '#ffb4cc') + line('M-9,2L6,-3', 1.6, '#d8749c')),
  bubble: () =>
    around(
      16,
      oval(0, 0, 12, 12, '#bffff4', 0.16) +
        line('M0,-12a12,12 0 1 0 .1,0', 2, '#d8fff8', 0.8) +
        oval(-4, -5, 3, 2, '#ffffff', 0.9),
    ),
  /** A student of the Flying Head Academy, on his way to class. */
  head: () =>
    around(
      44,
      glow(0, 0, 44, '#7de8ff', 0.5) +
        paint('M-20,-12H20C24,6 16,24 0,26C-16,24 -24,6 -20,-12Z', 'bone', {
          outline: 3,
          size: 0.3,
          inside:
            oval(-8, 2, 4, 5, ink) +
            oval(8, 2, 4, 5, ink) +
            oval(-8, 1, 1.8, 2.4, '#7de8ff') +
            oval(8, 1, 1.8, 2.4, '#7de8ff') +
            line('M-5,15H5', 2, ink),
        }) +
        paint('M-24,-10V-20H-15V-32H15V-20H24V-10Z', 'indigo', { outline: 3, size: 0.3 }),
    ),
  /** A paper lantern that rises by its own warmth. */
  lantern: () =>
    around(
      50,
      glow(0, 4, 50, '#ff9a4a', 0.7) +
        paint('M-17,-22C-10,-32 10,-32 17,-22L13,22H-13Z', ['#ffe9a0', '#ff9a4a', '#c8483a'], {
          outline: 3,
          size: 0.3,
          moon: false,
        }),
    ),
} as Pictures;
