import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import { type Stubby, stubbyControls, trot } from '#drawing/rig/plans/stubby';

export type ThingMotion = Motion<Stubby>;
export type ThingPose = Pose<Stubby>;
export type ThingKey = Key<Stubby>;

/** On both feet, as drawn. */
export const seated: ThingPose = stubbyControls;

/** Rocks from foot to foot; `speed` in game units a second, `sway` in degrees. */
export const waddling = (ms: number, speed: number, scale: number, sway: number, hold: ThingPose = {}): ThingMotion => ({
  ms,
  loop: true,
  travel: (speed * ms) / 1000,
  keys: [
    ...trot(ms, speed / scale),
    [0, { at: [0, 0], tilt: 5 + sway, squash: .045, lid: 2, look: [5, 0], ...hold }],
    [ms * .25, { at: [2, 9], tilt: 5, squash: -.04, lid: 8 }],
    [ms * .5, { at: [0, 0], tilt: 5 - sway, squash: .045, lid: 2 }],
    [ms * .75, { at: [2, 9], tilt: 5, squash: -.04, lid: 8 }],
  ],
  late: { lid: 40 },
});

/** Hops up, comes down on its side and rocks till it lies still. `lie` is how far the middle sinks. */
export const tipping = (lie: number, hold: ThingPose = {}): ThingMotion => ({
  ms: 900,
  show: { eye: [[0, 'angry'], [380, 'shut']] },
  keys: [
    [0, { ...seated, ...hold, tilt: -8, squash: .04 }],
    [160, { at: [-10, 44], tilt: -26, squash: -.08, lid: 26, armL: -120, armR: 120, hang: 1, footL: [0, -4, 20], footR: [0, -4, 30] }, 'out'],
    [400, { at: [52, -lie], tilt: -86, squash: .09, lid: 8, armL: -40, armR: 60, hang: 1, footL: [0, 0, -10], footR: [0, 0, 10] }, 'in'],
    [490, { at: [58, 16 - lie], tilt: -78, squash: -.03, lid: 30 }, 'out'],
    [590, { at: [60, -lie], tilt: -97, squash: .05, lid: 10 }, 'in'],
    [720, { at: [60, -lie], tilt: -82, squash: 0, lid: 14, footL: [0, -3, 14], footR: [0, -3, -16] }, 'both'],
    [900, { at: [60, -lie], tilt: -90, lid: 12 }, 'both'],
  ],
});
