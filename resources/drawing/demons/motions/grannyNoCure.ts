/*
 * Gives a stooping walker with a stick its idling, walking, two different attacks and death. The
 * pose made by standing(hold) opens and closes idle and both attacks, so they can follow one
 * another without a jump; the walk and the death start from altered copies of it. The longer
 * attack also runs tracks for cork and steam beside the body, and their times have to agree with
 * the body keys. The walk lays body keys over the leg keys from gait.
 */
import { gait } from '#drawing/rig/plans/biped';
import { standing, type WalkerMotion, type WalkerPose } from './walking';

/**
 * With WAIST this makes the factor for the walk: .84 * 112 / 102 is about .92, so gait gets 70 /
 * .92, about 76. Travel is not scaled.
 */
export const SCALE = .84;
export const WAIST = 112;
/**
 * Feeds both the legs and travel, which keeps the two in step. Travel is 70 * 1.1 = 77 per loop,
 * where 1.1 is the loop's 1100 ms in seconds; a new length has to be entered in ms, in gait and in
 * that factor.
 */
const SPEED = 70;

/** Bent double under the gourd, both hands on the stick. */
const hold: WalkerPose = { lean: 24, head: 6, handL: [20, .8], handR: [62, .8], blade: 174, footL: [-16, 0, 0], footR: [18, 0, 0] };
/**
 * Names feet, hands and blade as well as the stoop, so returning to it also draws the feet back
 * from a lunge to -16 and 18. Where a key spreads it, the overrides must come after it: the stick
 * attack's key at 1290 takes everything from here except hip, lean, head and blade, to pass
 * through a half-raised posture on the way back.
 */
const stand = standing(hold);

/** Shifts the load, coughs once, and looks who is next. */
const idle: WalkerMotion = {
  ms: 3600,
  loop: true,
  show: { face: [[0, 'open'], [1200, 'shut'], [1320, 'open'], [2350, 'shut'], [2760, 'open']] },
  keys: [
    [0, stand],
    [800, { hip: [0, -8], lean: 27, head: 9, squash: .015 }],
    [1600, { hip: [0, 0], lean: 23, head: 2, squash: 0, look: 3 }],
    [2250, { hip: [-3, 6], lean: 15, head: -6, squash: -.02 }, 'both'],
    [2360, { hip: [4, -14], lean: 33, head: 24, squash: .05 }, 'in'],
    [2450, { hip: [2, -6], lean: 26, head: 14, squash: .02 }, 'out'],
    [2540, { hip: [4, -13], lean: 32, head: 22, squash: .045 }, 'in'],
    [2680, { hip: [2, -4], lean: 25, head: 10, squash: 0 }, 'out'],
    [2950, { head: -8, look: 6 }, 'both'],
    [3250, { head: -8, look: 6 }],
    [3600, stand, 'both'],
  ],
  late: { head: 60 },
};

/** Stick, step, step. The gourd decides how fast. */
const walk: WalkerMotion = {
  ms: 1100,
  loop: true,
  travel: SPEED * 1.1,
  keys: [
    ...gait({ ms: 1100, speed: SPEED / (SCALE * WAIST / 102), ground: .64, land: 30, roll: [-12, 30],
      air: [[.3, -28, 14, 36], [.6, 6, 20, 14], [.9, 36, 8, -14]] }),
    [0, { ...stand, lean: 29, head: 10, twist: 4, hip: [2, -6], handR: [74, .9], blade: 160 }],
    [110, { hip: [5, -13], squash: .03 }],
    [360, { hip: [-3, 4], squash: -.015 }],
    [550, { lean: 24, head: 6, twist: -4, hip: [0, -6], handR: [44, .78], blade: 186 }],
    [660, { hip: [-4, -13], squash: .03 }],
    [910, { hip: [4, 4], squash: -.015 }],
  ],
  late: { head: 80 },
};

/** Straightens up for the first time in years. Nobody expects her to be so tall. */
const stick: WalkerMotion = {
  ms: 1450,
  events: [[800, 'attack']],
  show: { face: [[0, 'open'], [260, 'angry'], [1200, 'open']] },
  keys: [
    [0, stand],
    [180, { hip: [2, -16], lean: 36, head: 18, squash: .05, handR: [40, .8] }, 'both'],
    [540, { hip: [-22, 16], lean: -10, head: -8, squash: -.06, twist: -12, handR: [186, 1], handL: [-40, .9], blade: 226, footL: [-24, 0, 0], footR: [28, 18, -16] }, 'both'],
    [745, { hip: [-26, 18], lean: -13, head: -11, handR: [191, 1], blade: 234, footR: [30, 24, -18] }],
    [800, { hip: [34, -20], lean: 42, head: 14, squash: .07, twist: 10, handR: [72, 1], handL: [-96, 1], blade: 100, long: 1.12, footL: [-28, 0, 22], footR: [50, 0, 0] }, 'in'],
    [860, { hip: [38, -28], lean: 47, head: 20, squash: .03, handR: [52, 1], blade: 86, long: 1 }, 'out'],
    [1080, { hip: [36, -25], lean: 43, head: 15, squash: .01, handR: [54, .98], blade: 88, handL: [-84, .96], footL: [-28, 0, 18], footR: [50, 0, 0] }],
    [1290, { ...stand, hip: [0, 4], lean: 16, head: 0, blade: 150 }, 'both'],
    [1450, stand, 'both'],
  ],
};

/** Off with the cork. The gourd gulps; then all of the medicine comes at once, for two seconds and a half. */
const gulp = (ms: number) => [
  [ms, { squash: .035, lean: 51 }, 'both'],
  [ms + 150, { squash: -.01, lean: 48 }, 'both'],
] as const;
/**
 * The cork goes at 880, just before the hand jerks away at 890, and returns at 4120, just after
 * the hand has pressed down at 4110. Steam is shown from 900 to 3900, and its fade starts and ends
 * at 0 on those same times, so it neither pops in nor cuts off. The six gulps start 300 ms apart
 * and take two keys each, 150 ms apart: 1620, 1770, 1920 and so on to 3270, clear of the key at
 * 3500. They name just squash and lean, leaving the hands to the keys at 1500 and 3500.
 */
const medicine: WalkerMotion = {
  ms: 4300,
  events: [[1500, 'attack']],
  show: {
    face: [[0, 'open'], [420, 'shut'], [900, 'angry'], [3900, 'open']],
    cork: [[0, 'is'], [880, null], [4120, 'is']],
    steam: [[0, null], [900, 'is'], [3900, null]],
  },
  fade: { steam: [[900, 0], [1400, 1], [3500, 1], [3900, 0]] },
  keys: [
    [0, stand],
    [260, { hip: [0, -12], lean: 32, head: 16, handL: [-40, .9] }, 'both'],
    [620, { hip: [-8, -4], lean: 14, head: -10, handL: [-150, .96], twist: -10 }, 'both'],
    [800, { lean: 17, squash: .03, handL: [-154, .9] }, 'both'],
    [890, { hip: [-10, 6], lean: 9, squash: -.04, handL: [-130, 1] }, 'in'],
    [1180, { hip: [-18, 4], lean: 8, head: -14, squash: -.04, handL: [-90, 1], footR: [24, 10, -12] }, 'out'],
    [1400, { hip: [-21, 5], lean: 5, head: -16, footR: [26, 14, -14] }],
    [1500, { hip: [16, -30], lean: 50, head: 22, squash: .04, twist: 8, handL: [-50, 1], handR: [60, .96], footL: [-34, 0, 10], footR: [38, 0, 0] }, 'in'],
    ...[1620, 1920, 2220, 2520, 2820, 3120].flatMap(gulp),
    [3500, { hip: [15, -28], lean: 47, head: 20, squash: 0, handL: [-46, 1], handR: [58, .96], footL: [-34, 0, 10], footR: [38, 0, 0] }],
    [3950, { ...stand, hip: [0, 0], lean: 16, handL: [-140, .95] }, 'both'],
    [4110, { lean: 22, squash: .03, handL: [-150, .88] }, 'in'],
    [4300, stand, 'both'],
  ],
};

/** Goes down under her own medicine: first the knees, then the gourd, which keeps rocking. */
const die: WalkerMotion = {
  ms: 1300,
  show: { face: [[0, 'angry'], [520, 'shut']] },
  keys: [
    [0, { ...stand, head: -10 }],
    [160, { hip: [-14, 2], lean: 4, head: -20, handL: [-90, 1], handR: [120, 1], footR: [26, 14, -16] }, 'out'],
    [460, { hip: [10, -66], lean: 62, head: 40, squash: .1, handL: [20, 1], handR: [66, 1], blade: 98, footL: [-36, 0, 56], footR: [2, 0, 50] }, 'in'],
    [550, { hip: [10, -60], lean: 54, head: 34, squash: .02 }, 'out'],
    [680, { hip: [10, -66], lean: 68, head: 44, squash: .07 }, 'in'],
    [860, { lean: 58, squash: .03 }, 'both'],
    [1060, { lean: 66, squash: .05 }, 'both'],
    [1300, { hip: [10, -66], lean: 63, head: 46, squash: .05 }, 'both'],
  ],
};

/**
 * Here the two attacks differ, and so do their event times: the stick strikes at 800, the medicine
 * at 1500. Each event sits on the key where the body arrives forward, the stick's lean going from
 * -13 to 42 within 55 ms, so key and event must move together. The medicine sends its event once,
 * at the start of the pour, not once per gulp. The death doesn't loop and ends low, with the hip
 * at -66.
 */
export const motions = { idle, walk, attack: stick, attack2: medicine, die };
