import { hopping, standing, toppling, type WalkerMotion, type WalkerPose } from './walking';

export const SCALE = .62;
export const WAIST = 66;

/** Both arms out like a rake: that is how parcels are carried and doors are knocked at. */
const hold: WalkerPose = { twist: 10, handL: [78, 1], handR: [95, 1] };
const stand = standing(hold);

/** Stands at attention and trembles with unpaid overtime; looks at the flag on his hat. */
const idle: WalkerMotion = {
  ms: 2400,
  loop: true,
  show: { face: [[0, 'open'], [1400, 'shut'], [1520, 'open']] },
  keys: [
    [0, stand],
    [600, { hip: [0, -5], lean: 2, squash: .015, handL: [74, 1], handR: [91, 1] }],
    [1100, { hip: [0, 0], head: -9, squash: -.01, handL: [81, 1], handR: [98, 1] }, 'both'],
    [1300, { head: -9 }],
    [1400, { hip: [0, -9], head: 4, squash: .05 }, 'in'],
    [1480, { hip: [0, 2], head: 0, squash: -.02 }, 'out'],
    [1560, { squash: .01 }, 'both'],
    [2400, stand],
  ],
  late: { head: 50, handL: 90, handR: 130 },
};

/** Hops back a little, stretches and drops the whole weight of the post on somebody. */
const deliver: WalkerMotion = {
  ms: 950,
  events: [[500, 'attack']],
  order: [[130, 'arm_l sleeve_l hand_l', 'head'], [480]],
  show: { face: [[0, 'open'], [110, 'angry'], [780, 'open']] },
  keys: [
    [0, stand],
    [130, { hip: [-6, -20], lean: 12, head: 10, squash: .08, handL: [66, 1], handR: [68, 1] }, 'out'],
    [360, { all: [-8, 84, -10], squash: -.08, hip: [0, 6], lean: -18, head: -12, handL: [152, 1], handR: [164, 1], footL: [-16, 0, 38], footR: [2, 0, 34] }, 'out'],
    [440, { all: [6, 80, -6], lean: -21, head: -14, handL: [158, 1], handR: [170, 1] }],
    [500, { all: [44, 0, 0], squash: .11, hip: [10, -24], lean: 30, head: 16, twist: 8, handL: [50, 1], handR: [58, 1], footL: [-16, 0, 10], footR: [16, 0, 0] }, 'in'],
    [560, { squash: .05, hip: [14, -30], lean: 36, head: 20, handL: [30, 1], handR: [40, 1] }, 'out'],
    [680, { all: [44, 0, 0], squash: .03, hip: [12, -26], lean: 31, head: 14, handL: [32, 1], handR: [42, 1] }],
    [820, { all: [22, 18, -4], squash: -.04, hip: [0, 4], lean: -3, head: -4, twist: 0, handL: [88, 1], handR: [102, 1], footL: [-8, 0, 0], footR: [10, 0, 0] }, 'both'],
    [950, stand, 'in'],
  ],
};

export const motions = {
  idle,
  walk: hopping(620, 70, SCALE * WAIST / 102, 56, hold),
  attack: deliver,
  attack2: deliver,
  die: toppling(74, hold, 172),
};
