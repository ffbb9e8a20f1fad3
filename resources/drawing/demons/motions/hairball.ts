/*
 * Gives a ball with an eye its idling, rolling, bouncing, spinning, rushing and dying motions. The
 * three rolling loops share one generator for the turning and add their own hops and squashes to
 * it. The bounce and the death open on one common upright key. On export, the motions that animate
 * the eye pass through blinking, which derives the pupil's track from the eye's.
 */
import { blinking } from './blinking';
import { seated, type ThingKey, type ThingMotion, type ThingPose } from './things';

/**
 * Also enters ROUND, so a ball drawn larger rolls farther per turn: 2 * pi * 84 * .62 is about
 * 327, which the walk covers in its single turn of 2400 ms. Breaking that link would make it
 * slide.
 */
export const SCALE = .62;
/** Radius of the ball: it rolls just as far as it turns. */
const ROUND = 2 * Math.PI * 84 * SCALE;

/** Shakes like a wet dog, and looks whether anybody saw. */
const idle: ThingMotion = {
  ms: 2600,
  loop: true,
  show: { eye: [[0, 'open'], [1330, 'shut'], [1880, 'open']] },
  keys: [
    [0, { ...seated, roll: -4 }],
    [650, { squash: .03, roll: 3, look: [5, 0] }],
    [1250, { squash: -.02, roll: -2, look: [0, -3] }],
    [1330, { squash: .06 }, 'out'],
    ...[1400, 1470, 1540, 1610, 1680, 1750].map((ms, i): ThingKey => [ms, { roll: i % 2 ? -13 : 13, squash: .02 }, 'both']),
    [1850, { roll: 0, squash: 0 }, 'both'],
    [1960, { look: [-9, 0] }, 'out'],
    [2260, { look: [-9, 0] }],
    [2340, { look: [8, 0] }, 'out'],
    [2600, { ...seated, roll: -4 }, 'both'],
  ],
};

/**
 * A whole key, with its time 0 included, so it fits just at the start of a motion.
 */
const upright: ThingKey = [0, { ...seated, roll: 0 }];
/**
 * For one turn this gives 360 and then 0, both at time 0, and 180 at half time. 360 and 0 look
 * alike, so the loop can arrive at one and start from the other without rolling back; the order of
 * the pair matters, and turns has to be a whole number. 'line' keeps the speed even. way goes into
 * the first key alone, and a roll inside it would be overwritten.
 */
const turning = (ms: number, turns: number, way: ThingPose = {}): ThingKey[] => [
  [0, { ...way, roll: 360 * turns }, 'line'],
  [0, { roll: 0 }],
  [ms / 2, { roll: 180 * turns }, 'line'],
];

/** Rolls along with little hops, where the comb sticks out. */
const walk: ThingMotion = {
  ms: 2400,
  loop: true,
  travel: ROUND,
  keys: [
    ...turning(2400, 1),
    ...[0, 600, 1200, 1800].flatMap((ms): ThingKey[] => [
      [ms, { at: [0, 0], squash: .05 }],
      [ms + 300, { at: [0, 8], squash: -.03 }],
    ]),
  ],
};

/** Bounces once, and the second time on somebody's head. */
const bounce: ThingMotion = {
  ms: 900,
  events: [[450, 'attack']],
  show: { eye: [[0, 'open'], [100, 'angry'], [760, 'open']] },
  keys: [
    upright,
    [140, { at: [-12, 0], squash: .2, roll: -20 }, 'out'],
    [330, { at: [-6, 92], squash: -.14, roll: -60 }, 'out'],
    [395, { at: [8, 96], squash: -.08, roll: -50 }],
    [450, { at: [62, 16], squash: .04, roll: 40 }, 'in'],
    [490, { at: [74, 0], squash: .22, roll: 62 }, 'in'],
    [640, { at: [34, 40], squash: -.08, roll: 20 }, 'out'],
    [770, { at: [6, 0], squash: .12, roll: -4 }, 'in'],
    [900, seated, 'both'],
  ],
};

/** Spins on the spot, faster than hair can lie. */
const charge: ThingMotion = {
  ms: 260,
  loop: true,
  show: { eye: [[0, 'angry']], dust: [[0, 'is'], [90, null], [130, 'is'], [220, null]] },
  keys: [...turning(260, 1, { squash: .06 }), [65, { at: [3, 0] }, 'both'], [130, { at: [-2, 2], squash: .1 }, 'both'], [195, { at: [3, 0] }, 'both'], [260, { at: [0, 0], squash: .06 }]],
};

/** Rolls through everybody. */
const rush: ThingMotion = {
  ms: 300,
  loop: true,
  show: { eye: [[0, 'angry']] },
  keys: [...turning(300, 1, { squash: -.04 }), [75, { at: [0, 6] }], [150, { at: [0, 0], squash: .05 }], [225, { at: [0, 6] }], [300, { at: [0, 0], squash: -.04 }]],
};

/** All air goes out of it. */
const die: ThingMotion = {
  ms: 850,
  show: { eye: [[0, 'angry'], [420, 'shut']] },
  keys: [
    upright,
    [160, { at: [-20, 60], squash: -.1, roll: -60 }, 'out'],
    [400, { at: [-36, 0], squash: .5, roll: -30 }, 'in'],
    [500, { at: [-36, 8], squash: .2 }, 'out'],
    [620, { at: [-36, 0], squash: .62, roll: -34 }, 'both'],
    [850, { at: [-36, 0], squash: .56, roll: -32 }, 'both'],
  ],
};

/**
 * Idle's eye is shut from 1330 to 1880, so its pupil gets null at 1330 and 'is' again at 1880. The
 * walk has no eye track, and blinking would hand it back unchanged. Other tracks, such as the dust
 * of charge, survive the wrapping. Charge and rush loop and carry no event; the bounce sends its
 * own at 450.
 */
export const motions = {
  idle: blinking(idle),
  walk,
  attack: blinking(bounce),
  attack1: blinking(charge),
  attack2: blinking(rush),
  die: blinking(die),
};
