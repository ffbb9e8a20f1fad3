import type { JSX } from '#engine/jsx-runtime';
import type { Drift } from '#engine/visuals/Drift';

const art = 'Texture/Air/';
const night = 'Texture/BG/night/';
export type Stir = JSX.LibraryManagedAttributes<typeof Drift, unknown>;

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

const fireflies: Stir = {
  picture: `${art}glimmer`,
  tint: 0xffe27a,
  count: 18,
  from: [[0, 700, 1500, 220]],
  way: [90, -50],
  seconds: 8,
  swings: 2,
  sway: 26,
  fade: 0.4,
};

const falling = (tint: number): Stir => ({
  picture: `${art}glimmer`,
  tint,
  from: [[0, 280, 1500]],
  swings: 3,
  sway: 22,
  grow: [0.7, 0.7],
  fade: 0.08,
});

const rising = (tint: number): Stir => ({
  picture: `${art}glimmer`,
  tint,
  from: [[0, 890, 1500]],
  swings: 2,
  sway: 20,
  fade: 0.3,
});

const fluttering = {
  from: [[0, 300, 1500]],
  way: [-230, 590],
  seconds: 15,
  swings: 3,
  sway: 34,
  turn: 44,
  fade: 0.06,
} as const;

/** What falls or flies in places, whatever stands in them. */
export const weathers = {
  drizzle: { picture: `${art}drop`, count: 30, from: [[0, 200, 1500]], way: [-180, 760], seconds: 1.1, fade: 0.1 },
  rain: { picture: `${art}drop`, count: 56, from: [[0, 120, 1500]], way: [-330, 840], seconds: 0.8, fade: 0.1 },
  snow: { ...falling(0xffffff), count: 56, way: [-140, 620], seconds: 15 },
  ash: { ...falling(0xd8a8b8), count: 26, way: [-60, 620], seconds: 20 },
  /** Red, from the umbrella. */
  dust: { ...falling(0xff5a78), count: 40, way: [-60, 600], seconds: 22 },
  embers: { ...rising(0xff9a4a), count: 24, way: [60, -420], seconds: 8 },
  wisps: { ...rising(0x8ff8e0), count: 18, way: [150, -130], seconds: 9, grow: [1.6, 2.4], fade: 0.4 },
  leaves: { picture: `${art}leaf`, count: 8, ...fluttering },
  petals: { picture: `${night}petal`, count: 18, ...fluttering },
  paper: {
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
  bubbles: {
    picture: `${night}bubble`,
    count: 26,
    from: [[0, 880, 1500]],
    way: [30, -620],
    seconds: 9,
    swings: 4,
    sway: 16,
    grow: [0.4, 1.1],
    fade: 0.1,
  },
  mist: {
    picture: `${art}mist`,
    tint: 0xd4f2f8,
    count: 9,
    from: [[0, 800, 1500, 80]],
    way: [300, 0],
    seconds: 30,
    grow: [0.9, 1.2],
    fade: 0.4,
  },
  heads: {
    picture: `${night}head`,
    count: 6,
    from: [[0, 330, 1500, 190]],
    way: [700, 30],
    seconds: 22,
    swings: 5,
    sway: 30,
    turn: 9,
    fade: 0.08,
  },
  skyLanterns: {
    picture: `${night}lantern`,
    count: 12,
    from: [[0, 780, 1500, 60]],
    way: [90, -560],
    seconds: 30,
    swings: 2,
    sway: 14,
    turn: 5,
    grow: [0.9, 0.45],
    fade: 0.12,
  },
} satisfies Record<string, Stir>;

/** How each picture of a place breathes. Places are those of the drawing. */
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
  'map2_1/near': [fireflies],
  'map3_1/middle': [weathers.paper],
  'map4_1/middle': [weathers.mist],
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
    weathers.embers,
  ],
  'map6_1/middle': [weathers.dust],
  'map2_1/222': [smoke([[1110, 690]], 0xb8b0e0)],
  'map2_1/421': [
    smoke(
      [
        [1060, 730],
        [1110, 730],
      ],
      0xb0f090,
    ),
  ],
  'map5_1/453': [smoke([[1204, 400]], 0xc89090)],
  'map6_1/261': [
    smoke(
      [
        [730, 730],
        [770, 730],
      ],
      0xe8c0c8,
    ),
  ],
  clearing: [
    smoke([[556, 866]], 0xc8ccf4),
    { ...fireflies, from: [[0, 1000, 1000, 560]] },
    { picture: `${art}leaf`, count: 4, ...fluttering, from: [[0, 560, 1000]], way: [-200, 700], fade: 0.08 },
    { ...rising(0xff9a4a), count: 9, from: [[452, 1310, 70]], way: [40, -260], seconds: 3.6, sway: 12 },
  ],
  gallery: [
    {
      picture: `${art}lantern`,
      count: 2,
      from: [
        [174, 810],
        [826, 810],
      ],
      seconds: 5.2,
      turn: 6,
      grow: [1.45, 1.45],
      fade: 0,
    },
    { ...falling(0xe8b890), count: 26, from: [[0, 60, 1000]], way: [30, 760], seconds: 24, grow: [0.6, 0.6] },
  ],
  'tower1_1/middle': [
    { picture: `${art}glimmer`, tint: 0xc8d4ff, count: 24, from: [[0, 200, 1500, 300]], way: [50, 380], seconds: 26 },
  ],
  'secre1_1/middle': [
    { picture: `${art}glimmer`, tint: 0x8ff0c8, count: 24, from: [[0, 700, 1500, 200]], way: [40, -420], seconds: 20 },
  ],
};
