/*
 * Animates an axe bearer whose mane burns in all five motions. They are written as poses of the
 * body alone and name no fire; at the exported table burning copies each one and adds a separate
 * run of fire keys. That split lets a pose be changed without touching the flames. A pose that did
 * name fire would compete with the added keys.
 */
import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import { bipedControls, gait } from '#drawing/rig/plans/biped';

export const oxControls = {
  ...bipedControls,
  /** How high the mane burns: 0 to 1 flickers, above it flares. */
  fire: 0,
};
export type OxControls = typeof oxControls;
type OxMotion = Motion<OxControls>;
type OxPose = Pose<OxControls>;

/** The mane never stands still; `flare` says how much higher it burns at a time. */
function burning(motion: OxMotion, flare: (ms: number) => number = () => 0): OxMotion {
  // Rounds to a whole number of flickers so that they fill the motion evenly: 2400 ms gives 22 at
  // about 109 ms, and 1100 ms gives 10 at 110. A motion shorter than 55 ms would get none.
  const count = Math.round(motion.ms / 110);
  const flicker = Array.from({ length: count }, (_, i): Key<OxControls> => {
    // The last key lies one step before the end, 990 of 1100 in the walk, so a loop comes round to
    // the key at 0 without a doubled one.
    const ms = (i * motion.ms) / count;
    // Six uneven heights repeat in turn, with flare added on top. In chop the key with i = 3 falls
    // at about 321 ms and gets .8 + .8 = 1.6.
    return [ms, { fire: [0, 1, .25, .8, .1, .6][i % 6] + flare(ms) }];
  });
  // Leaves the given motion as it was. The fire keys follow the others, so the list isn't in order
  // of time.
  return { ...motion, keys: [...motion.keys, ...flicker] };
}

/**
 * chop stretches long to 1.1 at 800 for the blow and sets it back to 1 at 850.
 */
const stand: OxPose = {
  all: [0, 0, 0], squash: 0, hip: [0, 0], lean: 0, head: 0, twist: 0, look: 0, handL: [-14, .9], handR: [30, .86], blade: 206,
  long: 1, footL: [-14, 0, 0], footR: [14, 0, 0],
};
const SPEED = 90;
export const SCALE = .72;

const idle: OxMotion = {
  ms: 2400,
  loop: true,
  keys: [
    [0, stand],
    [1100, { hip: [0, -7], lean: 2, head: 3, squash: .014, handL: [-18, .88], handR: [34, .84], blade: 202 }],
    [1500, { hip: [0, -7], head: 4 }],
    [2400, stand],
  ],
  late: { head: 160, handL: 120, handR: 200, blade: 180 },
};

/** Each step lands with his weight: the trunk drops, the head nods after it. */
const walk: OxMotion = {
  ms: 1100,
  loop: true,
  travel: SPEED * 1.1,
  keys: [
    ...gait({ ms: 1100, speed: SPEED / (SCALE * 118 / 102), ground: .62, land: 28, roll: [-8, 16],
      air: [[.3, -22, 13, 14], [.62, 8, 20, 0], [.9, 32, 8, -10]] }),
    [0, { lean: 7, twist: 8, hip: [4, -2], handL: [-34, .9], handR: [52, .84], blade: 214 }],
    [100, { hip: [8, -11] }],
    [366, { hip: [-6, 5] }],
    [550, { lean: 4, twist: -8, hip: [-4, -2], handL: [8, .92], handR: [-8, .86], blade: 196 }],
    [650, { hip: [-8, -11] }],
    [916, { hip: [6, 5] }],
  ],
  late: { head: 90, blade: 110, handL: 60, handR: 60 },
};

/** The axe goes up behind the burning head and waits there. Then it comes down. */
const chop: OxMotion = {
  ms: 1500,
  events: [[800, 'attack']],
  show: { face: [[0, 'calm'], [300, 'roar'], [1240, 'calm']] },
  order: [[190, 'weapon', 'mane'], [775], [1180, 'weapon', 'torso']],
  keys: [
    [0, stand],
    [160, { hip: [8, -16], lean: 12, head: 8, handL: [10, .8], blade: 170 }, 'both'],
    [560, { hip: [-30, 2], lean: -18, head: -8, twist: -40, look: -6, handL: [204, .97], blade: 214, handR: [110, .95],
      footL: [-24, 0, 0], footR: [26, 16, -10] }, 'both'],
    [740, { hip: [-33, 3], lean: -20, head: -10, handL: [208, .97], blade: 222, footR: [30, 20, -12] }],
    [800, { hip: [30, -32], lean: 28, head: 2, twist: 44, look: 6, squash: .05, handL: [46, 1], blade: 92, long: 1.1,
      handR: [-50, .9], footL: [-26, 0, 14], footR: [44, 0, 0] }, 'in'],
    [850, { hip: [34, -44], lean: 34, head: 7, squash: .08, handL: [34, .98], blade: 80, long: 1 }, 'out'],
    [910, { hip: [33, -38], squash: .03, blade: 75 }, 'both'],
    [1130, { ...stand, hip: [32, -38], lean: 31, head: 4, twist: 40, look: 5, handL: [34, .97], blade: 84, handR: [-40, .9],
      footL: [-26, 0, 14], footR: [44, 0, 0] }],
    [1330, { hip: [4, -20], lean: 14, head: 6, twist: 10, handL: [10, .86], blade: 122 }, 'both'],
    [1500, stand, 'both'],
  ],
};

/** Three times he throws his head, and each time a piece of the burning mane flies on. */
const toss = (ms: number, force: number): Key<OxControls>[] => [
  [ms - 130, { hip: [-16 - force * 5, 2], lean: -12 - force * 4, head: -22 - force * 5, footR: [20, 8 + force * 4, -10] }, 'out'],
  [ms, { hip: [14 + force * 7, -18 - force * 5], lean: 16 + force * 5, head: 22 + force * 5, squash: .05, footR: [30, 0, 0] }, 'in'],
  [ms + 70, { hip: [18 + force * 7, -22 - force * 5], head: 28 + force * 5, squash: .02 }, 'out'],
];
/**
 * The 3 in attackCount has to match the number of attack events and toss calls, and it is sent at
 * 200, ahead of them. A toss reaches from 130 ms before its time to 70 after, so the three don't
 * overlap. Each is stronger: the head gets to 22, 27 and 32. The hand and blade keys at 900 and
 * 1550 share no control with toss, so they can stand at the same times.
 */
const firestorm: OxMotion = {
  ms: 2100,
  events: [[200, 'attackCount', 3], [900, 'attack'], [1200, 'attack'], [1550, 'attack']],
  show: { face: [[0, 'calm'], [240, 'roar'], [1800, 'calm']] },
  keys: [
    [0, stand],
    [260, { hip: [0, -26], lean: 20, head: 16, squash: .05, handL: [-30, .9], handR: [10, .8], blade: 214 }, 'both'],
    [560, { hip: [-18, 6], lean: -16, head: -26, twist: -10, squash: -.03, handL: [-46, .95], handR: [70, .95], blade: 240 }, 'out'],
    [620, { head: -18 }, 'both'],
    [680, { head: -27 }, 'both'],
    ...toss(900, 0),
    ...toss(1200, 1),
    ...toss(1550, 2),
    [900, { handL: [-70, .95], handR: [20, .95], blade: 250 }],
    [1550, { handL: [-84, 1], handR: [-10, 1], blade: 262 }],
    [1760, { hip: [30, -30], lean: 24, head: 30, squash: 0, footL: [-20, 0, 8], footR: [30, 0, 0] }],
    [2100, stand, 'both'],
  ],
};

/** Staggers, sinks on his knees, raises his head once more and breaks down. */
const die: OxMotion = {
  ms: 1500,
  show: { face: [[0, 'roar'], [800, 'calm'], [1000, 'roar'], [1250, 'calm']] },
  keys: [
    [0, { ...stand, lean: -6, head: -12 }],
    [150, { hip: [-24, -6], lean: -20, head: -26, twist: -14, handL: [-50, 1], handR: [120, 1], blade: 236, footR: [24, 14, -14] }, 'out'],
    [430, { all: [0, 0, 0], hip: [8, -60], squash: .08, lean: 18, head: 28, twist: 0, handL: [-24, .97], handR: [22, .97],
      blade: 262, footL: [-34, 0, 50], footR: [4, 0, 50] }, 'in'],
    [500, { squash: 0, hip: [8, -55], head: 20 }, 'out'],
    [820, { hip: [2, -52], lean: -16, head: -30, handL: [-56, 1], handR: [74, 1], blade: 266 }, 'both'],
    [900, { head: -24 }, 'both'],
    [970, { hip: [2, -52], lean: -16, head: -30, handL: [-56, 1], handR: [74, 1] }, 'both'],
    [1130, { hip: [16, -56], squash: .1, lean: 42, head: 50, handL: [-10, 1], handR: [26, .97], blade: 268 }, 'in'],
    [1200, { squash: .04, lean: 38, head: 44 }, 'out'],
    [1290, { squash: .07, lean: 41, head: 50 }, 'both'],
    [1500, { squash: .06, head: 52 }],
  ],
};

/**
 * The chop burns higher between 300 and 800 and drops back at its event. The firestorm's extra
 * height sinks evenly from 1.3 at 260 to .7 at 1560, passing 1 at 910. In death the flame loses .2
 * by 550 and .4 from 1100 on, so the highest flicker, 1, ends as .6.
 */
export const motions = {
  idle: burning(idle),
  walk: burning(walk),
  attack: burning(chop, ms => (ms > 300 && ms < 800 ? .8 : 0)),
  attack2: burning(firestorm, ms => (ms > 260 && ms < 1560 ? 1.3 - ((ms - 260) / 1300) * .6 : 0)),
  die: burning(die, ms => -.4 * Math.min(1, ms / 1100)),
};
