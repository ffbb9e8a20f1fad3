/*
 * Flies a kite through idling, travelling, a diving attack and a crash, with each motion keyed by
 * hand for a floating body that has wings instead of legs. Idle and the dive start and finish on
 * the shared rest pose, so they join without a jump. Travelling and dying spread rest into their
 * first key and then tilt it, and dying ends crumpled far below the starting height.
 */
import type { Motion, Pose } from '#drawing/rig/Motion';
import type { Floater } from '#drawing/rig/plans/floater';

type KiteMotion = Motion<Floater>;
/**
 * Names each control it needs at zero, so a key that uses it clears whatever offset, tilt or
 * squash the keys before it left behind.
 */
const rest: Pose<Floater> = { at: [0, 0], tilt: 0, squash: 0, wingL: 0, wingR: 0, look: [0, 0] };

/** Stands in the wind as if somebody still held the string. */
const idle: KiteMotion = {
  ms: 2800,
  loop: true,
  show: { eye: [[0, 'open'], [1900, 'shut'], [2010, 'open']] },
  keys: [
    [0, rest],
    [450, { at: [12, 10], tilt: 9, wingL: 5, wingR: -4 }],
    [950, { at: [4, 20], tilt: -4, squash: -.02, wingL: -5, wingR: 5 }],
    [1400, { at: [-12, 8], tilt: -12, squash: 0, wingL: 4, wingR: -6 }],
    [1750, { at: [-6, -2], tilt: -3, wingL: -8, wingR: -8 }],
    // the string is taut for a moment; then it isn't
    [1850, { at: [-2, -8], tilt: 4, squash: .03 }, 'in'],
    [2000, { at: [2, 2], tilt: -2, squash: -.01, wingL: 4, wingR: 4 }, 'out'],
    [2800, rest],
  ],
  late: { wingL: 70, wingR: 110 },
};

/**
 * Covers 130 * .9 = 117 in one loop, where .9 is the 900 ms in seconds and must follow ms. The
 * tilt stays between 15 and 26, so the kite leans forward throughout. The last key is at 680;
 * unlike idle, there is no closing key at the full length.
 */
const walk: KiteMotion = {
  ms: 900,
  loop: true,
  travel: 130 * .9,
  keys: [
    [0, { ...rest, tilt: 22, wingL: 12, wingR: 8 }],
    [220, { at: [5, 12], tilt: 15, squash: -.03, wingL: -4, wingR: -2 }],
    [450, { at: [0, 4], tilt: 26, squash: .02, wingL: 10, wingR: 12 }],
    [680, { at: [5, 14], tilt: 18, squash: -.02, wingL: -2, wingR: -6 }],
  ],
  late: { wingL: 40, wingR: 60 },
};

/** Up, over one wing, and down like a stone with a beak. */
const dive: KiteMotion = {
  ms: 1000,
  events: [[500, 'attack']],
  show: { eye: [[0, 'open'], [120, 'angry'], [840, 'open']] },
  keys: [
    [0, rest],
    [180, { at: [-18, 34], tilt: -26, squash: -.04, wingL: 26, wingR: 26 }, 'out'],
    [370, { at: [-34, 72], tilt: -8, squash: .03, wingL: 36, wingR: 34 }, 'out'],
    [440, { at: [-30, 76], tilt: 30, wingL: 40, wingR: 38 }],
    [500, { at: [62, -8], tilt: 84, squash: -.12, wingL: -26, wingR: -20 }, 'in'],
    [545, { at: [70, -14], tilt: 92, squash: .08 }, 'out'],
    [660, { at: [44, 20], tilt: 36, squash: -.02, wingL: 24, wingR: 24 }, 'both'],
    [820, { at: [12, 22], tilt: -10, squash: 0, wingL: -6, wingR: -6 }, 'both'],
    [1000, rest, 'both'],
  ],
  late: { wingR: 20 },
};

/** Without wind it is paper. */
const die: KiteMotion = {
  ms: 950,
  show: { eye: [[0, 'angry'], [400, 'shut']] },
  keys: [
    [0, { ...rest, tilt: -8 }],
    [140, { at: [-14, 24], tilt: -36, squash: -.06, wingL: 40, wingR: 40 }, 'out'],
    [330, { at: [-30, -10], tilt: -64, wingL: 10, wingR: 24 }, 'both'],
    [500, { at: [-2, -52], tilt: 30, squash: .3, wingL: 14, wingR: -6 }, 'both'],
    [650, { at: [-26, -66], tilt: -22, squash: .55, wingL: -10, wingR: 4 }, 'both'],
    [800, { at: [-10, -70], tilt: 4, squash: .7, wingL: 46, wingR: 40 }, 'both'],
    [950, { at: [-12, -71], tilt: -2, squash: .62, wingL: 52, wingR: 46 }, 'both'],
  ],
};

/**
 * The dive fills both attack slots. Its event at 500 falls on the key that ends the plunge: from
 * 440 the body goes from [-30, 76] to [62, -8], which is 84 down in 60 ms.
 */
export const motions = { idle, walk, attack: dive, attack2: dive, die };
