/*
 * Builds the timed poses that make one walking figure idle, walk, strike and die. A motion here is
 * plain data: a length in milliseconds, keys that name just the controls they change, and face or
 * event tracks on the same clock. Idle and slap begin and end on the shared stand pose, so one can
 * follow the other without a jump. Walk takes its leg keys from gait and adds body keys timed to
 * the same loop, while die ends on the ground with no key that leads back. Nothing links the
 * separate tracks, so times that belong together must be moved together.
 */
import { gait } from '#drawing/rig/plans/biped';
import { standing, type WalkerMotion, type WalkerPose } from './walking';

/**
 * Divides the walking speed together with WAIST: .64 * 58 / 102 is about .364, so a smaller figure
 * asks gait for a faster stride while travel stays the same.
 */
export const SCALE = .64;
export const WAIST = 58;
/**
 * Feeds both the ground covered and the legs. One loop travels 105 * .52 = 54.6, and gait gets 105
 * / .364, about 288.5. The .52 is the 520 ms loop in seconds, written by hand; if one changes
 * without the other, the feet slide.
 */
const SPEED = 105;

const hold: WalkerPose = { handL: [-44, .97], handR: [56, .97] };
/**
 * Idle and slap use this very object as a key, while walk and die spread it first and then
 * override, so the fields after the spread win.
 */
const stand = standing(hold);

/** Light as paper: every draught bends him, and he straightens up as a good servant does. */
const idle: WalkerMotion = {
  ms: 2600,
  loop: true,
  show: { face: [[0, 'open'], [1500, 'shut'], [1620, 'open']] },
  keys: [
    [0, stand],
    [500, { hip: [0, -4], lean: 3, head: 4, squash: .01, handL: [-52, .97], handR: [64, .97] }],
    [1000, { hip: [0, 0], lean: -10, head: -8, squash: -.015, handL: [-22, .97], handR: [34, .97] }, 'both'],
    [1260, { lean: -13, head: -2, handL: [-14, .97], handR: [26, .97] }],
    [1480, { lean: 5, head: 3, squash: .02, handL: [-60, .97], handR: [70, .97] }, 'both'],
    [1640, { lean: -2, head: -1 }, 'both'],
    [1780, { lean: 1, head: 0 }, 'both'],
    [2600, stand],
  ],
  late: { head: 60, handL: 110, handR: 150 },
};

/** Short quick steps: he must not tear. The upper half rocks from side to side. */
const walk: WalkerMotion = {
  ms: 520,
  loop: true,
  travel: SPEED * .52,
  keys: [
    ...gait({ ms: 520, speed: SPEED / (SCALE * WAIST / 102), ground: .56, land: 26, roll: [-10, 24],
      air: [[.3, -26, 14, 30], [.62, 8, 20, 6], [.88, 36, 10, -12]] }),
    [0, { ...stand, hip: [2, -4], lean: 10, head: -4, twist: 10, handL: [-62, .97], handR: [70, .97] }],
    [130, { hip: [2, 5], squash: -.02 }],
    [260, { hip: [2, -4], lean: 5, head: 5, twist: -10, squash: .02, handL: [-30, .97], handR: [40, .97] }],
    [390, { hip: [2, 5], squash: -.02 }],
  ],
  late: { head: 40, handL: 40, handR: 40 },
};

/** Folds back at the waist like a sheet, and the flat hand comes over with a crack. */
const slap: WalkerMotion = {
  ms: 850,
  events: [[400, 'attack']],
  show: { face: [[0, 'open'], [100, 'angry'], [720, 'open']] },
  keys: [
    [0, stand],
    [110, { hip: [4, -10], lean: 14, head: 10, squash: .04, handL: [-20, .9], handR: [20, .8] }, 'out'],
    [310, { hip: [-22, 0], lean: -46, head: -30, squash: -.05, twist: -10, handL: [-96, 1], handR: [196, 1], footL: [-20, 0, 0], footR: [26, 14, -18] }, 'out'],
    [365, { hip: [-25, 0], lean: -52, head: -36, handR: [208, 1] }],
    [400, { hip: [40, -18], lean: 38, head: 10, squash: .07, twist: 16, handL: [-130, 1], handR: [66, 1], footL: [-34, 0, 34], footR: [58, 0, 0] }, 'in'],
    [450, { hip: [46, -22], lean: 46, head: 16, squash: .03, handL: [-140, 1], handR: [16, 1] }, 'out'],
    [560, { hip: [42, -20], lean: 34, head: 8, squash: 0, handL: [-110, .98], handR: [10, .96], footL: [-34, 0, 30], footR: [58, 0, 0] }],
    [700, { hip: [6, -4], lean: -9, head: -6, handL: [-30, .97], handR: [44, .97], footL: [-8, 0, 0], footR: [10, 0, 0] }, 'both'],
    [850, stand, 'both'],
  ],
  late: { handL: 30 },
};

/** Sails to the ground as a sheet does: this way, that way, flat. */
const die: WalkerMotion = {
  ms: 900,
  show: { face: [[0, 'angry'], [420, 'shut']] },
  keys: [
    [0, { ...stand, lean: -10, head: -16 }],
    [120, { all: [0, 50, -20], lean: -30, head: -20, squash: -.06, handL: [-120, 1], handR: [140, 1], footL: [4, 0, 20], footR: [22, 6, 20] }, 'out'],
    [290, { all: [40, 116, -66], lean: 24, head: 30, handL: [-80, 1], handR: [80, 1] }, 'both'],
    [450, { all: [110, 104, -98], lean: -14, head: -22, squash: .02, handL: [-110, 1], handR: [100, 1] }, 'both'],
    [610, { all: [64, 94, -84], lean: 6, head: 10, handL: [20, 1], handR: [70, 1] }, 'both'],
    [740, { all: [84, 90, -90], lean: 0, head: -2, squash: 0, handL: [60, 1], handR: [96, 1], footL: [-8, 0, 0], footR: [10, 0, 0] }, 'both'],
    [900, { handL: [74, .98], handR: [104, .98] }],
  ],
};

/**
 * Both attack names share one slap object, so an edit changes both. Its event at 400 sits on the
 * key where handR drops from 208 to 66 within 35 ms; move them together.
 */
export const motions = { idle, walk, attack: slap, attack2: slap, die };
