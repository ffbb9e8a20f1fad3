/*
 * Animates a drifting sedan with a bride inside, adding sleeves and a falling roof to the ordinary
 * drifter controls. The extended control object also supplies the types, so poses and keys here
 * can name the additions while still using what drifters have. Idle and both attacks leave from
 * rest and come back to it; the walk leans away from it, and the death ends with the roof most of
 * the way down. Each attack keeps its event on the same millisecond as the key in which the
 * sleeves fly out.
 */
import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import { drifterControls } from '#drawing/rig/plans/drifter';

/**
 * Serves as a value and, through typeof, as the source of the motion types below. A pose may leave
 * controls out, so the compiler will not ask for a new control in rest; add it there by hand, or
 * the return to rest will not reset it.
 */
export const brideControls = {
  ...drifterControls,
  /** Where the long sleeves point, 0 down and 90 forward, and how far they are out. */
  silkL: [0, 1],
  silkR: [0, 1],
  /** How far the roof has come down on her. */
  roof: 0,
};
type BrideMotion = Motion<typeof brideControls>;
/**
 * Lets bow return finished keys from outside a motion literal. Without the annotation TypeScript
 * would infer plain mixed arrays instead of tuples, and they could not be spread into keys.
 */
type BrideKey = Key<typeof brideControls>;

/**
 * Holds a value for the sleeves and the roof as well, so the closing key of an attack brings back
 * sleeves that had reached a length of 2.25.
 */
const rest: Pose<typeof brideControls> = {
  at: [0, 0], tilt: 0, squash: 0, head: 0, look: 0, twist: 0, handL: [-30, .72], handR: [46, .7], silkL: [-6, 1], silkR: [8, 1], roof: 0,
};

/** Steers by leaning. Looks out from under the eaves for a groom. */
const idle: BrideMotion = {
  ms: 3400,
  loop: true,
  show: { face: [[0, 'open'], [2300, 'shut'], [2430, 'open']] },
  keys: [
    [0, rest],
    [850, { at: [8, 10], tilt: 3, squash: -.012, head: 4, silkL: [-14, 1], silkR: [-2, 1] }],
    [1700, { at: [0, 18], tilt: 0, squash: .01, head: 0, look: 6, silkL: [2, 1], silkR: [14, 1] }],
    [2000, { head: -9, look: 8, handR: [104, .6] }, 'both'],
    [2500, { head: -10, look: 8, at: [-6, 12], tilt: -3 }],
    [2850, { head: 7, look: 0, handR: [50, .7] }, 'both'],
    [3400, rest],
  ],
  late: { head: 120, silkL: 160, silkR: 220 },
};

/**
 * Travels 85 * 1.3 = 110.5 in a loop of 1300 ms, so the 1.3 must follow ms. The body rises twice,
 * at 325 and 975, while the sleeves trade their angles between 0 and 650.
 */
const walk: BrideMotion = {
  ms: 1300,
  loop: true,
  travel: 85 * 1.3,
  keys: [
    [0, { ...rest, tilt: 7, squash: .02, head: 5, silkL: [-34, 1.05], silkR: [-26, 1.05] }],
    [325, { at: [5, 13], tilt: 11, squash: -.025 }],
    [650, { at: [0, 2], tilt: 5, squash: .02, head: 3, silkL: [-26, 1], silkR: [-36, 1] }],
    [975, { at: [5, 13], tilt: 10, squash: -.025 }],
  ],
  late: { head: 80 },
};

/** Draws both sleeves in, waits behind the veil, and lets them out across the whole road. */
const sleeves: BrideMotion = {
  ms: 1600,
  events: [[850, 'attack']],
  show: { face: [[0, 'open'], [300, 'angry'], [1360, 'open']] },
  keys: [
    [0, rest],
    [220, { at: [6, -10], tilt: 6, squash: .04, head: 8, silkL: [10, .8], silkR: [10, .8] }, 'both'],
    [600, { at: [-40, 26], tilt: -15, squash: -.03, head: -10, twist: -12, handL: [-112, .96], handR: [188, .9], silkL: [-70, .62], silkR: [220, .6] }, 'both'],
    [790, { at: [-44, 28], tilt: -18, head: -13, handR: [192, .92], silkL: [-76, .58], silkR: [226, .56] }],
    [832, { silkR: [100, 1.5] }, 'in'],
    [850, { at: [38, -4], tilt: 15, squash: .05, head: 8, twist: 14, handL: [-80, 1], handR: [86, 1], silkL: [-96, 1.3], silkR: [88, 2.15] }, 'in'],
    [910, { at: [46, -10], tilt: 18, head: 11, silkR: [84, 2.25] }, 'out'],
    [1090, { at: [42, -6], tilt: 14, squash: .01, handR: [80, .98], silkR: [74, 1.9], silkL: [-70, 1.1] }],
    [1300, { at: [0, 6], tilt: -3, twist: 0, head: 0, handR: [40, .74], handL: [-36, .74], silkR: [4, 1.1], silkL: [-12, 1] }, 'both'],
    [1600, rest, 'both'],
  ],
};

/** Three bows, three bolts: to heaven, to the ancestors, to you. The first one strikes after two seconds, as her sleeves fly. */
const bow = (ms: number, depth: number): BrideKey[] => [
  [ms, { at: [-6, 14], tilt: -6, squash: -.03, head: -8 }, 'both'],
  [ms + 240, { at: [16, -10 - depth], tilt: 18 + depth, squash: .05, head: 26 + depth, roof: .12, silkL: [16, 1], silkR: [20, 1] }, 'in'],
  [ms + 420, { at: [16, -12 - depth], tilt: 19 + depth, head: 28 + depth, roof: .04 }, 'out'],
];
/**
 * The bows start 500 ms apart and last 420 each, which leaves 80 ms before the next; the third
 * ends at 1670, just ahead of the rearing key at 1800. Depth grows 0, 4, 8, so the lowest tilt
 * goes 19, 23, 27 and the head 28, 32, 36. The omen is shown from 1650 to 2400, and its fade
 * starts and ends at zero on those same times, so it doesn't pop in or out. It reaches full
 * strength at 2000, with the event.
 */
const wedding: BrideMotion = {
  ms: 2900,
  events: [[2000, 'attack']],
  show: { face: [[0, 'open'], [250, 'shut'], [1650, 'angry'], [2500, 'open']], omen: [[0, null], [1650, 'is'], [2400, null]] },
  fade: { omen: [[1650, 0], [2000, 1], [2150, 1], [2400, 0]] },
  keys: [
    [0, rest],
    [150, { handL: [52, .66], handR: [62, .72] }, 'both'],
    ...bow(250, 0),
    ...bow(750, 4),
    ...bow(1250, 8),
    [1800, { at: [-20, 40], tilt: -12, squash: -.06, head: -20, handL: [-130, 1], handR: [146, 1], silkL: [-118, 1], silkR: [130, 1], roof: -.08 }, 'out'],
    [1950, { at: [-22, 43], tilt: -14, head: -23 }],
    [2000, { at: [0, 22], tilt: 4, squash: .05, head: 2, handL: [-96, 1], handR: [100, 1], silkL: [-60, 1.4], silkR: [62, 1.4], roof: .05 }, 'in'],
    [2250, { at: [0, 18], tilt: 2, squash: 0, head: 0, silkL: [-40, 1.2], silkR: [44, 1.2], roof: 0 }, 'out'],
    [2900, rest, 'both'],
  ],
};

/** The bearers are gone: the sedan falls, and the roof shuts over her like a lid. */
const die: BrideMotion = {
  ms: 1300,
  show: { face: [[0, 'angry'], [460, 'shut']] },
  keys: [
    [0, { ...rest, tilt: -6, head: -10 }],
    [190, { at: [-16, 34], tilt: -16, squash: -.05, head: -22, handL: [-130, 1], handR: [150, 1], silkL: [-120, 1], silkR: [130, 1], roof: -.1 }, 'out'],
    [480, { at: [-20, -64], tilt: 5, squash: .3, head: 14, handL: [-70, .9], handR: [80, .9], silkL: [-86, 1], silkR: [86, 1], roof: .5 }, 'in'],
    [580, { at: [-20, -50], tilt: -4, squash: .16, roof: .2 }, 'out'],
    [720, { at: [-20, -64], tilt: 3, squash: .26, roof: .7 }, 'in'],
    [880, { tilt: -5, squash: .2, roof: .6 }, 'both'],
    [1060, { tilt: 3, roof: .68 }, 'both'],
    [1300, { at: [-20, -64], tilt: -2, squash: .22, head: 12, handL: [-60, .8], handR: [66, .8], silkL: [-84, .9], silkR: [84, .9], roof: .66 }, 'both'],
  ],
};

/**
 * The Record type checks each entry as a BrideMotion but forgets the names, so a misspelt index is
 * not caught by the compiler. The two attacks differ in timing: sleeves fires at 850, wedding at
 * 2000.
 */
export const motions: Record<string, BrideMotion> = { idle, walk, attack: sleeves, attack2: wedding, die };
