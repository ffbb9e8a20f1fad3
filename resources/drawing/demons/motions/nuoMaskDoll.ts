/*
 * Plays a figure in two states, masked and bare, and the one motion that leads from the first to
 * the second. dare and strut show the mask and build on masked; hide, scurry and flail build on
 * bare. dash starts in masked and ends in bare: at 780 the mask picture goes, lost takes over
 * until 1200, and the face turns angry. The bare motions pick up where dash stops; a masked one
 * played after it would bring the mask back at once.
 */
import { gait } from '#drawing/rig/plans/biped';
import { standing, toppling, type WalkerMotion, type WalkerPose } from './walking';

export const SCALE = .66;
export const WAIST = 58;
/**
 * Both walks use this speed, divided by .66 * 58 / 102 for the legs, which gives about 253. strut
 * covers 95 * .56 = 53.2 in a cycle and scurry 95 * .46 = 43.7, so the bare figure takes quicker,
 * shorter steps at the same pace.
 */
const SPEED = 95;

/**
 * Serves twice: through standing as the masked rest pose, and as it is in toppling for the death,
 * so new arms here change both.
 */
const bold: WalkerPose = { handL: [-40, .9], handR: [70, .9] };
/** Both hands before the face. */
const shy: WalkerPose = { handL: [136, .8], handR: [150, .74], lean: 6, head: 12 };
const masked = standing(bold);
/**
 * Ends dash and begins hide, scurry and flail, so the hands are already at the face when one of
 * these takes over.
 */
const bare = standing(shy);

/** Stamps and shakes the mask: this is how it is done in the villages. */
const dare: WalkerMotion = {
  ms: 2400,
  loop: true,
  show: { mask: [[0, 'is']] },
  keys: [
    [0, masked],
    [400, { hip: [0, -8], squash: .03, lean: 8, head: 10 }],
    [700, { hip: [-4, 6], squash: -.02, lean: -8, head: -8, footR: [14, 26, -14], handL: [-90, .95], handR: [120, .95] }, 'both'],
    [820, { hip: [4, -14], squash: .06, lean: 10, head: 12, footR: [14, 0, 0], handL: [-30, .9], handR: [60, .9] }, 'in'],
    [1000, { hip: [2, -8], squash: .02 }, 'out'],
    ...[1250, 1350, 1450, 1550].map((ms, i): WalkerMotion['keys'][number] => [ms, { head: i % 2 ? -9 : 11, lean: 3 }, 'both']),
    [1900, { ...masked, hip: [0, -4] }, 'both'],
    [2400, masked],
  ],
  late: { handL: 60, handR: 90 },
};
/**
 * The key at 280 is half the cycle, with twist turned from 8 to -8. The length is repeated as 560
 * in gait and .56 in travel, so all of these have to change together.
 */
const strut: WalkerMotion = {
  ms: 560,
  loop: true,
  travel: SPEED * .56,
  show: { mask: [[0, 'is']] },
  keys: [
    ...gait({ ms: 560, speed: SPEED / (SCALE * WAIST / 102), ground: .54, land: 30, roll: [-16, 30],
      air: [[.3, -28, 22, 36], [.6, 12, 34, 6], [.88, 42, 14, -20]] }),
    [0, { ...masked, hip: [2, -6], lean: 9, head: 8, twist: 8, handL: [-60, .92], handR: [86, .92] }],
    [140, { hip: [2, 7], squash: -.03, head: 2 }],
    [280, { hip: [2, -6], lean: 3, head: -6, squash: .03, twist: -8, handL: [-20, .92], handR: [50, .92] }],
    [420, { hip: [2, 7], squash: -.03, head: 0 }],
  ],
  late: { head: 50 },
};

/** Crouches, is a mask with legs for a moment, and then has none. */
const dash: WalkerMotion = {
  ms: 1300,
  show: { mask: [[0, 'is'], [780, null]], lost: [[0, null], [780, 'is'], [1200, null]], face: [[0, 'open'], [780, 'angry'], [1000, 'open']] },
  fade: { lost: [[780, 1], [1000, 1], [1200, 0]] },
  keys: [
    [0, masked],
    [130, { hip: [4, -6], lean: 14, head: 12, squash: .03 }, 'out'],
    [290, { hip: [-24, -24], lean: 24, head: 20, squash: .09, handL: [-110, .95], handR: [-70, .9], footL: [-24, 0, 10], footR: [20, 0, 0] }, 'out'],
    [345, { hip: [-26, -26], head: 22, squash: .1 }],
    [390, { all: [0, 10, 16], hip: [20, -6], lean: 44, head: 30, squash: -.1, handL: [-112, 1], handR: [-92, 1], footL: [-40, 10, 70], footR: [-24, 14, 60] }, 'in'],
    [620, { all: [0, 12, 18], head: 34, squash: -.08 }],
    [700, { all: [0, 0, 0], hip: [-20, -16], lean: -22, head: -16, squash: .06, handL: [80, 1], handR: [100, 1], footL: [-8, 0, -10], footR: [30, 0, -18] }, 'out'],
    [820, { hip: [0, -8], lean: 6, head: 4, squash: 0, handL: [40, .9], handR: [60, .9], footL: [-8, 0, 0], footR: [10, 0, 0] }, 'both'],
    [930, { head: -10, handL: [60, .9], handR: [80, .9] }],
    [1080, { ...bare, squash: .05, hip: [0, -14] }, 'in'],
    [1300, bare, 'both'],
  ],
};

/** Peeps between its fingers. Sniffs. */
const hide: WalkerMotion = {
  ms: 2800,
  loop: true,
  show: { face: [[0, 'open'], [1300, 'shut'], [1420, 'open']] },
  keys: [
    [0, bare],
    [700, { hip: [0, -6], squash: .02, head: 15 }],
    [1200, { hip: [0, -2], lean: 2, head: 2, handL: [112, .8], handR: [128, .8], look: 3 }, 'both'],
    [1700, { head: 0, look: 4 }],
    [1790, { hip: [0, -12], squash: .05, lean: 9, head: 18, handL: [140, .78], handR: [154, .72], look: 0 }, 'in'],
    ...[2000, 2110, 2220, 2330].map((ms, i): WalkerMotion['keys'][number] => [ms, { hip: [0, i % 2 ? -12 : -6] }, 'both']),
    [2800, bare],
  ],
};
/**
 * The spread has to stay first, because later entries win: it brings loop and the late head, and
 * the rest is replaced. The empty show drops strut's mask track; without it the mask would be back
 * on.
 */
const scurry: WalkerMotion = {
  ...strut,
  show: {},
  ms: 460,
  travel: SPEED * .46,
  keys: [
    ...gait({ ms: 460, speed: SPEED / (SCALE * WAIST / 102), ground: .56, land: 24, roll: [-10, 24],
      air: [[.3, -24, 12, 28], [.6, 8, 16, 4], [.88, 34, 8, -14]] }),
    [0, { ...bare, hip: [2, -8], lean: 14, head: 18 }],
    [115, { hip: [2, 0], squash: -.02 }],
    [230, { hip: [2, -8], lean: 11, head: 14, squash: .02 }],
    [345, { hip: [2, 0], squash: -.02 }],
  ],
};

/** One hand stays before its eyes; the other one hits whatever is there. */
const flail: WalkerMotion = {
  ms: 850,
  events: [[400, 'attack']],
  show: { face: [[0, 'open'], [100, 'angry'], [720, 'open']] },
  keys: [
    [0, bare],
    [300, { hip: [-18, -6], lean: -16, head: -4, squash: -.03, handR: [206, 1], handL: [138, .76], footL: [-18, 0, 0], footR: [24, 16, -18] }, 'out'],
    [360, { hip: [-20, -6], lean: -19, handR: [212, 1], footR: [26, 20, -20] }],
    [400, { hip: [32, -20], lean: 30, head: 22, squash: .07, handR: [68, 1], footL: [-30, 0, 30], footR: [52, 0, 0] }, 'in'],
    [450, { hip: [37, -25], lean: 36, head: 28, squash: .03, handR: [20, 1] }, 'out'],
    [570, { hip: [34, -22], lean: 29, head: 22, squash: 0, handR: [14, .96], footL: [-30, 0, 26], footR: [52, 0, 0] }],
    [850, bare, 'both'],
  ],
};

/**
 * idle2 and walk2 are the pair that fits after attack2, since that is the motion that loses the
 * mask.
 */
export const motions = {
  idle: dare,
  idle1_1: dare,
  idle2: hide,
  walk: strut,
  walk2: scurry,
  attack: flail,
  attack2: dash,
  die: toppling(72, bold),
};
