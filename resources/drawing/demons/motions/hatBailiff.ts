/*
 * Gives a drifter figure its idling, two ways of moving, a chain attack and a death. One hold pose
 * feeds them all, through ease for the motions written here and as an argument to the shared
 * gliding and dropping. The idle and the attack begin and end on that pose with the head at 10, so
 * they join without a jump.
 */
import type { Motion } from '#drawing/rig/Motion';
import type { Drifter } from '#drawing/rig/plans/drifter';
import { type DrifterPose, dropping, ease, gliding, hovering } from './drifting';

type BailiffMotion = Motion<Drifter>;
/**
 * The zeros for heldL and heldR replace the 118 that ease would set. Idle passes this to hovering
 * too, but then replaces ms, show and keys, so what it really keeps from there is loop and the
 * late delays.
 */
const hold: DrifterPose = { handL: [58, .6], handR: [74, .66], heldL: 0, heldR: 0 };

/** Reads the list, finds the place, looks at you, and reads it again. */
const idle: BailiffMotion = {
  ...hovering(hold),
  ms: 3200,
  show: { face: [[0, 'shut'], [1500, 'open'], [2500, 'shut']] },
  keys: [
    [0, { ...ease(hold), head: 10 }],
    [700, { at: [2, 9], squash: -.012, head: 12, look: 2, handR: [78, .68] }],
    [1380, { at: [0, 15], head: 11, handR: [74, .66] }],
    [1520, { head: -10, tilt: -3, look: 5, handR: [66, .7] }, 'out'],
    [2300, { at: [-2, 7], head: -11, tilt: -3 }],
    [2560, { head: 10, tilt: 0, look: 0, handR: [76, .66] }, 'both'],
    [3200, { ...ease(hold), head: 10 }],
  ],
};

/** Goes straight up, arms at his sides, hat first, like something drawn on a rope. */
const rise: BailiffMotion = {
  ms: 900,
  loop: true,
  show: { face: [[0, 'angry']] },
  keys: [
    [0, { ...ease(hold), squash: -.1, head: -4, handL: [4, .9], handR: [14, 1] }],
    [225, { at: [5, 3], tilt: 3 }],
    [450, { at: [0, 7], squash: -.13, tilt: 0 }],
    [675, { at: [-5, 3], tilt: -3 }],
  ],
};

/** The chain goes round once above the hat. */
const chain: BailiffMotion = {
  ms: 1300,
  events: [[700, 'attack']],
  show: { face: [[0, 'shut'], [120, 'angry'], [1120, 'open']] },
  keys: [
    [0, { ...ease(hold), head: 10 }],
    [170, { at: [-4, -8], tilt: 7, squash: .06, head: 12, handR: [20, .8] }, 'out'],
    [400, { at: [-16, 12], tilt: -10, squash: -.03, head: -6, handL: [-60, .95], handR: [176, 1], heldR: 60 }, 'out'],
    [560, { at: [-34, 18], tilt: -20, head: -12, handR: [206, 1], heldR: -60 }],
    [655, { at: [-38, 19], tilt: -24, head: -14, handR: [212, 1], heldR: -96 }],
    [700, { at: [42, -2], tilt: 24, squash: .07, head: 12, handL: [-110, 1], handR: [78, 1], heldR: 92 }, 'in'],
    [760, { at: [48, -8], tilt: 28, head: 16, handR: [40, 1], heldR: 60 }, 'out'],
    [930, { at: [42, -4], tilt: 22, squash: 0, head: 12, handR: [34, .96], heldR: 20 }],
    [1300, { ...ease(hold), head: 10 }, 'both'],
  ],
};

/**
 * The chain serves both attacks: heldR winds back to -96 at 655 and whips to 92 at 700, on the
 * event. Gliding covers 95 * 1.1 = 104.5 per loop, whereas rise names no travel. The fall reaches
 * -82, bounces to -72 and comes to lie at -82 with squash .42.
 */
export const motions: Record<string, BailiffMotion> = {
  idle,
  walk: gliding(hold, 95),
  walk2: rise,
  attack: chain,
  attack2: chain,
  die: dropping(hold, 82, .42),
};
