/*
 * Extends the drifter's controls by a tongue and gives the figure its motions. Idle and the lash
 * are written out here, and both begin and end on the shared rest pose. The walk and the death
 * come from the general drifter motions, fed with the same hold, and do not mention the tongue.
 */
import type { Motion, Pose } from '#drawing/rig/Motion';
import { drifterControls } from '#drawing/rig/plans/drifter';
import { dropping, ease, gliding } from './drifting';

/**
 * Both types below are taken from this object, so a control added here can be used in poses at
 * once. The numbers are its starting values.
 */
export const gossipControls = {
  ...drifterControls,
  /** Where the tongue points, 0 down and 90 forward, and how far it is out. */
  tongue: 0,
  reach: 1,
};
type GossipMotion = Motion<typeof gossipControls>;
type GossipPose = Pose<typeof gossipControls>;

/** The fan hides what the mouth says. */
const hold = { handL: [-30, .84], handR: [128, .66], heldR: 150 };
/**
 * ease knows the drifter's controls alone, so tongue and reach are added here. It spreads hold
 * last: heldR becomes 150, while heldL, which hold doesn't name, keeps ease's 118.
 */
const rest: GossipPose = { ...ease(hold), tongue: 0, reach: 1 };

/** Fans herself, leans over to somebody who isn't there, tells them, and is shocked herself. */
const idle: GossipMotion = {
  ms: 3200,
  loop: true,
  show: { face: [[0, 'open'], [1300, 'shut'], [1410, 'open']] },
  keys: [
    [0, rest],
    ...[200, 400, 600, 800].map((ms, i): GossipMotion['keys'][number] => [ms, { heldR: i % 2 ? 150 : 128 }, 'both']),
    [500, { at: [3, 9], squash: -.015 }],
    [1200, { at: [0, 14], tilt: 0, head: 2 }],
    [1600, { at: [10, 6], tilt: 12, head: 18, look: 4, handR: [120, .74], heldR: 176 }, 'both'],
    [2100, { at: [10, 4], tilt: 13, head: 20, look: 5 }],
    [2240, { at: [-8, 10], tilt: -9, head: -12, squash: -.03, handL: [-64, .92], reach: .8 }, 'out'],
    [2500, { at: [-8, 8], head: -10, reach: 1 }],
    [3200, rest, 'both'],
  ],
  late: { head: 80 },
};

/** The tongue goes back, and then it is everywhere. */
const lash: GossipMotion = {
  ms: 1000,
  events: [[500, 'attack']],
  show: { face: [[0, 'open'], [100, 'angry'], [860, 'open']] },
  keys: [
    [0, rest],
    [150, { at: [-4, -8], tilt: 8, squash: .07, head: 12, reach: .62 }, 'out'],
    [390, { at: [-34, 22], tilt: -22, squash: -.05, head: -20, tongue: -50, reach: .8, handL: [-100, 1], handR: [150, .9] }, 'out'],
    [455, { at: [-37, 23], tilt: -25, head: -23, tongue: -58, reach: .82 }],
    [482, { tongue: 84, reach: 1.5 }, 'in'],
    [500, { at: [30, -2], tilt: 16, squash: .06, head: 12, tongue: 92, reach: 1.75, handL: [-60, .9], handR: [14, .84], heldR: 70 }, 'in'],
    [550, { at: [36, -6], tilt: 20, head: 16, tongue: 84, reach: 1.7 }, 'out'],
    [680, { at: [30, -2], tilt: 14, squash: 0, head: 10, tongue: 20, reach: 1.1 }, 'in'],
    [1000, rest, 'both'],
  ],
};

/**
 * The annotation gives up the exact names: to TypeScript any string is a key here. In the lash the
 * tongue swings from -58 at 455 to 84 at 482, and reaches its full 1.75 at 500 together with the
 * event. The walk covers 90 * 1.1 = 99 per loop. The fall ends at -74, with squash overshooting to
 * .42 * 1.2 = .504 before it settles at .42.
 */
export const motions: Record<string, GossipMotion> = {
  idle,
  walk: gliding(hold, 90),
  attack: lash,
  attack2: lash,
  die: dropping(hold, 74, .42),
};
