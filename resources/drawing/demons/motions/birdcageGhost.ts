/*
 * Holds the motions of a ghost that lives in a birdcage: hovering, gliding, a lunge through the
 * door and a fall. It widens the drifter plan's controls with the door and the ghost's way out.
 * Idle and walk come from shared helpers, while the lunge and the fall are keyed by hand.
 */
import type { Motion, Pose } from '#drawing/rig/Motion';
import { drifterControls } from '#drawing/rig/plans/drifter';
import { ease, gliding, hovering } from './drifting';

/**
 * The values are the defaults, and their shape also gives the motion and pose types. The lunge
 * takes door to -0.12 for a moment as it slams, so a solver has to accept a little less than 0.
 */
export const cageControls = {
  ...drifterControls,
  /** How far the door stands open, 0 to 1. */
  door: 0,
  /** How far the ghost has come out of it: forward, up. */
  out: [0, 0],
};
type CageMotion = Motion<typeof cageControls>;
type CagePose = Pose<typeof cageControls>;

const hold = { handL: [-20, .72], handR: [58, .74] };
/**
 * Start and end of the lunge. Its key at 560 repeats door 0 so that the door flies open within 40
 * milliseconds, by the attack event at 600, instead of drifting open from the start.
 */
const rest: CagePose = { ...ease(hold), door: 0, out: [0, 0] };

/** Rattles at the bars; the door flies open, it is half out, and then the cage takes it back. */
const lunge: CageMotion = {
  ms: 1150,
  events: [[600, 'attack']],
  show: { face: [[0, 'open'], [100, 'angry'], [980, 'open']] },
  keys: [
    [0, rest],
    [130, { at: [-8, -6], tilt: 6, squash: .03, handL: [40, .5], handR: [50, .5] }, 'out'],
    [200, { at: [-18, 4], tilt: -9, handL: [46, .46], handR: [56, .46] }, 'both'],
    [270, { at: [-4, 2], tilt: 7 }, 'both'],
    [340, { at: [-24, 6], tilt: -12 }, 'both'],
    [400, { at: [-8, 4], tilt: 5 }, 'both'],
    [520, { at: [-46, 22], tilt: -26, squash: -.03, out: [-10, -4], handL: [-100, .9], handR: [170, .95] }, 'out'],
    [560, { at: [-48, 22], tilt: -28, handL: [-104, .9], handR: [176, .98], door: 0 }],
    [600, { at: [40, -2], tilt: 18, squash: .03, door: 1, out: [58, 8], head: 12, handL: [74, 1], handR: [86, 1] }, 'in'],
    [660, { at: [48, -6], tilt: 22, out: [68, 4], head: 16, handL: [40, 1], handR: [34, 1] }, 'out'],
    [790, { at: [42, -4], tilt: 18, out: [62, 4], door: 1, handL: [34, .96], handR: [28, .96] }],
    [890, { at: [-14, 8], tilt: -12, squash: 0, out: [-8, 0], head: -8, handL: [70, .7], handR: [90, .8] }, 'in'],
    [930, { door: -.12 }, 'in'],
    [970, { door: 0 }],
    [1150, { ...rest, at: [0, 0] }, 'both'],
  ],
};

/** The cage falls, rolls on its side, and its tenant lies on the bars. */
const fall: CageMotion = {
  ms: 900,
  show: { face: [[0, 'angry'], [420, 'shut']] },
  keys: [
    [0, { ...rest, tilt: -8, head: -10 }],
    [170, { at: [-10, 24], tilt: -24, head: -20, handL: [-130, 1], handR: [150, 1] }, 'out'],
    [400, { at: [-16, -78], tilt: -70, squash: .04, head: -50, out: [0, -14], handL: [-70, .8], handR: [70, .7] }, 'in'],
    [480, { at: [-22, -56], tilt: -84, squash: -.02, out: [0, 6] }, 'out'],
    [580, { at: [-30, -74], tilt: -98, head: -84, squash: .03, out: [0, -16], door: .7 }, 'in'],
    [720, { at: [-24, -74], tilt: -86, squash: 0, door: .2 }, 'both'],
    [900, { at: [-26, -74], tilt: -90, head: -80, door: .35, handL: [-40, .7], handR: [40, .6] }, 'both'],
  ],
};

/**
 * Idle and walk share the same hold for the hands. Both attacks are one lunge, and die ends tipped
 * to -90 with the door ajar at 0.35.
 */
export const motions: Record<string, CageMotion> = {
  idle: hovering(hold),
  walk: gliding(hold, 105),
  attack: lunge,
  attack2: lunge,
  die: fall,
};
