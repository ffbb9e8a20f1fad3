/*
 * Animates a lidded thing that snaps at others and can hide under its own lid. Ajar is its resting
 * pose and shut its hiding one. Defend leads from the first to the second and defend2 back again,
 * so the two are meant to run in that order. The attack starts and ends on ajar, and its event at
 * 500 falls on the key where the lid claps to 0.
 */
import { seated, type ThingKey, type ThingMotion, type ThingPose, tipping, waddling } from './things';

/**
 * Read by waddling as well, so the walk follows a change of size.
 */
export const SCALE = .66;

/** As far as it dares to open. */
const ajar: ThingPose = { ...seated, lid: 25 };

/**
 * The lid drops from 26 to 2 within 60 ms, at 1760, then opens a crack of 9 while the look goes
 * from -8 to 8.
 */
const idle: ThingMotion = {
  ms: 3000,
  loop: true,
  show: { eye: [[0, 'open'], [1400, 'shut'], [1510, 'open']] },
  keys: [
    [0, ajar],
    [700, { squash: .02, lid: 29, look: [4, 0] }],
    [1300, { squash: -.01, lid: 26, look: [6, 0] }],
    // somebody asked who did it
    [1700, { lid: 26, look: [6, 0] }],
    [1760, { lid: 2, squash: .07 }, 'in'],
    [1810, { lid: 4, squash: .02 }, 'out'],
    [2150, { lid: 3, squash: 0 }],
    [2500, { lid: 9, look: [-8, 0] }, 'both'],
    [2700, { lid: 9, look: [8, 0] }, 'both'],
    [3000, ajar, 'both'],
  ],
};

/** Opens as wide as it can and claps shut on the nearest nose. */
const clap: ThingMotion = {
  ms: 950,
  events: [[500, 'attack']],
  show: { eye: [[0, 'open'], [120, 'angry'], [820, 'open']], clang: [[0, null], [500, 'is'], [700, null]] },
  fade: { clang: [[500, 1], [580, 1], [700, 0]] },
  keys: [
    [0, ajar],
    [150, { squash: .07, lid: 3, tilt: 5 }, 'out'],
    [380, { at: [-30, 8], tilt: -20, squash: -.04, lid: 66, footL: [0, 0, 0], footR: [10, 14, -20] }, 'out'],
    [455, { at: [-33, 9], tilt: -23, lid: 72, footR: [10, 18, -24] }],
    [500, { at: [48, 10], tilt: 16, squash: .08, lid: 0, hang: 1, footL: [-4, -4, 10], footR: [4, -2, -10] }, 'in'],
    [550, { at: [52, 4], tilt: 20, squash: -.03, lid: 15 }, 'out'],
    [600, { at: [50, 0], tilt: 15, squash: .04, lid: 2 }, 'in'],
    [740, { at: [30, 12], tilt: -4, squash: -.03, lid: 12, hang: .5 }, 'both'],
    [850, { at: [6, 0], tilt: 3, squash: .05, lid: 16, hang: 0, footL: [0, 0, 0], footR: [0, 0, 0] }, 'in'],
    [950, ajar, 'both'],
  ],
};

/** Jumps, draws in its feet, and is a lid. */
const shut: ThingPose = { at: [0, -17], tilt: 0, squash: 0, lid: 0, hang: 1, footL: [10, 16, 0], footR: [-10, 16, 0], look: [0, 0] };
/**
 * Ends exactly on shut with the eye shut, which is how defend2 begins. Change one end and the
 * other has to follow, or the figure jumps between them. The squash of .13 at 270 comes after the
 * spread, since shut would otherwise reset it to 0.
 */
const defend: ThingMotion = {
  ms: 400,
  show: { eye: [[0, 'angry'], [250, 'shut']] },
  keys: [
    [0, ajar],
    [160, { at: [0, 26], squash: -.07, lid: 40 }, 'out'],
    [270, { ...shut, squash: .13 }, 'in'],
    [330, { squash: -.02, lid: 5 }, 'out'],
    [400, shut, 'in'],
  ],
};
/**
 * Four tilts 55 ms apart: shiver(180) gives -2 at 180, 2 at 235, -2 at 290 and 2 at 345. It stops
 * at 2, so the caller has to bring tilt back to 0.
 */
const shiver = (ms: number): ThingKey[] => [0, 1, 2, 3].map(i => [ms + i * 55, { tilt: i % 2 ? 2 : -2 }, 'both']);
/**
 * The keys at 430 and 2160 level the tilt after each shiver. The one at 1150 keeps the lid at 0
 * until then, so it begins to lift only once the eye is open. Spreading shut again at 2160 also
 * clears the look left over from 1720.
 */
const defend2: ThingMotion = {
  ms: 2600,
  show: { eye: [[0, 'shut'], [1150, 'open'], [1800, 'shut'], [2380, 'open']] },
  keys: [
    [0, shut],
    ...shiver(180),
    [430, { tilt: 0 }],
    [1150, { lid: 0 }],
    [1330, { lid: 9, look: [7, 0] }, 'both'],
    [1560, { lid: 9, look: [-7, 0] }, 'both'],
    [1720, { lid: 9, look: [7, 0] }, 'both'],
    [1790, { lid: 0, squash: .05 }, 'in'],
    [1860, { squash: 0 }, 'out'],
    ...shiver(1900),
    [2160, { ...shut, tilt: 0 }],
    [2380, { ...ajar, at: [0, 12], squash: -.06, lid: 30 }, 'out'],
    [2480, { ...ajar, squash: .06, lid: 10 }, 'in'],
    [2600, ajar, 'both'],
  ],
};

/**
 * Walk and die get a lid of their own, 18 and 17, between shut at 0 and ajar at 25.
 */
export const motions = {
  idle,
  walk: waddling(620, 80, SCALE, 9, { lid: 18 }),
  attack: clap,
  attack2: clap,
  defend,
  defend2,
  die: tipping(-34, { lid: 17 }),
};
