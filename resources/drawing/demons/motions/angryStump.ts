/*
 * Holds the timed poses of a walking stump that fights with the axe stuck in its own head. Keys
 * give a time in milliseconds and the controls that change there, while show lists swap pictures
 * at given times. Idle and chop begin and end in the same stand pose, so they join up with each
 * other without a jump. The walk lays its body keys over the leg keys that gait works out.
 */
import { gait } from '#drawing/rig/plans/biped';
import { standing, type WalkerMotion, type WalkerPose } from './walking';

/**
 * Also goes into the walk, together with WAIST: their product over 102 is about 0.62. Changing
 * either one alters the stride as well as the size.
 */
export const SCALE = .86;
export const WAIST = 74;
/**
 * The walk passes this on as travel unchanged, but gives gait the speed divided by that 0.62,
 * about 128. Both must come from this one number, or the feet would slide over the ground.
 */
const SPEED = 80;

/**
 * The resting hands and feet, with the feet 16 to either side of the middle. The last key of die
 * returns to neither; that motion ends lying down.
 */
const hold: WalkerPose = { handL: [-16, .9], handR: [34, .88], footL: [-16, 0, 0], footR: [16, 0, 0] };
/**
 * Shared by the keys, often spread first and then partly overridden, as in the start of walk,
 * which keeps the feet of other motions out of it.
 */
const stand = standing(hold);

/** Creaks as it breathes; the axe in its head itches. */
const idle: WalkerMotion = {
  ms: 3000,
  loop: true,
  show: { face: [[0, 'open'], [1700, 'shut'], [1830, 'open'], [2250, 'shut'], [2330, 'open']] },
  keys: [
    [0, stand],
    [700, { hip: [0, -7], lean: 2, squash: .025, handL: [-22, .88], handR: [40, .86] }],
    [1400, { hip: [0, 0], lean: -1, squash: -.01, handL: [-12, .92], handR: [30, .9] }],
    [1800, { lean: 4, head: 3, hip: [0, -4] }, 'both'],
    [2230, { lean: -7, handR: [60, .8] }, 'both'],
    [2320, { lean: 7, hip: [3, -6], squash: .03 }, 'in'],
    [2420, { lean: -4, hip: [-1, -2], squash: 0, handR: [46, .86] }, 'out'],
    [2540, { lean: 2, hip: [0, -2] }, 'both'],
    [3000, stand],
  ],
  late: { handL: 110, handR: 150 },
};

/** Tears one root after the other out of the ground. */
const walk: WalkerMotion = {
  ms: 1000,
  loop: true,
  travel: SPEED,
  keys: [
    ...gait({ ms: 1000, speed: SPEED / (SCALE * WAIST / 102), ground: .62, land: 32, roll: [-10, 20],
      air: [[.3, -26, 20, 20], [.6, 6, 30, 4], [.88, 38, 14, -14]] }),
    [0, { ...stand, lean: 9, twist: 10, hip: [4, -4], handL: [-38, .9], handR: [54, .86] }],
    [90, { hip: [9, -14], squash: .045 }],
    [330, { hip: [-7, 8], squash: -.03 }],
    [500, { lean: -1, twist: -10, hip: [-4, -4], handL: [20, .92], handR: [-6, .88] }],
    [590, { hip: [-9, -14], squash: .045 }],
    [830, { hip: [7, 8], squash: -.03 }],
  ],
  late: { handL: 70, handR: 70 },
};

/** Takes hold of the axe in its head, pulls, and it comes out with a jerk. Now somebody else is the wood. */
const chop: WalkerMotion = {
  ms: 1500,
  events: [[850, 'attack']],
  show: {
    face: [[0, 'open'], [170, 'angry'], [1280, 'open']],
    stuck: [[0, 'is'], [470, null], [1390, 'is']],
    weapon: [[0, null], [470, 'is'], [1390, null]],
  },
  keys: [
    [0, stand],
    [200, { hip: [-4, -10], lean: 10, squash: .05, handR: [172, .66], handL: [-40, .9] }, 'both'],
    [300, { lean: 4, handR: [170, .72] }, 'both'],
    [380, { lean: 13, hip: [-2, -14], squash: .07, handR: [172, .68] }, 'both'],
    [470, { lean: -12, hip: [-10, 4], squash: -.05, handR: [168, .92], blade: 205 }, 'in'],
    [640, { hip: [-30, 4], lean: -26, twist: -20, squash: -.04, handR: [208, 1], handL: [60, .9], blade: 246, footL: [-24, 0, 0], footR: [30, 22, -16] }, 'out'],
    [780, { hip: [-34, 4], lean: -29, handR: [213, 1], blade: 254, footR: [32, 26, -18] }],
    [850, { hip: [34, -26], lean: 30, twist: 10, squash: .09, handR: [70, 1], handL: [-90, 1], blade: 96, long: 1.12, footL: [-30, 0, 20], footR: [50, 0, 0] }, 'in'],
    [910, { hip: [38, -36], lean: 36, squash: .05, handR: [48, 1], blade: 82, long: 1 }, 'out'],
    [1110, { hip: [36, -32], lean: 32, squash: .02, handR: [50, .98], blade: 85, handL: [-80, .96], footL: [-30, 0, 16], footR: [50, 0, 0] }],
    [1300, { ...stand, hip: [2, -4], lean: -4, handR: [150, .94], blade: 178 }, 'both'],
    [1390, { hip: [0, -12], lean: 7, squash: .07, handR: [172, .72], blade: 200 }, 'in'],
    [1500, stand, 'both'],
  ],
};

/** Timber. */
const die: WalkerMotion = {
  ms: 1000,
  show: { face: [[0, 'angry'], [560, 'shut']] },
  keys: [
    [0, { ...stand, lean: -6 }],
    [130, { all: [0, 0, -9], lean: -8, squash: -.04, handL: [-20, 1], handR: [130, 1], footR: [20, 14, -20] }, 'out'],
    [260, { all: [0, 0, -13] }],
    [480, { all: [40, 92, -88], lean: 0, squash: .06, handL: [60, 1], handR: [110, 1], footL: [-16, 0, 0], footR: [16, 0, 0] }, 'in'],
    [570, { all: [32, 116, -80], squash: -.02, handL: [120, 1], handR: [140, 1] }, 'out'],
    [680, { all: [28, 92, -92], squash: .04 }, 'in'],
    [800, { all: [22, 92, -84], squash: 0, handL: [76, 1], handR: [96, 1] }, 'both'],
    [1000, { all: [24, 92, -88] }, 'both'],
  ],
};

/**
 * Both attacks are the same object, so an edit to chop changes both. In chop the axe in the head
 * disappears at 470, the moment the one in the hand appears, and they swap back at 1390. Those
 * times must stay equal, or there would be two axes or none. The attack event at 850 falls on the
 * key where the blade comes down.
 */
export const motions = { idle, walk, attack: chop, attack2: chop, die };
