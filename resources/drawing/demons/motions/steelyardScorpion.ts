/*
 * Drives a crawling scorpion whose tail, pincers and legs are keyed separately from its body.
 * Walking takes the leg keys from scuttle and adds two bobs of the body per loop, with the tail
 * and arms swinging once. The attack raises the tail backwards with the pincers open, then closes
 * them and throws the tail forward on the key that carries the event. The death turns the body
 * over and mixes in leg keys from a small helper.
 */
import type { Motion, Pose } from '#drawing/rig/Motion';
import { type Crawler, crawlerControls, scuttle } from '#drawing/rig/plans/crawler';

type CrawlerMotion = Motion<Crawler>;
/**
 * Divides the speed given to scuttle, 105 / .66 or about 159, but not travel, which is 105 * .48 =
 * 50.4 for each loop.
 */
export const SCALE = .66;

/**
 * This is the imported object itself, not a copy, so changing a field on it would change the
 * shared defaults. Die spreads it before setting its own pitch.
 */
const rest: Pose<Crawler> = crawlerControls;

/** Weighs the air, moves the weight a notch, and is not satisfied. */
const idle: CrawlerMotion = {
  ms: 2800,
  loop: true,
  show: { eye: [[0, 'open'], [1500, 'shut'], [1620, 'open']] },
  keys: [
    [0, rest],
    [500, { at: [0, -5], squash: .02, tail: [4, 6, 8], armL: 6, snap: 14 }],
    [900, { snap: 0 }, 'in'],
    [1000, { snap: 10 }, 'out'],
    [1080, { snap: 0 }, 'in'],
    [1400, { at: [0, 3], squash: -.02, tail: [-5, -8, -10], armL: -4, armR: 6 }],
    [2100, { at: [0, -3], tail: [5, 8, 4], armR: -4, pitch: 2 }],
    [2800, rest],
  ],
  late: { tail: 80 },
};

/** Six legs, and the weight swings behind. */
const walk: CrawlerMotion = {
  ms: 480,
  loop: true,
  travel: 105 * .48,
  keys: [
    ...scuttle(480, 105 / SCALE),
    [0, { at: [0, -3], pitch: 3, squash: .02, tail: [6, 8, 10], armL: 14, armR: 4 }],
    [120, { at: [0, 4], squash: -.02 }],
    [240, { at: [0, -3], pitch: 0, squash: .02, tail: [-4, -4, -2], armL: 4, armR: 14 }],
    [360, { at: [0, 4], squash: -.02 }],
  ],
  late: { tail: 50 },
};

/** Both pincers hold the customer; then the hook comes over and weighs him. */
const weigh: CrawlerMotion = {
  ms: 1000,
  events: [[500, 'attack']],
  show: { eye: [[0, 'open'], [110, 'angry'], [840, 'open']] },
  keys: [
    [0, rest],
    [170, { at: [-10, -10], pitch: 7, squash: .05, armL: 30, armR: 34, snap: 34, tail: [-10, -20, -20] }, 'out'],
    [390, { at: [-26, 4], pitch: -13, squash: -.03, armL: 46, armR: 50, snap: 44, tail: [-34, -36, -26], near1: [10, 26], far1: [12, 30] }, 'out'],
    [455, { at: [-29, 4], pitch: -15, tail: [-38, -40, -30], near1: [10, 30], far1: [12, 34] }],
    [500, { at: [40, -8], pitch: 15, squash: .05, armL: -6, armR: 2, snap: 0, tail: [38, 15, -18], near1: [40, 0], far1: [44, 0] }, 'in'],
    [560, { at: [46, -12], pitch: 19, tail: [46, 22, -6] }, 'out'],
    [700, { at: [42, -9], pitch: 15, squash: .01, tail: [42, 18, -10], near1: [40, 0], far1: [44, 0] }],
    [1000, rest, 'both'],
  ],
  late: { snap: 10 },
};

/** Over on its back; the legs go on for a while. */
const kick = (ms: number, way: number): CrawlerMotion['keys'][number] => [
  ms, { near1: [20 * way, 96], near2: [-14 * way, 104], near3: [16 * way, 96], far1: [-18 * way, 100], far2: [16 * way, 106], far3: [-14 * way, 98] }, 'both',
];
/**
 * The legs start kicking at 400, the moment the body lands at pitch -180. The factors 1, -1, .8,
 * -.4 and .2 flip and shrink the swing: near1 goes 20, -20, 16, -8, 4 while its second number
 * stays at 96. The body keys from 400 on leave the legs out, so the two sets don't compete.
 */
const die: CrawlerMotion = {
  ms: 950,
  show: { eye: [[0, 'angry'], [360, 'shut']] },
  keys: [
    [0, { ...rest, pitch: -6 }],
    [170, { at: [-20, 66], pitch: -70, squash: -.04, armL: 60, armR: 60, snap: 40, tail: [-20, -20, 0] }, 'out'],
    [400, { at: [-34, 0], pitch: -180, squash: .08, armL: 10, armR: 20, snap: 20, tail: [-50, -46, -40] }, 'in'],
    kick(400, 1),
    [490, { at: [-34, 14], squash: -.03 }, 'out'],
    kick(520, -1),
    [590, { at: [-34, 0], squash: .04 }, 'in'],
    kick(640, .8),
    kick(760, -.4),
    [950, { at: [-34, 0], pitch: -180, squash: .02, snap: 8, tail: [-62, -55, -50] }, 'both'],
    kick(950, .2),
  ],
};

/**
 * One weigh object stands under both attack names. On its event at 500 snap falls from 44 to 0 and
 * the first tail value goes from -38 to 38.
 */
export const motions = { idle, walk, attack: weigh, attack2: weigh, die };
