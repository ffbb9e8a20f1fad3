/*
 * Animates a small figure that guards a purse: it counts, waddles, runs, swings the purse, throws
 * an ingot and sits down for good. Idle and both attacks begin and end in hold. Things that leave
 * or appear are pictures switched by time, and the switches are tied to poses: the ingot goes at
 * 750 with the attack event and the forward throw, and the coins appear at 400 as the body hits
 * the ground. The coins' fade reaches 0 at 860, just when their picture is taken away, so they
 * don't vanish abruptly.
 */
import { trot } from '#drawing/rig/plans/stubby';
import { seated, type ThingKey, type ThingMotion, type ThingPose, waddling } from './things';

/**
 * Used in two ways. The run divides by it for the legs, 330 / .84 or about 393, and keeps 330 * .3
 * = 99 as travel; the waddle is handed the scale itself along with the undivided 105.
 */
export const SCALE = .84;

/** One hand on the purse, always. */
const hold: ThingPose = { ...seated, armL: 26, armR: 48 };

/** Counts, is one short, counts again. */
const idle: ThingMotion = {
  ms: 3200,
  loop: true,
  show: { eye: [[0, 'open'], [1700, 'shut'], [1810, 'open']] },
  keys: [
    [0, hold],
    ...[300, 600, 900, 1200].flatMap((ms): ThingKey[] => [
      [ms, { armR: 62, squash: .02 }, 'both'],
      [ms + 150, { armR: 44, squash: 0 }, 'both'],
    ]),
    [1500, { tilt: -4, look: [0, -4] }, 'both'],
    [1900, { tilt: -4, look: [0, -4] }],
    [1980, { at: [0, 10], squash: -.06, tilt: 2, armL: 70, armR: 110, look: [6, 0] }, 'out'],
    [2080, { at: [0, 0], squash: .06 }, 'in'],
    [2300, { tilt: 8, squash: .01, armL: 20, armR: 40, look: [2, 6] }, 'both'],
    [2800, { tilt: 7, look: [2, 6] }],
    [3200, hold, 'both'],
  ],
};

/** As fast as gold can be carried: feet a blur, arms up, purse behind. */
const run: ThingMotion = {
  ms: 300,
  loop: true,
  travel: 330 * .3,
  show: { eye: [[0, 'angry']] },
  keys: [
    ...trot(300, 330 / SCALE, .44, 30),
    [0, { at: [0, 2], tilt: 24, squash: .05, armL: 196, armR: 150 }],
    [75, { at: [4, 16], tilt: 19, squash: -.05 }],
    [150, { at: [0, 2], tilt: 13, squash: .05, armL: 150, armR: 200 }],
    [225, { at: [4, 16], tilt: 19, squash: -.05 }],
  ],
};

/** The purse comes round on its string. It hurts him more than you. */
const swing: ThingMotion = {
  ms: 1050,
  events: [[550, 'attack']],
  show: { eye: [[0, 'open'], [120, 'angry'], [900, 'open']], held: [[0, null], [190, 'is'], [980, null]], purse: [[0, 'is'], [190, null], [980, 'is']] },
  keys: [
    [0, hold],
    [190, { tilt: 10, squash: .06, armR: 40 }, 'out'],
    [430, { at: [-26, 6], tilt: -22, squash: -.05, armR: 206, armL: -60, footR: [8, 14, -18] }, 'out'],
    [505, { at: [-29, 7], tilt: -25, armR: 214, footR: [8, 18, -22] }],
    [550, { at: [40, 0], tilt: 24, squash: .08, armR: 78, armL: -110, footR: [30, 0, 0], footL: [-10, 0, 20] }, 'in'],
    [610, { at: [46, 0], tilt: 30, squash: .03, armR: 66 }, 'out'],
    [760, { at: [42, 0], tilt: 22, squash: 0, armR: 58, armL: -80 }],
    [940, { ...hold, at: [8, 8], tilt: -5, squash: -.03 }, 'both'],
    [1050, hold, 'in'],
  ],
};

/** Takes an ingot out, kisses it goodbye, and throws it so that it comes back with interest. */
const toss: ThingMotion = {
  ms: 1250,
  events: [[750, 'attack']],
  show: { eye: [[0, 'open'], [360, 'shut'], [540, 'angry'], [1080, 'open']], ingot: [[0, null], [200, 'is'], [750, null]] },
  keys: [
    [0, hold],
    [200, { tilt: 12, squash: .05, armR: 30 }, 'out'],
    [400, { tilt: 4, squash: .01, armR: 128, at: [0, 0] }, 'both'],
    [500, { tilt: 6, armR: 132 }],
    [660, { at: [-28, 10], tilt: -24, squash: -.05, armR: 226, armL: 60, footR: [8, 18, -20] }, 'out'],
    [710, { at: [-31, 11], tilt: -27, armR: 232, footR: [8, 22, -22] }],
    [750, { at: [34, 0], tilt: 24, squash: .07, armR: 112, armL: -70, footR: [26, 0, 0] }, 'in'],
    [810, { at: [38, 0], tilt: 29, squash: .02, armR: 50 }, 'out'],
    [1000, { at: [34, 0], tilt: 22, armR: 80, armL: 60 }],
    [1250, hold, 'both'],
  ],
};

/** Sits down with a bump, and everything that he saved jumps out of him. */
const die: ThingMotion = {
  ms: 900,
  show: { eye: [[0, 'angry'], [400, 'shut']], coins: [[0, null], [400, 'is'], [860, null]] },
  fade: { coins: [[400, 1], [600, 1], [860, 0]] },
  keys: [
    [0, { ...hold, tilt: -8, squash: .04 }],
    [170, { at: [-10, 52], tilt: -16, squash: -.1, armL: -130, armR: 150, hang: 1, footL: [0, -4, 20], footR: [0, -4, 30] }, 'out'],
    [400, { at: [-14, -20], tilt: -20, squash: .2, armL: -60, armR: 60, hang: 1, footL: [44, 6, -56], footR: [40, 8, -50] }, 'in'],
    [490, { at: [-14, -4], squash: -.02, armL: -90, armR: 100 }, 'out'],
    [600, { at: [-14, -20], squash: .12, armL: -30, armR: 30 }, 'in'],
    [900, { at: [-14, -20], tilt: -17, squash: .05, armL: -20, armR: 22 }, 'both'],
  ],
};

/**
 * The walk repeats the arms of hold, 26 and 48, by hand, so a change to one needs the other. In
 * swing, purse gives way to held at 190 and they swap back at 980; if the paired times differed,
 * both pictures or neither would show for a moment.
 */
export const motions = {
  idle,
  walk: waddling(600, 105, SCALE, 9, { armL: 26, armR: 48 }),
  run,
  attack: swing,
  attack2: toss,
  die,
};
