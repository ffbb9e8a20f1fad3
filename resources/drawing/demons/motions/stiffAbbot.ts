/*
 * Moves a stiff figure with outstretched arms, which hops instead of walking and has two different
 * attacks. Hold sets the arms; standing makes the resting pose from it and hopping gets it
 * directly, so both keep the same spread. The chop and the palm push start and end at rest, each
 * with a slow wind-up and a strike of 60 ms that ends on the event. The death turns the whole body
 * to about -90, bounces it once and leaves it lying there.
 */
import { hopping, standing, type WalkerMotion, type WalkerPose } from './walking';

export const SCALE = .8;
/**
 * Works with SCALE as one factor for the hop: .8 * 122 / 102 is about .957. Changing either one
 * changes what hopping is given.
 */
export const WAIST = 122;

/** The great T. His arms have not come down for sixty years. */
const hold: WalkerPose = { handL: [-84, 1], handR: [88, 1] };
/**
 * Idle returns here at 3400, but the head, lean and twist are already back to zero at 3020, so the
 * cracking joint is over before the loop closes. The repeated zero key at 2200 keeps them still
 * until the crack starts.
 */
const stand = standing(hold);

/** Stands straight, as everybody should. Only his brow paper and his sleeves breathe; now and then a joint cracks. */
const idle: WalkerMotion = {
  ms: 3400,
  loop: true,
  show: { face: [[0, 'open'], [1500, 'shut'], [1640, 'open']] },
  keys: [
    [0, stand],
    [850, { hip: [0, -5], squash: .012, handL: [-80, 1], handR: [84, 1] }],
    [1700, { hip: [0, 0], squash: 0, handL: [-85, 1], handR: [89, 1] }],
    [2200, { head: 0, lean: 0, twist: 0 }],
    [2290, { head: 17, lean: 2 }, 'in'],
    [2560, { head: 17 }],
    [2650, { head: -12, lean: -2, twist: 6 }, 'in'],
    [2860, { head: -12 }],
    [3020, { head: 0, lean: 0, twist: 0 }, 'both'],
    [3400, stand],
  ],
  late: { handL: 120, handR: 170 },
};

/**
 * Has no gait keys of its own: the loop length of 980, the speed of 70 and the scale go to
 * hopping, together with hold, so the arms stay out on the move.
 */
const walk = hopping(980, 70, SCALE * WAIST / 102, 44, hold);

/** The arms go up together like a gate, wait, and fall. */
const chop: WalkerMotion = {
  ms: 1500,
  events: [[800, 'attack']],
  show: { face: [[0, 'open'], [260, 'angry'], [1200, 'open']] },
  order: [[180, 'arm_l fore_l sleeve_l hand_l', 'head'], [770, 'sleeve_l', 'head'], [1040]],
  keys: [
    [0, stand],
    [200, { hip: [0, -20], lean: 6, head: 6, squash: .05, handL: [-62, 1], handR: [68, 1] }, 'both'],
    [520, { all: [0, 0, -5], squash: -.05, hip: [-16, 6], lean: -14, head: -12, handL: [-164, 1], handR: [172, 1], footL: [-12, 0, 0], footR: [18, 10, -14] }, 'out'],
    [740, { all: [0, 0, -7], hip: [-19, 7], lean: -17, head: -15, handL: [-168, 1], handR: [178, 1], footR: [20, 14, -16] }],
    [740, { handL: [192, 1] }],
    [800, { all: [30, 0, 0], squash: .08, hip: [24, -26], lean: 30, head: 14, twist: 26, handL: [62, 1], handR: [72, 1], footL: [-26, 0, 18], footR: [40, 0, 0] }, 'in'],
    [860, { squash: .04, hip: [28, -32], lean: 35, head: 18, handL: [46, 1], handR: [56, 1] }, 'out'],
    [1100, { all: [30, 0, 0], squash: .02, hip: [26, -28], lean: 31, head: 14, twist: 24, handL: [50, 1], handR: [60, 1], footL: [-26, 0, 14], footR: [40, 0, 0] }],
    [1100, { handL: [50, 1] }],
    [1320, { all: [10, 0, 0], hip: [0, 4], lean: -3, head: -3, twist: 0, handL: [-40, 1], handR: [96, 1] }, 'both'],
    [1500, stand, 'both'],
  ],
  late: { handR: 12 },
};

/** He bows to the pupil, as one does; turns his palm out; and pushes sixty years of silence at him. */
const palm: WalkerMotion = {
  ms: 1700,
  events: [[950, 'attack']],
  show: { face: [[0, 'open'], [420, 'angry'], [1420, 'open']], seal: [[0, null], [480, 'is'], [1250, null]] },
  fade: { seal: [[480, 0], [760, .8], [950, 1], [1250, 0]] },
  keys: [
    [0, stand],
    [330, { hip: [-4, -16], lean: 30, head: 26, squash: .03, handL: [-40, 1], handR: [30, .7] }, 'both'],
    [470, { lean: 31, head: 28 }],
    [720, { hip: [-34, -14], lean: -18, head: -6, squash: .02, twist: -26, handL: [-96, 1], handR: [96, .42], footL: [-30, 0, 0], footR: [30, 10, -14] }, 'both'],
    [890, { hip: [-38, -16], lean: -21, head: -8, handR: [98, .38], handL: [-100, 1], footR: [32, 16, -18] }],
    [950, { hip: [46, -26], lean: 24, head: 4, squash: -.03, twist: -30, handL: [-118, 1], handR: [88, 1], footL: [-46, 0, 34], footR: [64, 0, 0] }, 'in'],
    [1010, { hip: [54, -30], lean: 28, head: 8, squash: .03 }, 'out'],
    [1330, { hip: [50, -28], lean: 25, head: 5, squash: .01, handL: [-112, 1], handR: [86, 1], twist: -28, footL: [-46, 0, 30], footR: [64, 0, 0] }],
    [1700, stand, 'both'],
  ],
};

/** Falls like a plank, and his arms point at the sky. */
const die: WalkerMotion = {
  ms: 1150,
  show: { face: [[0, 'angry'], [640, 'shut']] },
  keys: [
    [0, { ...stand, lean: -4, head: -8 }],
    [140, { all: [0, 0, -10], squash: -.02, head: -14, handL: [-100, 1], handR: [110, 1], footL: [-8, 0, 0], footR: [10, 8, -20] }, 'out'],
    [300, { all: [0, 0, -14], head: -10 }],
    [560, { all: [70, 58, -90], squash: .05, lean: 0, head: 0, handL: [-168, 1], handR: [166, 1], footR: [10, 0, 0] }, 'in'],
    [640, { all: [70, 76, -86], squash: -.02 }, 'out'],
    [740, { all: [70, 58, -90], squash: .03, handL: [-190, 1], handR: [188, 1] }, 'in'],
    [860, { squash: 0, handL: [-182, 1], handR: [176, 1] }, 'both'],
    [1150, { handL: [-186, 1], handR: [182, 1], head: -3 }],
  ],
};

/**
 * Here the two attacks are separate motions, with events at 800 and 950. In chop, handL is keyed
 * twice at 740, as -168 and then 192. These lie 360 apart and so point the same way, but the blow
 * down to 62 now runs through 180 and 90 instead of back through 0. Remove the second key and the
 * arm swings round the wrong side. In palm, the seal reaches full strength at 950, together with
 * the push.
 */
export const motions = { idle, walk, attack: chop, attack2: palm, die };
