/*
 * Builds the timed key tables for a winged figure that works with a mallet and a chisel. Its poses
 * start from one hold, which ease turns into rest; beats adds the wing flaps and stroke the blows,
 * and both return lists of keys that a motion spreads among its own. Those lists overlap in time,
 * so a keys array here is not sorted by time. Events and pictures carry their own times and have
 * to be moved by hand together with the keys.
 */
import type { Key, Motion } from '#drawing/rig/Motion';
import { drifterControls } from '#drawing/rig/plans/drifter';
import { type DrifterPose, ease } from './drifting';

/**
 * The keys below drive wings from -36 to 60, both reached in die.
 */
export const thunderControls = {
  ...drifterControls,
  /** Wings, raised above 0. */
  wings: 0,
};
type ThunderMotion = Motion<typeof thunderControls>;
type ThunderKey = Key<typeof thunderControls>;

/** The mallet in the near hand, the chisel in the far one. */
const hold: DrifterPose = { handL: [-18, .8], handR: [64, .8], heldL: 212, heldR: 96 };
/**
 * Idle and the attack open and close on this pose, and die starts from it. Walk uses ease(hold)
 * alone and takes its wings from beats.
 */
const rest = { ...ease(hold), wings: 20 };

/**
 * Splits ms into count equal flaps: wings up at the start of each, down after 40 % of it, when the
 * body is lifted by 15. Pass down as a positive number, since it is negated here. No key is made
 * at ms itself.
 */
const beats = (ms: number, count: number, up: number, down: number): ThunderKey[] =>
  Array.from({ length: count }, (_, i): ThunderKey[] => {
    // For beats(3000, 5, 26, 24) and i = 2 this is 1200, and the down key follows at 1200 + 600 *
    // .4 = 1440.
    const start = (i * ms) / count;
    return [
      [start, { wings: up, at: [0, 0] }, 'both'],
      [start + (ms / count) * .4, { wings: -down, at: [0, 15] }, 'both'],
    ];
  }).flat();

/** Practises the stroke, misses, hits his thumb. */
const idle: ThunderMotion = {
  ms: 3000,
  loop: true,
  show: { face: [[0, 'open'], [2060, 'shut'], [2500, 'open']] },
  keys: [
    ...beats(3000, 5, 26, 24),
    [0, rest],
    [600, { tilt: 3, head: 4, handL: [-26, .8], heldL: 218 }],
    [1300, { head: 14, handR: [88, .66], heldR: 100, handL: [96, .7], heldL: 170 }, 'both'],
    [1800, { head: 15, handL: [132, .8], heldL: 206 }, 'both'],
    [1960, { handL: [92, .74], heldL: 128 }, 'in'],
    [2060, { tilt: -10, head: -16, handR: [150, .7], heldR: 150, handL: [40, .8] }, 'out'],
    ...[2150, 2230, 2310, 2390].map((ms, i): ThunderKey => [ms, { handR: [i % 2 ? 160 : 134, .7] }, 'both']),
    [3000, rest, 'both'],
  ],
};

/**
 * Travel is speed times seconds, 110 * .56 = 61.6 a loop, so a new ms needs a new .56 as well.
 */
const walk: ThunderMotion = {
  ms: 560,
  loop: true,
  travel: 110 * .56,
  keys: [...beats(560, 1, 36, 32), [0, { ...ease(hold), tilt: 14, head: 6, handL: [-50, .86], handR: [40, .84] }], [280, { tilt: 9, head: 3, handL: [-40, .86], handR: [50, .84] }]],
};

/** Mallet on chisel: one, two, and the third is off key. */
const stroke = (ms: number, force: number): ThunderKey[] => [
  [ms - 110, { tilt: -12 - force * 4, head: -8, handL: [168 + force * 10, .95], heldL: 214, wings: 40 + force * 8 }, 'out'],
  [ms, { tilt: 12 + force * 4, head: 10, squash: .05, handL: [84, .86], heldL: 108, wings: -26 - force * 6 }, 'in'],
  [ms + 60, { squash: 0, heldL: 126, handL: [96, .86] }, 'out'],
];
/**
 * The blows at 600, 850 and 1150 stand in three places, the events, the spark pictures and the
 * stroke calls, and attackCount announces the same three. Force 1.6 leans the last one to 12 + 6.4
 * = 18.4. The extra key at 1150 sets only at, which stroke leaves alone, so the two do not
 * compete.
 */
const thunder: ThunderMotion = {
  ms: 1500,
  events: [[150, 'attackCount', 3], [600, 'attack'], [850, 'attack'], [1150, 'attack']],
  order: [[200, 'mallet arm_l fore_l hand_l', 'head'], [1240]],
  show: {
    face: [[0, 'open'], [200, 'angry'], [1300, 'open']],
    spark: [[0, null], [600, 'is'], [700, null], [850, 'is'], [950, null], [1150, 'is'], [1280, null]],
  },
  keys: [
    [0, rest],
    [280, { at: [-18, 20], tilt: -10, handR: [92, .84], heldR: 94, handL: [150, .9], heldL: 190, wings: 50 }, 'out'],
    ...stroke(600, 0),
    ...stroke(850, .6),
    ...stroke(1150, 1.6),
    [1150, { at: [6, 10] }, 'in'],
    [1270, { at: [-22, 16], tilt: -12, wings: 30 }, 'out'],
    [1500, rest, 'both'],
  ],
};

/**
 * Does not return to rest: the fall reaches tilt -82 at 410, bounces to -78, drops to -92 and
 * stays at -88.
 */
const die: ThunderMotion = {
  ms: 850,
  show: { face: [[0, 'angry'], [400, 'shut']] },
  keys: [
    [0, { ...rest, tilt: -8 }],
    [160, { at: [-16, 36], tilt: -34, squash: -.05, head: -20, handL: [-130, 1], handR: [150, 1], wings: 60 }, 'out'],
    [410, { at: [-6, -54], tilt: -82, squash: .06, head: -70, handL: [-80, .9], handR: [90, .9], wings: -20 }, 'in'],
    [500, { at: [-6, -40], tilt: -78, squash: -.03, wings: 20 }, 'out'],
    [600, { at: [-6, -54], tilt: -92, squash: .04, head: -84, wings: -30 }, 'in'],
    [850, { at: [-6, -54], tilt: -88, squash: .01, head: -80, handL: [-60, .8], handR: [70, .8], wings: -36 }, 'both'],
  ],
};

export const motions: Record<string, ThunderMotion> = { idle, walk, attack: thunder, attack2: thunder, die };
