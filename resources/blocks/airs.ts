import type { JSX } from '#engine/jsx-runtime';
import type { Drift } from '#engine/visuals/Drift';

const art = 'Texture/Air/';
type Stir = JSX.LibraryManagedAttributes<typeof Drift, unknown>;

/** Where lanterns hang on a slack string. */
const along = (left: number, right: number, y: number) =>
  [0.18, 0.4, 0.62, 0.84].map(part => [left + (right - left) * part, y + 140 * part * (1 - part)] as const);

const smoke = (chimneys: Drift['from'], tint: number): Stir => ({
  picture: `${art}puff`,
  tint,
  from: chimneys,
  count: 5 * chimneys.length,
  way: [34, -190],
  seconds: 9,
  sway: 10,
  turn: 14,
  grow: [0.16, 0.8],
  fade: 0.3,
});

/** How each region breathes, by the picture before which it does. Places are those of the drawing. */
export const airs: Record<string, readonly Stir[]> = {
  'map1_1/sky': [
    { picture: `${art}drop`, count: 16, from: [[780, 486, 170]], way: [-80, 320], seconds: 0.9, fade: 0.1 },
  ],
  'map1_1/middle': [smoke([[753, 670]], 0xc8ccf4)],
  'map2_1/middle': [
    {
      picture: `${art}lantern`,
      count: 8,
      from: [...along(440, 760, 640), ...along(1080, 1300, 650)],
      seconds: 4.6,
      turn: 5,
      fade: 0,
    },
    {
      picture: `${art}leaf`,
      count: 2,
      from: [[0, 420, 1500]],
      way: [-260, 480],
      seconds: 16,
      swings: 3,
      sway: 40,
      turn: 40,
      fade: 0.05,
    },
  ],
  'map2_1/near': [
    {
      picture: `${art}glimmer`,
      tint: 0xffe27a,
      count: 18,
      from: [[0, 700, 1500, 220]],
      way: [90, -50],
      seconds: 8,
      swings: 2,
      sway: 26,
      fade: 0.4,
    },
  ],
  'map3_1/middle': [
    {
      picture: `${art}paper`,
      count: 26,
      from: [[0, 330, 1500]],
      way: [-170, 590],
      seconds: 19,
      swings: 4,
      sway: 26,
      turn: 40,
      grow: [0.6, 0.6],
      fade: 0.06,
    },
  ],
  'map4_1/middle': [
    {
      picture: `${art}mist`,
      tint: 0xd4f2f8,
      count: 9,
      from: [[0, 800, 1500, 80]],
      way: [300, 0],
      seconds: 30,
      grow: [0.9, 1.2],
      fade: 0.4,
    },
  ],
  'map5_1/middle': [
    smoke(
      [
        [553, 496],
        [700, 655],
        [820, 715],
        [877, 530],
        [1440, 680],
      ],
      0xe0a8a8,
    ),
    {
      picture: `${art}glimmer`,
      tint: 0xff9a4a,
      count: 24,
      from: [[0, 900, 1500]],
      way: [60, -420],
      seconds: 8,
      swings: 2,
      sway: 20,
      fade: 0.3,
    },
  ],
  'map6_1/middle': [
    {
      picture: `${art}glimmer`,
      tint: 0xff5a78,
      count: 40,
      from: [[0, 300, 1500]],
      way: [-60, 600],
      seconds: 22,
      swings: 3,
      sway: 18,
      grow: [0.7, 0.7],
      fade: 0.1,
    },
  ],
  'tower1_1/middle': [
    { picture: `${art}glimmer`, tint: 0xc8d4ff, count: 24, from: [[0, 200, 1500, 300]], way: [50, 380], seconds: 26 },
  ],
  'secre1_1/middle': [
    { picture: `${art}glimmer`, tint: 0x8ff0c8, count: 24, from: [[0, 700, 1500, 200]], way: [40, -420], seconds: 20 },
  ],
};
