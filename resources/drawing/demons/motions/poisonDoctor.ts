/*
 * Moves a figure bent under a shoulder pole, and has it lob a jar as its attack. One hold pose
 * feeds everything: standing turns it into the start and end of idle and lob, walk spreads the
 * result into its first key, and toppling receives hold itself to build the death. The lob ties
 * three tracks to one moment, since at 900 ms the event fires, the dose picture goes away and the
 * arm reaches its throwing key.
 */
import { gait } from '#drawing/rig/plans/biped';
import { standing, toppling, type WalkerMotion, type WalkerPose } from './walking';

export const SCALE = .84;
export const WAIST = 100;
/**
 * At SCALE .84 and WAIST 100 the divisor in walk is about .824, so gait gets roughly 97.1, while
 * travel is 80 * .62 = 49.6 a loop. The 620 ms length appears in ms, in the gait call and as .62,
 * and the three must agree.
 */
const SPEED = 80;

/** Bent under the pole; the near hand holds it on the shoulder. */
const hold: WalkerPose = { lean: 15, head: 6, handL: [66, .5], handR: [30, .86], footL: [-14, 0, 0], footR: [18, 0, 0] };
/**
 * The body keys of walk start from this pose and come in two halves 310 ms apart: the dips at 70
 * and 210 return at 380 and 520, one set for each step.
 */
const stand = standing(hold);

/** Shifts the pole, sniffs at a jar, writes nothing down. */
const idle: WalkerMotion = {
  ms: 3200,
  loop: true,
  show: { face: [[0, 'open'], [1700, 'shut'], [1820, 'open']] },
  keys: [
    [0, stand],
    [700, { hip: [0, -8], lean: 18, squash: .015, handR: [36, .84] }],
    [1300, { hip: [0, 0], lean: 14, squash: 0, handR: [26, .88] }],
    [1650, { hip: [2, 4], lean: 8, head: -4, squash: -.02, handL: [72, .56] }, 'both'],
    [1780, { hip: [2, -10], lean: 18, head: 10, squash: .03, handL: [66, .48] }, 'in'],
    [1950, { hip: [1, -4], lean: 15, head: 6, squash: 0 }, 'out'],
    [2400, { head: 14, handR: [96, .7] }, 'both'],
    [2750, { head: 16, handR: [98, .68] }],
    [3200, stand, 'both'],
  ],
  late: { head: 70 },
};

/** The jars decide the rhythm: he trips along under them. */
const walk: WalkerMotion = {
  ms: 620,
  loop: true,
  travel: SPEED * .62,
  keys: [
    ...gait({ ms: 620, speed: SPEED / (SCALE * WAIST / 102), ground: .58, land: 24, roll: [-12, 30],
      air: [[.3, -24, 16, 36], [.6, 8, 20, 10], [.88, 32, 8, -16]] }),
    [0, { ...stand, lean: 19, head: 8, hip: [2, -7], handR: [50, .86] }],
    [70, { hip: [2, -13], squash: .025 }],
    [210, { hip: [2, 6], squash: -.02 }],
    [310, { lean: 16, head: 5, hip: [2, -7], handR: [14, .86] }],
    [380, { hip: [2, -13], squash: .025 }],
    [520, { hip: [2, 6], squash: -.02 }],
  ],
  late: { head: 40, handR: 50 },
};

/** Takes a jar, shakes it at his ear, nods, and prescribes it from far away. */
const lob: WalkerMotion = {
  ms: 1450,
  events: [[900, 'attack']],
  show: { face: [[0, 'open'], [330, 'shut'], [560, 'angry'], [1220, 'open']], dose: [[0, null], [220, 'is'], [900, null]] },
  keys: [
    [0, stand],
    [220, { hip: [0, -22], lean: 30, head: 18, squash: .04, handR: [10, 1] }, 'both'],
    [370, { hip: [-2, 2], lean: 8, head: 14, squash: -.01, handR: [150, .62] }, 'both'],
    [430, { handR: [140, .58] }, 'both'],
    [490, { handR: [152, .64] }, 'both'],
    [550, { handR: [140, .58] }, 'both'],
    [760, { hip: [-30, -8], lean: -16, head: -12, handR: [-70, 1], footL: [-24, 0, 0], footR: [28, 16, -16] }, 'both'],
    [850, { hip: [-33, -9], lean: -19, head: -15, handR: [-76, 1], footR: [30, 20, -18] }],
    [900, { hip: [20, 6], lean: 4, head: -12, squash: -.06, handR: [126, 1], footL: [-28, 0, 36], footR: [34, 0, 0] }, 'in'],
    [970, { hip: [24, 4], lean: 8, head: -14, squash: -.02, handR: [160, 1] }, 'out'],
    [1180, { hip: [20, -4], lean: 10, head: -4, squash: 0, handR: [150, .96], footL: [-28, 0, 24], footR: [34, 0, 0] }],
    [1450, stand, 'both'],
  ],
};

/**
 * Lob serves as both attacks. Unlike the other motions, the death is not keyed here, but it still
 * gets hold, so a change to the carrying pose reaches it too.
 */
export const motions = { idle, walk, attack: lob, attack2: lob, die: toppling(58, hold, 70) };
