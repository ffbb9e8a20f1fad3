/*
 * Gives a drifting ghost one hand-keyed sweep of the sleeves and leaves its hovering, gliding and
 * falling to shared builders.
 */
import { type DrifterMotion, type DrifterPose, dropping, ease, gliding, hovering } from './drifting';

/**
 * Goes into all of the motions, so they share one sleeve position; swipe passes it through ease
 * for its first and last keys.
 */
const hold: DrifterPose = { handL: [-42, .86], handR: [62, .86] };

/** Pulls its hood down, rears up with both sleeves and wipes the road clean. */
const swipe: DrifterMotion = {
  ms: 900,
  events: [[450, 'attack']],
  show: { face: [[0, 'open'], [90, 'angry'], [760, 'open']] },
  keys: [
    [0, ease(hold)],
    [130, { at: [-6, -10], tilt: 8, squash: .09, head: 12, handL: [-10, .7], handR: [30, .7] }, 'out'],
    [340, { at: [-36, 30], tilt: -24, squash: -.08, head: -14, twist: -10, handL: [-70, 1], handR: [196, 1] }, 'out'],
    [410, { at: [-40, 32], tilt: -27, head: -17, handL: [-76, 1], handR: [204, 1] }],
    [450, { at: [44, -2], tilt: 22, squash: .1, head: 10, twist: 14, handL: [-110, 1], handR: [84, 1.0] }, 'in'],
    [510, { at: [52, -8], tilt: 26, squash: .05, head: 14, handL: [-120, 1], handR: [26, .98] }, 'out'],
    [630, { at: [48, -4], tilt: 21, squash: 0, head: 10, handL: [-108, .96], handR: [18, .94] }],
    [900, ease(hold), 'both'],
  ],
  late: { handL: 40 },
};

/**
 * Both attacks are the same swipe, whose event at 450 meets the key where handR comes down from
 * 204 to 84.
 */
export const motions = {
  idle: hovering(hold),
  walk: gliding(hold, 95),
  attack: swipe,
  attack2: swipe,
  die: dropping(hold, 84),
};
