/*
 * Two throws of the orb, written as plain timelines in milliseconds, both starting and ending in
 * one shared resting pose. In each, the orb drops from full to nothing within 1 ms of the "attack"
 * event, and it fades back in only during the recovery. The near arm goes behind the head for the
 * wind-up and comes forward 15 ms before the throw. Two keys at the same time turn the hand's
 * angle by a full 360, say from -132 to 228, so that it runs down to 70 over the head.
 */
import { cocked, crouch, ground, type HeroMotion, lunge, overhead, shout, stand, through } from './poses';
import { orbUp } from './stances';

/**
 * Neither pose sets a control of the other, so the spread order does not matter. It matches the
 * first key of idleOrb in feet, body and arms, so a throw joins the stance without a jump.
 */
const rest = { ...stand, ...orbUp };

/** The orb grows over the palm, circles once and is flung. The game holds its own orb in "bone6" until then. */
export const orbThrow: HeroMotion = {
  ms: 880,
  events: [[430, 'attackCount', 1], [450, 'attack']],
  show: shout(360, 700),
  order: [[330, ...overhead], [435]],
  fade: { weapon_orb: [[0, 1], [449, 1], [450, 0], [700, 0], [820, 1]] },
  keys: [
    [0, rest],
    [150, { hip: [-6, -14], lean: 8, head: 4, handL: [18, .8], orb: [34, 24], handR: [60, .8] }, 'out'],
    [260, { hip: [-14, -10], lean: -4, handL: [-50, .95], orb: [-20, 22], handR: [90, .9] }],
    [370, { ...cocked, handL: [-128, .95], orb: [-16, 30] }, 'out'],
    [410, { handL: [-132, .95], orb: [-12, 32] }],
    [410, { handL: [228, .95] }],
    [450, { ...lunge, handL: [70, 1], orb: [26, 6] }, 'in'],
    [490, { ...through, handL: [56, .98] }, 'out'],
    [590, { ...through, hip: [33, -22], lean: 23, handL: [58, .95], orb: [50, 36] }],
    [880, rest, 'both'],
  ],
};

/** Charged: the orb lifts him off his feet before he throws it down. */
export const orbComet: HeroMotion = {
  ms: 1200,
  events: [[680, 'attackCount', 1], [700, 'attack']],
  show: shout(60, 1000),
  order: [[590, ...overhead], [685]],
  fade: { weapon_orb: [[0, 1], [699, 1], [700, 0], [1040, 0], [1140, 1]] },
  keys: [
    [0, rest],
    [130, { ...crouch, hip: [-4, -36], lean: 18, handL: [24, .8], handR: [40, .7], orb: [48, 14] }, 'out'],
    [380, { ...ground, all: [0, 40, 0], hem: 1, hip: [0, 2], lean: -10, head: -14, handL: [58, 1], handR: [124, 1],
      orb: [66, 176], footL: [-16, 0, 40], footR: [14, 10, 40] }, 'out'],
    [480, { all: [0, 48, 0], orb: [50, 206] }],
    [560, { all: [0, 48, 0], handL: [-40, .9], orb: [-30, 50] }],
    [630, { ...cocked, all: [-4, 44, -8], handL: [-134, .96], orb: [-14, 36], footL: [-36, 6, 20] }, 'out'],
    [660, { handL: [-138, .96] }],
    [660, { handL: [222, .96] }],
    [700, { ...lunge, all: [14, 0, 0], squash: .06, hip: [24, -24], lean: 28, handL: [64, 1], orb: [26, 6] }, 'in'],
    [740, { ...through, all: [14, 0, 0], squash: .02, hip: [28, -32], lean: 34, handL: [46, .98] }, 'out'],
    [900, { ...through, all: [14, 0, 0], hip: [28, -28], lean: 30, handL: [48, .95], orb: [50, 36] }],
    [1200, rest, 'both'],
  ],
};
