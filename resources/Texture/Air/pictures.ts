import type { Picture, Pictures } from '#drawing/Picture';
import { fill, glow, line, oval, place } from '#drawing/paint';
import { lantern } from '#drawing/scenery';

/** What stirs in the air of the regions, each around the point that it turns about. White things take their colour from whoever shows them. */
const small = (width: number, height: number, svg: string): Picture => ({
  width,
  height,
  box: [-width / 2, -height / 2, width, height],
  svg,
  density: 1,
});

export default {
  drop: () => small(20, 48, line('M5,-20L-5,20', 3, '#c4d4ff', 0.7)),
  glimmer: () => small(40, 40, glow(0, 0, 20, '#ffffff', 0.7) + oval(0, 0, 3.2, 3.2, '#ffffff')),
  puff: () =>
    small(
      110,
      90,
      fill(
        'M-44,18C-58,0 -40,-20 -24,-16C-20,-40 20,-42 26,-16C46,-22 56,4 40,18C24,32 -30,34 -44,18Z',
        '#ffffff',
        0.26,
      ) + line('M26,-16C14,-16 8,-4 18,2', 4, '#ffffff', 0.3),
    ),
  mist: () =>
    small(
      420,
      70,
      oval(-30, 0, 170, 13, '#ffffff', 0.5) +
        oval(50, -17, 120, 9, '#ffffff', 0.36) +
        oval(40, 18, 150, 9, '#ffffff', 0.42),
    ),
  paper: () =>
    small(
      40,
      40,
      place(
        0,
        0,
        0,
        [1, 0.7],
        `<circle r="14" fill="#f2ecd4" stroke="#6a6490" stroke-width="3"/><rect x="-4.5" y="-4.5" width="9" height="9" fill="#5a5684"/>`,
      ),
    ),
  leaf: () =>
    small(60, 24, fill('M-26,2C-12,-10 10,-9 26,2C10,9 -12,9 -26,2Z', '#5c9fb0') + line('M-24,2H18', 2, '#33609a')),
  lantern: () => small(124, 200, place(0, 38, 0, 0.62, line('M0,-60V-18', 3, '#2a1c4a') + lantern())),
} as Pictures;
