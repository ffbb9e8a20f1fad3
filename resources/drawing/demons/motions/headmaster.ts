import type { Motion, Pose } from '#drawing/rig/Motion';
import { drifterControls } from '#drawing/rig/plans/drifter';

export const headmasterControls = {
  ...drifterControls,
  /** Where his head floats, from above his collar: forward, up. */
  skull: [0, 0],
  /** Turns of the head on its thread. */
  screw: 0,
};
type MasterMotion = Motion<typeof headmasterControls>;

/** Everything that comes and goes with the head, apart from its face. */
const head = (...keys: (readonly [ms: number, picture: 'is' | null])[]) =>
  Object.fromEntries(['skull', 'jaw', 'beard', 'hat', 'wing_l', 'wing_r'].map(slot => [slot, keys]));

/** The head prefers its own company; the body stands behind with the ruler. */
const rest: Pose<typeof headmasterControls> = {
  at: [0, 0], tilt: 0, squash: 0, head: 0, look: 0, twist: 0, handL: [-22, .84], handR: [62, .72], heldL: 10, heldR: 150, skull: [0, 0], screw: 0,
};

/** Taps the ruler on his palm and lets his eyes wander through the rows. Literally. */
const idle: MasterMotion = {
  ms: 3600,
  loop: true,
  show: { face: [[0, 'open'], [1250, 'shut'], [1380, 'open']] },
  keys: [
    [0, rest],
    [600, { at: [0, 8], heldR: 128 }, 'both'],
    [700, { heldR: 156 }, 'in'],
    [1200, { at: [0, 14], heldR: 130 }, 'both'],
    [1300, { heldR: 156 }, 'in'],
    [900, { skull: [14, 16], head: 6 }],
    [1800, { skull: [22, 2], head: 12, tilt: 2 }],
    [2400, { skull: [30, 14], head: -8, look: 5 }, 'both'],
    [2900, { at: [0, 4], skull: [14, 20], head: -10, look: 5 }],
    [3600, { ...rest }, 'both'],
  ],
  late: { head: 120 },
};

/** The body goes first. The head catches up. */
const walk: MasterMotion = {
  ms: 1200,
  loop: true,
  travel: 85 * 1.2,
  keys: [
    [0, { ...rest, tilt: 9, squash: .02, skull: [-30, 6], head: -6, handL: [-40, .86], handR: [46, .8], heldR: 138 }],
    [300, { at: [5, 13], tilt: 13, squash: -.025, skull: [-14, 20] }],
    [600, { at: [0, 0], tilt: 7, squash: .02, skull: [8, 2], head: 8 }],
    [900, { at: [5, 13], tilt: 12, squash: -.025, skull: [-10, 18] }],
  ],
  late: { head: 60 },
};

/** Leans over the desk that isn't there, and looks. Nobody has ever stood it for long. */
const glare: MasterMotion = {
  ms: 2000,
  events: [[900, 'attack']],
  show: { face: [[0, 'open'], [240, 'shut'], [560, 'angry'], [1700, 'open']], shine: [[0, null], [560, 'is'], [1700, null]] },
  fade: { shine: [[560, 0], [880, 1], [1500, .8], [1700, 0]] },
  keys: [
    [0, rest],
    [300, { at: [-8, -8], tilt: -4, skull: [-24, -10], head: 18, handR: [100, .7] }, 'both'],
    [700, { at: [-20, 12], tilt: -10, skull: [-36, 34], head: -12, handL: [-70, .95], handR: [130, .8], heldR: 200 }, 'out'],
    [850, { skull: [-40, 38], head: -15 }],
    [900, { at: [16, 4], tilt: 10, squash: .03, skull: [64, 4], head: 10, handR: [84, 1], heldR: 96 }, 'in'],
    ...[980, 1060, 1140, 1220, 1300, 1380].map((ms, i): MasterMotion['keys'][number] => [ms, { skull: [i % 2 ? 66 : 58, i % 2 ? 8 : 2] }, 'both']),
    [1560, { at: [12, 4], tilt: 8, skull: [56, 6], head: 8 }],
    [2000, rest, 'both'],
  ],
};

/** Takes his head under the arm, swings it round once, and lets go. */
const pitch: MasterMotion = {
  ms: 900,
  show: { ...head([0, 'is'], [860, null]), face: [[0, 'angry'], [860, null]] },
  keys: [
    [0, rest],
    [180, { at: [4, -10], tilt: 8, skull: [20, -44], head: 12, handR: [92, .9], heldR: 100, handL: [20, .8] }, 'both'],
    [560, { at: [-36, 16], tilt: -24, squash: -.03, skull: [-96, 30], head: -40, handR: [172, 1], heldR: 190, handL: [-90, 1] }, 'out'],
    [740, { at: [-40, 18], tilt: -28, skull: [-108, 36], head: -48, handR: [182, 1] }],
    [860, { at: [36, -6], tilt: 24, squash: .05, skull: [150, 10], head: 60, handR: [84, 1], heldR: 94, handL: [-50, 1] }, 'in'],
    [900, { at: [40, -8], tilt: 26 }],
  ],
};
/** Waits. Looks at a watch without looking. */
const wait: MasterMotion = {
  ms: 1600,
  loop: true,
  show: { ...head([0, null]), face: [[0, null]] },
  keys: [
    [0, { ...rest, tilt: 4, handR: [96, .84], heldR: 160 }],
    [400, { at: [0, 10], tilt: 1, handL: [-10, .8] }],
    [800, { at: [0, 14], tilt: -3, handR: [84, .8], heldR: 140, handL: [70, .6] }],
    [1200, { at: [0, 6], tilt: 1 }],
  ],
};

/** Catches it with both hands. */
const catching: MasterMotion = {
  ms: 500,
  show: { ...head([0, null], [140, 'is']), face: [[0, null], [140, 'shut']] },
  keys: [
    [0, { ...rest, tilt: 4, skull: [120, 4], head: 40, handR: [96, .95], handL: [80, .95], heldR: 176 }],
    [140, { at: [0, 6], tilt: 8, skull: [96, 0], head: 20 }, 'in'],
    [250, { at: [-34, 2], tilt: -20, squash: .04, skull: [-26, -30], head: -20, handR: [80, .5], handL: [70, .5] }, 'out'],
    [500, { at: [-10, 0], tilt: -4, squash: 0, skull: [-36, -14], head: 0, handR: [130, .6], handL: [118, .6] }, 'both'],
  ],
};

/** Three turns to the right, and it sits. */
const screwing: MasterMotion = {
  ms: 800,
  show: { face: [[0, 'shut'], [560, 'open']] },
  keys: [
    [0, { ...rest, at: [-10, 0], tilt: -4, skull: [-36, -14], handR: [130, .6], handL: [118, .6], screw: 0 }],
    [170, { screw: 1, skull: [-36, -20], squash: .03 }, 'both'],
    [340, { screw: 2, skull: [-36, -26], squash: .04 }, 'both'],
    [510, { screw: 3, skull: [-36, -32], squash: .06 }, 'in'],
    [600, { squash: -.03, at: [0, 8], skull: [-30, -18], tilt: 0 }, 'out'],
    [800, { ...rest, screw: 3 }, 'both'],
  ],
};

/** The robe falls in on itself; the head bounces twice and is offended. */
const die: MasterMotion = {
  ms: 1250,
  show: { face: [[0, 'angry'], [500, 'shut'], [860, 'angry'], [1080, 'shut']] },
  keys: [
    [0, { ...rest, tilt: -6, head: -12 }],
    [180, { at: [-16, 24], tilt: -18, squash: -.05, skull: [20, 60], head: -40, handL: [-120, 1], handR: [150, 1], heldR: 230 }, 'out'],
    [460, { at: [-30, -66], tilt: -4, squash: .42, skull: [96, -84], head: 40, handL: [-60, .8], handR: [70, .8], heldR: 96 }, 'in'],
    [600, { squash: .3, skull: [112, -10], head: 90 }, 'out'],
    [760, { squash: .38, skull: [128, -84], head: 140 }, 'in'],
    [860, { skull: [136, -58], head: 160 }, 'out'],
    [970, { skull: [142, -84], head: 172 }, 'in'],
    [1250, { at: [-30, -66], squash: .36, skull: [144, -84], head: 166 }, 'both'],
  ],
};

export const motions: Record<string, MasterMotion> = {
  idle,
  walk,
  attack: glare,
  attack2_1: pitch,
  attack2_2: wait,
  attack2_3: catching,
  attack2_4: screwing,
  die,
};
