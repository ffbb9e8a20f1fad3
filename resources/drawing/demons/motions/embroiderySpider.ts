/*
 * Gives a crawler figure its idling, walking, shooting and dying motions as timed poses. The idle
 * and the shot begin and end on the shared rest pose, so they join without a jump, while the death
 * starts from a tilted rest and ends collapsed. The walk takes its legs from scuttle and adds the
 * bobbing of the body. Repeated gestures, the stitches and the winding, are generated from short
 * lists of times.
 */
import type { Motion, Pose } from '#drawing/rig/Motion';
import { type Crawler, crawlerControls, scuttle } from '#drawing/rig/plans/crawler';

/**
 * CrawlerMotion['keys'][number], used below, is the type of a single key. The callbacks that build
 * keys need it: without it TypeScript would read [ms, pose, 'both'] as an array of mixed values
 * and not as a key.
 */
type CrawlerMotion = Motion<Crawler>;
/**
 * Divides the walking speed for scuttle, 80 / .66 or about 121, while travel stays at 80 * .52 =
 * 41.6 per loop. The 80 is written in both places and has to be changed in both.
 */
export const SCALE = .66;

/**
 * The same object as crawlerControls, not a copy, so it must not be written to. The motions here
 * just refer to it or spread it.
 */
const rest: Pose<Crawler> = crawlerControls;

/** One stitch, another stitch; then it leans back and looks at the whole. */
const idle: CrawlerMotion = {
  ms: 3000,
  loop: true,
  show: { eye: [[0, 'open'], [1900, 'shut'], [2020, 'open']] },
  keys: [
    [0, rest],
    ...[250, 750, 1250].flatMap((ms): CrawlerMotion['keys'][number][] => [
      [ms, { near1: [14, 44], at: [0, 2], look: [5, 2] }, 'both'],
      [ms + 200, { near1: [-16, 62], at: [0, -3], look: [2, 5] }, 'both'],
    ]),
    [1650, { near1: [0, 0], at: [0, 0] }, 'both'],
    [1900, { at: [-8, 8], pitch: -10, look: [0, 0] }, 'both'],
    [2300, { at: [-9, 8], pitch: -12, look: [-4, 3] }],
    [2650, { pitch: 6, at: [2, -4], look: [4, 2] }, 'both'],
    [3000, rest, 'both'],
  ],
};

/** On the points of its needles. */
const walk: CrawlerMotion = {
  ms: 520,
  loop: true,
  travel: 80 * .52,
  keys: [
    ...scuttle(520, 80 / SCALE, 26),
    [0, { at: [0, -4], pitch: 6, squash: .02 }],
    [130, { at: [0, 6], pitch: 2, squash: -.02 }],
    [260, { at: [0, -4], pitch: -2, squash: .02 }],
    [390, { at: [0, 6], pitch: 2, squash: -.02 }],
  ],
};

/** Winds the thread round both fore needles, faster and faster, and lets the ball fly. */
const wind = (ms: number, i: number): CrawlerMotion['keys'][number] => [
  ms, i % 2 ? { near1: [14, 76], far1: [0, 46] } : { near1: [-2, 48], far1: [18, 78] }, 'both',
];
/**
 * The winding speeds up because the gaps between its times shrink: 70, 65, 60, 55, 50 ms. map
 * hands wind the index as i, so 280 (i = 0) lifts the far needle, 350 the near one, and so on in
 * turn. The key at 560 falls among them but names just at and pitch, which wind leaves alone. At
 * 800 three things meet: the event, the yarn vanishing and the lunge from -33 to 24. Move them
 * together.
 */
const shoot: CrawlerMotion = {
  ms: 1250,
  events: [[800, 'attack']],
  show: {
    eye: [[0, 'open'], [240, 'angry'], [1080, 'open']],
    yarn: [[0, null], [260, 'small'], [420, 'middle'], [560, 'big'], [800, null]],
  },
  keys: [
    [0, rest],
    [200, { at: [-6, -8], pitch: 8, near1: [0, 50], far1: [10, 60] }, 'out'],
    ...[280, 350, 415, 475, 530, 580].map(wind),
    [560, { at: [-10, 6], pitch: -8 }],
    [700, { at: [-30, 10], pitch: -26, squash: -.03, near1: [-34, 120], far1: [-26, 124] }, 'out'],
    [760, { at: [-33, 10], pitch: -29, near1: [-38, 124], far1: [-30, 128] }],
    [800, { at: [24, -6], pitch: 20, squash: .05, near1: [54, 70], far1: [60, 78] }, 'in'],
    [860, { at: [28, -10], pitch: 24, near1: [52, 40], far1: [58, 48] }, 'out'],
    [1000, { at: [22, -6], pitch: 15, squash: 0, near1: [20, 0], far1: [22, 0] }, 'both'],
    [1250, rest, 'both'],
  ],
};

/** The needles give way one after the other, and the hoop rolls over. */
const die: CrawlerMotion = {
  ms: 900,
  show: { eye: [[0, 'angry'], [360, 'shut']] },
  keys: [
    [0, { ...rest, pitch: -8 }],
    [170, { at: [-10, 30], pitch: -30, near1: [30, 70], near2: [10, 50], near3: [-20, 66], far1: [40, 70], far2: [10, 60], far3: [-26, 70] }, 'out'],
    [400, { at: [-16, -20], pitch: -62, squash: .08, near1: [50, 16], near2: [26, 4], near3: [-40, 10], far1: [56, 24], far2: [40, 10], far3: [-46, 14] }, 'in'],
    [490, { at: [-16, -8], pitch: -70, squash: -.02 }, 'out'],
    [600, { at: [-18, -20], pitch: -80, squash: .04 }, 'in'],
    [900, { at: [-18, -20], pitch: -74, squash: .02, near1: [56, 6], far1: [62, 12], near3: [-46, 2], far3: [-50, 6] }, 'both'],
  ],
};

/**
 * Both attacks share one object. The shot and the death do not loop; the death's last key leaves
 * the body at pitch -74, with no way back to rest.
 */
export const motions = { idle, walk, attack: shoot, attack2: shoot, die };
