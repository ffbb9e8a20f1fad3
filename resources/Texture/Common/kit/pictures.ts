import { iconPicture } from '#drawing/iconPicture';
import { coins, peach, spiritStone } from '#drawing/items';
import {
  type BarColour,
  type ButtonColour,
  barColours,
  barFill,
  brushStroke,
  button,
  buttonColours,
  cornered,
  energyDrop,
  filmMark,
  medallion,
  padlock,
  plaque,
  plate,
  plum,
  rays,
  redPoint,
  roundBox,
  sheet,
  sign,
  star,
  trough,
} from '#drawing/kit';
import { pointing } from '#drawing/motifs';
import type { Picture, Pictures } from '#drawing/Picture';
import { fill, glow, ink, line, linear, oval, paint, place, radial } from '#drawing/paint';
import { text } from '#drawing/text';

/** The building blocks of all screens. Every picture holds its outline and shadow: 6 units around, 12 below. */

type Slice = Picture['slice'];

const whole = (width: number, height: number, svg: string, slice?: Slice): Picture => ({ width, height, svg, slice });
/** A drawing made around 0,0. */
const centred = (width: number, height: number, svg: string): Picture => ({
  width,
  height,
  svg,
  box: [-width / 2, -height / 2, width, height],
});

const buttons: Pictures = Object.fromEntries(
  (Object.keys(buttonColours) as ButtonColour[]).flatMap(colour => [
    [`button_${colour}`, () => whole(200, 100, button(6, 6, 188, 82, colour), [30, 30, 30, 34])],
    [`button_${colour}_down`, () => whole(200, 100, button(6, 6, 188, 82, colour, true), [30, 30, 30, 34])],
  ]),
);

const bars: Pictures = Object.fromEntries(
  (Object.keys(barColours) as BarColour[]).map(colour => [
    `bar_${colour}`,
    () => whole(80, 24, barFill(0, 0, 80, 24, colour), [12, 11, 12, 11]),
  ]),
);

const tab = (on: boolean) =>
  plate(5, on ? 5 : 7, 130, on ? 58 : 54, {
    shape: roundBox,
    radius: 14,
    rim: on ? 5 : 3,
    outline: 4,
    shadow: false,
    floor: on
      ? [
          [0, '#ff7a55'],
          [1, '#b3263c'],
        ]
      : [
          [0, '#5f4f9c'],
          [1, '#372a6c'],
        ],
  });

/** The bottom tabs run out of the screen, so their lower corners are never seen. */
const bottomTab = (on: boolean) =>
  plate(5, 5, on ? 164 : 132, 200, {
    shape: roundBox,
    radius: 18,
    rim: on ? 6 : 3,
    outline: 4,
    shadow: false,
    floor: on
      ? [
          [0, '#ff8a5a'],
          [0.5, '#d93a33'],
          [0.85, '#8d1c37'],
        ]
      : [
          [0, '#5a4a9c'],
          [0.75, '#2c1f5e'],
        ],
  });

const knob = (colour: 'gold' | 'white') =>
  `<circle r="17" fill="${ink}"/>` + paint('M0,-14a14,14 0 1 0 .1,0Z', colour, { outline: 0, size: 0.4, moon: false });

/** A small switch: the knob stands right on jade or left on grey. */
const toggle = (on: boolean) => {
  const floor = linear(
    on
      ? [
          [0, '#14706f'],
          [1, '#39cfa8'],
        ]
      : [
          [0, '#1d1636'],
          [1, '#4a3f72'],
        ],
  );
  return (
    `${floor.definition}<path d="${roundBox(6, 6, 80, 38, 19)}" fill="${floor.url}" stroke="${ink}" stroke-width="10"/>` +
    `<path d="${roundBox(6, 6, 80, 38, 19)}" fill="${floor.url}" stroke="#d99a45" stroke-width="3"/>` +
    place(on ? 66 : 26, 25, 0, 1, knob(on ? 'gold' : 'white'))
  );
};

const tickBox = (on: boolean) =>
  plate(6, 6, 48, 48, {
    shape: roundBox,
    radius: 12,
    rim: 4,
    outline: 4,
    shadow: false,
    floor: [
      [0, '#1d1440'],
      [1, '#3a2a6b'],
    ],
  }) + (on ? place(31, 29, 0, 1, sign('check', 'jade', 0, 1.05)) : '');

const field = (w: number, h: number) =>
  `<path d="${roundBox(6, 6, w, h, 12)}" fill="#1d1440" stroke="${ink}" stroke-width="9"/>` +
  `<path d="${roundBox(6, 6, w, h, 12)}" fill="#241a4c" stroke="#8a72c8" stroke-width="2.5"/>` +
  fill(roundBox(10, 9, w - 8, 10, 5), '#0d0828', 0.45);

const speech = () => {
  const paper = linear([
    [0, '#fffaf0'],
    [1, '#f3dfb4'],
  ]);
  const shape =
    'M26,6H154A20,20 0 0 1 174,26V74A20,20 0 0 1 154,94H62L36,118L40,94H26A20,20 0 0 1 6,74V26A20,20 0 0 1 26,6Z';
  return (
    `${paper.definition}<path d="${shape}" fill="${ink}" stroke="${ink}" stroke-width="9" stroke-linejoin="round"/>` +
    `<path d="${shape}" fill="${paper.url}"/>` +
    line('M28,12H152', 3, '#fff', 0.9)
  );
};

const bossSeal = () =>
  paint('M0,-40L40,0L0,40L-40,0Z', 'red', { outline: 6, size: 0.6 }) +
  `<path d="M0,-30L30,0L0,30L-30,0Z" fill="none" stroke="#ffd66b" stroke-width="2.5" stroke-opacity=".8"/>` +
  text('首', 0, 13, { font: 'brush', size: 38, outline: 0, colour: '#fff3c8' });

const arrow = (turn: number) => () => centred(46, 46, sign('right', 'gold', turn, 1.15));

export default {
  // boards and signs
  board: () =>
    whole(
      300,
      300,
      plate(12, 12, 276, 270, { radius: 20, rim: 7, inside: line('M34,27H266', 2, '#a98be0', 0.6) }) +
        cornered(6, 6, 288, 282, 1.1),
      [52, 52, 52, 58],
    ),
  board_plain: () =>
    whole(120, 126, plate(6, 6, 108, 108, { radius: 14, rim: 4, outline: 4, floor: plum }), [26, 26, 26, 32]),
  sheet: () => whole(240, 240, sheet(3, 3, 234, 234), [30, 30, 30, 30]),
  plaque: () => whole(340, 104, plaque(170, 43, 240, 74), [90, 40, 90, 52]),
  plate: () =>
    whole(
      100,
      80,
      plate(5, 5, 90, 64, {
        shape: roundBox,
        radius: 14,
        rim: 3,
        outline: 3,
        floor: [
          [0, '#3a2a6b'],
          [1, '#21143f'],
        ],
      }),
      [22, 22, 22, 30],
    ),
  tooltip: () =>
    whole(
      100,
      86,
      plate(5, 5, 90, 70, {
        shape: roundBox,
        radius: 10,
        rim: 2,
        outline: 3,
        floor: [
          [0, '#251a4a'],
          [1, '#140c30'],
        ],
      }),
      [18, 18, 18, 26],
    ),
  bubble: () => whole(180, 124, speech(), [66, 30, 30, 50]),
  shade: () => whole(16, 16, fill('M0,0H16V16H0Z', '#0a0620', 0.74), [4, 4, 4, 4]),
  headline_ink: () => ({ ...whole(640, 190, brushStroke(530, 180)), box: [-320, -95, 640, 190] }),

  // what is pressed
  ...buttons,
  film: () => whole(44, 40, filmMark()),
  tab_on: () => whole(140, 70, tab(true), [24, 24, 24, 24]),
  tab_off: () => whole(140, 70, tab(false), [24, 24, 24, 24]),
  bottom_bar: () =>
    whole(
      40,
      148,
      fill('M0,8H40V148H0Z', '#21143f') +
        fill('M0,0H40V10H0Z', ink) +
        fill('M0,2H40V8H0Z', '#f0b940') +
        fill('M0,2H40V4H0Z', '#fff3b8'),
      [4, 12, 4, 4],
    ),
  bottom_tab_on: () => whole(174, 180, bottomTab(true), [30, 30, 30, 4]),
  bottom_tab_off: () => whole(142, 150, bottomTab(false), [30, 30, 30, 4]),
  plus: () =>
    centred(
      44,
      44,
      paint('M-17,-17h34v34h-34Z', 'jade', { outline: 3.5, size: 0.4 }) + line('M-8,0h16M0,-8v16', 5.5, '#fff'),
    ),
  minus: () =>
    centred(
      44,
      44,
      paint('M-17,-17h34v34h-34Z', 'indigo', { outline: 3.5, size: 0.4 }) + line('M-8,0h16', 5.5, '#fff'),
    ),
  close: () =>
    centred(
      64,
      64,
      place(
        0,
        0,
        0,
        0.64,
        medallion([
          [0, '#ff7a55'],
          [1, '#a5203a'],
        ]),
      ) + sign('cross', 'cream', 0, 0.95),
    ),
  arrow_right: arrow(0),
  arrow_down: arrow(90),
  arrow_left: arrow(180),
  arrow_up: arrow(270),
  better: () => centred(38, 40, sign('up', 'jade')),
  worse: () => centred(38, 40, sign('up', 'red', 180)),
  toggle_on: () => whole(92, 50, toggle(true)),
  toggle_off: () => whole(92, 50, toggle(false)),
  tick_on: () => whole(60, 60, tickBox(true)),
  tick_off: () => whole(60, 60, tickBox(false)),
  slider_trough: () => whole(80, 28, trough(6, 6, 68, 16), [14, 13, 14, 13]),
  slider_knob: () => centred(52, 52, place(0, 0, 0, 1.35, knob('gold'))),
  input: () => whole(112, 62, field(100, 50), [20, 24, 20, 24]),

  // bars and counters
  trough: () => whole(80, 36, trough(6, 6, 68, 24), [18, 17, 18, 17]),
  ...bars,
  chip: () =>
    whole(
      120,
      52,
      `<path d="${roundBox(4, 4, 112, 44, 22)}" fill="#160d33" fill-opacity=".86" stroke="${ink}" stroke-width="8"/>` +
        `<path d="${roundBox(4, 4, 112, 44, 22)}" fill="#2a1c58" stroke="#d99a45" stroke-width="2.5"/>` +
        fill(roundBox(14, 9, 92, 11, 5.5), '#fff', 0.1),
      [28, 25, 28, 25],
    ),
  // The sheet of all items would be a lot to load for these three.
  purse_stamina: () => iconPicture(peach()),
  purse_coins: () => iconPicture(coins()),
  purse_stones: () => iconPicture(spiritStone()),
  drop_full: () => centred(58, 70, energyDrop(true)),
  drop_empty: () => centred(58, 70, energyDrop(false)),
  star_on: () => centred(30, 30, place(0, 0.5, 0, 1.05, star(true))),
  star_off: () => centred(30, 30, place(0, 0.5, 0, 1.05, star(false))),

  // marks on other things
  red_point: () => centred(32, 32, redPoint()),
  lock: () => ({ ...whole(52, 64, padlock()), box: [-26, -34, 52, 64] }),
  check: () => centred(52, 46, sign('check', 'jade', 0, 1.1)),
  chosen: () =>
    whole(
      144,
      144,
      `<path d="${roundBox(6, 6, 132, 132, 24)}" fill="none" stroke="#ffc23c" stroke-width="11" stroke-opacity=".35"/>` +
        `<path d="${roundBox(6, 6, 132, 132, 24)}" fill="none" stroke="#fff3a0" stroke-width="6"/>`,
      [36, 36, 36, 36],
    ),
  finger: () => ({ ...centred(112, 126, pointing()), box: [-54, -58, 112, 126] }),
  medallion: () => centred(100, 102, place(0, -1, 0, 1, medallion())),
  boss_seal: () => centred(96, 96, bossSeal()),

  // lights and shadows
  rays: () => ({ ...centred(600, 600, rays(300, 16)), density: 1 }),
  glow: () => ({ ...centred(160, 160, glow(0, 0, 80, '#ffffff')), density: 1 }),
  shadow: () => {
    const soft = radial([
      [0, '#120c30', 0.55],
      [0.7, '#120c30', 0.42],
      [1, '#120c30', 0],
    ]);
    return { ...centred(160, 32, `${soft.definition}<ellipse rx="80" ry="16" fill="${soft.url}"/>`), density: 1 };
  },
  spark: () =>
    centred(
      40,
      40,
      fill('M0,-18L3.5,-3.5L18,0L3.5,3.5L0,18L-3.5,3.5L-18,0L-3.5,-3.5Z', '#fffbe0') + oval(0, 0, 3, 3, '#fff'),
    ),
} satisfies Pictures as Pictures;
