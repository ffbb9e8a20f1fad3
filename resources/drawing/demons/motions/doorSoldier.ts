/*
 * Gives a walker figure its timed poses for idling, walking, shoving, shutting itself, opening
 * again and dying. The pose made by standing(hold) runs through them: idle and shove begin and end
 * on it, and the walk and the death start from altered copies. The shutting motion ends on the
 * pose closed and the opening one begins on that same pose, so they have to play in that order or
 * the figure jumps. The walk lays its own body keys over the leg keys that gait returns.
 */
import { gait } from '#drawing/rig/plans/biped';
import { standing, type WalkerKey, type WalkerMotion, type WalkerPose } from './walking';

/**
 * Works together with WAIST in the walk: .84 * 62 / 102 is about .51, so gait is given 70 / .51,
 * about 137, while travel stays in unscaled units. A change to either number alters the stride
 * that gait is asked for.
 */
export const SCALE = .84;
export const WAIST = 62;
/**
 * Used twice in the walk, for the legs and for travel, so that both follow one number. The .98
 * there is the 980 ms of the loop in seconds, giving 68.6 per loop; change the two together.
 */
const SPEED = 70;

/**
 * Changing this moves the start and end of most motions, but not the keys between them, which hold
 * absolute numbers. Idle's key at 800 puts the hands at -20 and 42, just 6 away from the -14 and
 * 36 here.
 */
const hold: WalkerPose = { handL: [-14, .92], handR: [36, .88], footL: [-18, 0, 0], footR: [18, 0, 0] };
const stand = standing(hold);

/** Guards. Knocks at itself once in a while, to hear whether somebody is in. */
const idle: WalkerMotion = {
  ms: 3200,
  loop: true,
  show: { face: [[0, 'open'], [1200, 'shut'], [1320, 'open']] },
  keys: [
    [0, stand],
    [800, { hip: [0, -6], squash: .012, handL: [-20, .9], handR: [42, .86] }],
    [1600, { hip: [0, 0], squash: 0, handL: [-10, .94], handR: [32, .9] }],
    [1900, { handR: [104, .62], lean: -2 }, 'both'],
    [1990, { handR: [96, .42], lean: 2 }, 'in'],
    [2090, { handR: [104, .62], lean: -1 }, 'out'],
    [2180, { handR: [96, .42], lean: 2 }, 'in'],
    [2320, { handR: [100, .6], lean: 0 }, 'out'],
    [2700, { handR: [100, .6] }],
    [3200, stand, 'both'],
  ],
  late: { handL: 110 },
};

/** First one edge, then the other: that is how doors are moved. */
const walk: WalkerMotion = {
  ms: 980,
  loop: true,
  travel: SPEED * .98,
  keys: [
    ...gait({ ms: 980, speed: SPEED / (SCALE * WAIST / 102), ground: .64, land: 28, roll: [-6, 12],
      air: [[.3, -26, 18, 10], [.6, 4, 24, 0], [.9, 34, 10, -8]] }),
    [0, { ...stand, lean: 11, hip: [5, -4], handL: [-34, .92], handR: [56, .88] }],
    [80, { hip: [9, -13], squash: .035 }],
    [330, { hip: [-6, 8], lean: 3, squash: -.02 }],
    [490, { lean: -5, hip: [-5, -4], handL: [16, .92], handR: [14, .9] }],
    [570, { hip: [-9, -13], squash: .035 }],
    [820, { hip: [6, 8], lean: 3, squash: -.02 }],
  ],
  late: { handL: 80, handR: 80 },
};

/** Swings back on its hinges and comes home with a slam. */
const shove: WalkerMotion = {
  ms: 1200,
  events: [[650, 'attack']],
  show: { face: [[0, 'open'], [180, 'angry'], [1000, 'open']] },
  keys: [
    [0, stand],
    [170, { hip: [6, -14], lean: 8, squash: .04 }, 'out'],
    [460, { hip: [-34, -2], lean: -30, squash: -.03, handL: [-90, .9], handR: [60, .6], footL: [-26, 0, 0], footR: [30, 20, -14] }, 'both'],
    [600, { hip: [-38, -2], lean: -34, footR: [32, 26, -16] }],
    [650, { hip: [44, -18], lean: 26, squash: .07, handL: [-80, .95], handR: [84, 1], footL: [-34, 0, 26], footR: [60, 0, 0] }, 'in'],
    [700, { hip: [50, -22], lean: 31, squash: -.01 }, 'out'],
    [760, { hip: [47, -20], lean: 25, squash: .03 }, 'both'],
    [930, { hip: [46, -19], lean: 24, squash: 0, handL: [-70, .92], handR: [80, .98], footL: [-34, 0, 22], footR: [60, 0, 0] }],
    [1200, stand, 'both'],
  ],
};

/** Slams down, throws the bolt, and is shut. */
const closed: WalkerPose = { all: [0, 0, 0], hip: [0, -52], lean: 0, squash: 0, handL: [26, .84], handR: [-14, .8], footL: [-8, 0, 0], footR: [8, 0, 0] };
/**
 * Plays once and stays shut. The bolt appears at 330, after the slam at 290 and before the rebound
 * at 350, and is still there at the end, which is how defend2 starts. The overrides stand behind
 * ...closed, because a later property wins: squash is .09 at the slam and back to closed's 0 at
 * 500.
 */
const defend: WalkerMotion = {
  ms: 500,
  show: { face: [[0, 'angry']], bolt: [[0, null], [330, 'is']] },
  keys: [
    [0, stand],
    [170, { all: [0, 40, 0], squash: -.05, hip: [0, 8], handL: [-130, 1], handR: [130, 1] }, 'out'],
    [290, { ...closed, squash: .09, handL: [-40, 1], handR: [60, 1] }, 'in'],
    [350, { squash: -.02 }, 'out'],
    [430, { ...closed, squash: .02 }, 'in'],
    [500, closed, 'both'],
  ],
};
/**
 * One knock as four keys counted from ms: knock(260) gives 260, 310, 390 and 490. It names just
 * lean and squash and brings both back to 0, their value in closed. Starts closer together than
 * 230 ms would make two knocks overlap.
 */
const knock = (ms: number): WalkerKey[] => [
  [ms, { lean: 0 }],
  [ms + 50, { lean: -3.5, squash: .02 }, 'in'],
  [ms + 130, { lean: 2, squash: 0 }, 'out'],
  [ms + 230, { lean: 0 }, 'both'],
];
/**
 * Stays on closed until 2100 apart from the three knocks, the last of which is over at 1730. The
 * face opens at 1500, exactly when that last knock begins. The bolt goes at 2180, before the
 * figure lifts at 2260; later, and it would stretch with the bolt still thrown.
 */
const defend2: WalkerMotion = {
  ms: 2500,
  show: { face: [[0, 'angry'], [900, 'shut'], [1500, 'open'], [2100, 'angry']], bolt: [[0, 'is'], [2180, null]] },
  keys: [
    [0, closed],
    ...knock(260),
    ...knock(760),
    ...knock(1500),
    [2100, closed],
    [2260, { ...stand, hip: [0, 8], squash: -.04, handL: [-50, 1], handR: [80, 1] }, 'out'],
    [2370, { ...stand, hip: [0, -8], squash: .04 }, 'in'],
    [2500, stand, 'both'],
  ],
};

/** Off its hinges. */
const die: WalkerMotion = {
  ms: 1000,
  show: { face: [[0, 'angry'], [520, 'shut']] },
  keys: [
    [0, { ...stand, lean: -5 }],
    [140, { all: [0, 0, -10], squash: -.03, handL: [-90, 1], handR: [120, 1], footR: [20, 14, -16] }, 'out'],
    [260, { all: [0, 0, -15] }],
    [500, { all: [90, 150, -90], lean: 0, squash: .06, handL: [70, 1], handR: [100, 1], footR: [18, 0, 0] }, 'in'],
    [580, { all: [90, 172, -84], squash: -.02, handL: [100, 1], handR: [130, 1] }, 'out'],
    [690, { all: [90, 150, -90], squash: .03 }, 'in'],
    [1000, { all: [90, 150, -90], squash: .01, handL: [80, 1], handR: [96, 1] }, 'both'],
  ],
};

/**
 * Both attacks are the same shove object, so an edit shows in both. Its event at 650 falls on the
 * key where the hip has swung from -38 to 44; move one and the other has to follow.
 */
export const motions = { idle, walk, attack: shove, attack2: shove, defend, defend2, die };
