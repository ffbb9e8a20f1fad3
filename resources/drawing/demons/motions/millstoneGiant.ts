/*
 * Moves a walker built of stones through a grinding idle, a heavy walk, a two-fisted blow, a throw
 * of its top stone and a collapse. Idle and both attacks start and end in stand, while the walk
 * and the collapse spread it into their first key. In the attacks the event has the same time as
 * the key where the body comes forward, 750 and 1100, so neither may be moved alone. The throw
 * also swaps pictures: top gives way to carried at 420, carried goes at the event, and top is back
 * at 1700.
 */
import { gait } from '#drawing/rig/plans/biped';
import { standing, type WalkerMotion, type WalkerPose } from './walking';

/**
 * Works in the walk as a divisor: gait is given 70 / (.86 * 70 / 102), about 119, so a smaller
 * figure moves its legs faster for the same travel.
 */
export const SCALE = .86;
/**
 * Shares that divisor with SCALE; lowering either one raises the leg speed and leaves travel as it
 * is.
 */
export const WAIST = 70;
/**
 * Feeds both travel, 70 * 1.15 = 80.5 a cycle, and the leg speed, so the two change together. The
 * length of the cycle isn't shared: 1150 stands in ms and in gait, 1.15 in travel, and the second
 * half of the body keys lies 575 after the first, with the first hip value reversed.
 */
const SPEED = 70;

/**
 * The motions write their hand and foot values out in full, not as offsets from these, so a new
 * stance also needs the keys in between adjusted by hand.
 */
const hold: WalkerPose = { handL: [-12, .92], handR: [30, .9], footL: [-16, 0, 0], footR: [16, 0, 0] };
const stand = standing(hold);

/** Grinds a little flour out of the air. The stones turn against each other. */
const idle: WalkerMotion = {
  ms: 3200,
  loop: true,
  show: { face: [[0, 'open'], [2000, 'shut'], [2140, 'open']] },
  keys: [
    [0, stand],
    [800, { hip: [0, -6], twist: 9, lean: 2, handL: [-18, .9], handR: [36, .88] }, 'both'],
    [1600, { hip: [0, 0], twist: -9, lean: -1, handL: [-6, .94], handR: [24, .92] }, 'both'],
    [2400, { hip: [0, -6], twist: 7, lean: 2, handL: [-18, .9], handR: [36, .88] }, 'both'],
    [3200, stand, 'both'],
  ],
  late: { handL: 140, handR: 180 },
};

/** Every step shakes the pile. */
const walk: WalkerMotion = {
  ms: 1150,
  loop: true,
  travel: SPEED * 1.15,
  keys: [
    ...gait({ ms: 1150, speed: SPEED / (SCALE * WAIST / 102), ground: .66, land: 30, roll: [-6, 14],
      air: [[.3, -28, 18, 12], [.6, 4, 26, 0], [.9, 36, 12, -8]] }),
    [0, { ...stand, lean: 9, twist: 12, hip: [3, -3], handL: [-30, .92], handR: [48, .9] }],
    [80, { hip: [8, -16], squash: .05 }],
    [180, { hip: [7, -9], squash: .01 }],
    [400, { hip: [-8, 7], squash: -.02 }],
    [575, { lean: 3, twist: -12, hip: [-3, -3], handL: [14, .92], handR: [2, .9] }],
    [655, { hip: [-8, -16], squash: .05 }],
    [755, { hip: [-7, -9], squash: .01 }],
    [975, { hip: [8, 7], squash: -.02 }],
  ],
  late: { handL: 90, handR: 90 },
};

/** Lifts both fists over the top stone and becomes a mill. */
const pound: WalkerMotion = {
  ms: 1350,
  events: [[750, 'attack']],
  show: { face: [[0, 'open'], [240, 'angry'], [1140, 'open']] },
  keys: [
    [0, stand],
    [180, { hip: [4, -18], lean: 14, squash: .05, handL: [16, .8], handR: [30, .8] }, 'both'],
    [520, { hip: [-26, 6], lean: -20, squash: -.05, twist: -8, handL: [-150, 1], handR: [196, 1], footL: [-24, 0, 0], footR: [28, 20, -14] }, 'both'],
    [695, { hip: [-30, 7], lean: -23, handL: [-154, 1], handR: [202, 1], footR: [30, 26, -16] }],
    [750, { hip: [30, -28], lean: 34, squash: .1, twist: 8, handL: [-20, 1], handR: [56, 1], footL: [-28, 0, 18], footR: [46, 0, 0] }, 'in'],
    [800, { hip: [32, -36], lean: 38, squash: .04, handR: [44, 1] }, 'out'],
    [860, { squash: .07 }, 'both'],
    [1040, { hip: [31, -32], lean: 34, squash: .02, handL: [-16, .98], handR: [46, .98], footL: [-28, 0, 14], footR: [46, 0, 0] }],
    [1350, stand, 'both'],
  ],
};

/** Takes off the top stone. It doesn't brake. */
const bowl: WalkerMotion = {
  ms: 1900,
  events: [[1100, 'attack']],
  show: {
    face: [[0, 'open'], [240, 'angry'], [1600, 'open']],
    top: [[0, 'is'], [420, null], [1700, 'is']],
    carried: [[0, null], [420, 'is'], [1100, null]],
  },
  keys: [
    [0, stand],
    [280, { hip: [0, -14], lean: 8, squash: .05, handL: [-176, .72], handR: [180, .78] }, 'both'],
    [420, { hip: [0, -18], squash: .07, handL: [-178, .66], handR: [182, .74] }],
    [640, { hip: [-6, 8], lean: -8, squash: -.05, handL: [-178, .98], handR: [184, 1] }, 'out'],
    [900, { hip: [-34, -4], lean: -30, twist: -10, handL: [-190, .95], handR: [224, .98], footL: [-26, 0, 0], footR: [32, 20, -14] }, 'both'],
    [1040, { hip: [-38, -5], lean: -33, handR: [230, .98], footR: [34, 26, -16] }],
    [1100, { hip: [40, -36], lean: 44, squash: .08, twist: 10, handL: [-50, 1], handR: [34, 1], footL: [-34, 0, 24], footR: [56, 0, 0] }, 'in'],
    [1160, { hip: [46, -44], lean: 52, squash: .03, handR: [10, 1] }, 'out'],
    [1400, { hip: [42, -38], lean: 44, handR: [6, .96], handL: [-40, .96], footL: [-34, 0, 20], footR: [56, 0, 0] }],
    [1650, { ...stand, hip: [0, -6], lean: 4 }, 'both'],
    [1700, { squash: .06, hip: [0, -12] }, 'in'],
    [1900, stand, 'both'],
  ],
};

/** The pile comes down one stone after the other. */
const die: WalkerMotion = {
  ms: 1100,
  show: { face: [[0, 'angry'], [480, 'shut']] },
  keys: [
    [0, { ...stand, lean: -8 }],
    [160, { hip: [-16, 4], lean: -20, twist: -16, squash: -.04, handL: [-70, 1], handR: [110, 1], footR: [22, 16, -16] }, 'out'],
    [450, { hip: [6, -52], lean: 16, twist: 26, squash: .14, handL: [-30, 1], handR: [50, 1], footL: [-40, 0, 0], footR: [44, 0, 0] }, 'in'],
    [540, { hip: [6, -44], lean: 10, squash: .04 }, 'out'],
    [660, { hip: [6, -54], lean: 20, twist: 34, squash: .12 }, 'in'],
    [820, { hip: [6, -50], lean: 12, squash: .08, handL: [-20, 1], handR: [40, 1] }, 'both'],
    [1100, { hip: [6, -54], lean: 16, twist: 36, squash: .11 }, 'both'],
  ],
};

export const motions = { idle, walk, attack: pound, attack2: bowl, die };
