/*
 * Holds the looping talk motions of two heroes, built on the shared standing pose. The mouth runs
 * on its own clock, made by chatter from the motion's length, while the keys move body and hands
 * at a slower pace. Each motion opens and closes with the same full pose, so it can repeat for as
 * long as needed.
 */
import { type HeroMotion, type HeroPose, stand } from '#drawing/hero/motions/poses';

/** The mouth opens and shuts as long as a line is read. */
const chatter = (ms: number): HeroMotion['show'] => ({
  face: [
    ...Array.from({ length: Math.floor(ms / 260) }, (_, i) => [
      [i * 260, 'talk'] as const,
      [i * 260 + 150, i % 6 === 5 ? 'blink' : 'calm'] as const,
    ]).flat(),
  ],
});

/** Brave first, thinks second: he talks with both hands and his knees. */
const eager: HeroPose = { ...stand, handL: [30, .8], handR: [76, .7] };
/**
 * The length given to chatter has to match ms. At 2600 it makes ten rounds of 260 ms, open for 150
 * and closed for 110, and the sixth closes with a blink at 1450. The hips travel between -8 and 3,
 * and the twist set at 1250 is taken back at 2200.
 */
export const brotherTalks: HeroMotion = {
  ms: 2600,
  loop: true,
  show: chatter(2600),
  keys: [
    [0, eager],
    [260, { hip: [4, -8], lean: 10, head: 8, handR: [104, .95], handL: [10, .76] }, 'out'],
    [520, { hip: [2, 3], lean: 4, head: -3, handR: [116, .98] }],
    [780, { hip: [5, -6], lean: 10, head: 6, handR: [96, .95] }],
    [1250, { hip: [-4, 0], lean: -2, head: -6, twist: 8, handR: [50, .66], handL: [64, .9] }, 'both'],
    [1500, { hip: [-3, -8], lean: 4, head: 4, handL: [70, .94] }],
    [1750, { hip: [-4, 2], lean: 0, head: -4, handL: [62, .9] }],
    [2200, { hip: [2, -6], lean: 8, head: 4, twist: 0, handL: [26, .8], handR: [70, .7] }],
    [2600, eager],
  ],
  late: { head: 70, handR: 50 },
};

/** One instruction a sentence: a hand, a nod, nothing more. */
const calm: HeroPose = { ...stand, lean: 2, handL: [6, .74], handR: [60, .6], charm: 180 };
/**
 * 3120 is twelve rounds of 260, so the loop ends on a whole round; it blinks at 1450 and 3010. The
 * hips stay between -5 and 0, about half the brother's movement.
 */
export const sisterTalks: HeroMotion = {
  ms: 3120,
  loop: true,
  show: chatter(3120),
  keys: [
    [0, calm],
    [420, { hip: [1, -5], lean: 4, head: 5, handR: [112, .9] }, 'both'],
    [900, { hip: [0, 0], head: -2, handR: [108, .88] }],
    [1300, { hip: [1, -4], head: 6, handR: [114, .92] }],
    [1900, { hip: [0, 0], lean: 1, head: 0, handR: [58, .62], handL: [2, .76] }, 'both'],
    [2500, { hip: [0, -5], lean: 3, head: 3, handL: [9, .74] }],
    [3120, calm],
  ],
  late: { head: 90 },
};
