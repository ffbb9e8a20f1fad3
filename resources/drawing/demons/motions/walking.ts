import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import { type Biped, bipedControls } from '#drawing/rig/plans/biped';

export type WalkerMotion = Motion<Biped>;
export type WalkerPose = Pose<Biped>;
export type WalkerKey = Key<Biped>;

/** Both feet on the ground; `hold` says what is different in this one. */
export const standing = (hold: WalkerPose = {}): WalkerPose => ({
  all: [0, 0, 0], squash: 0, hip: [0, 0], lean: 0, head: 0, twist: 0, look: 0, handL: bipedControls.handL, handR: bipedControls.handR,
  blade: 118, long: 1, footL: [-8, 0, 0], footR: [10, 0, 0], ...hold,
});

/**
 * Both feet at once: crouch, leap, land. The game moves him evenly, so he stays behind while he stands and catches up in the
 * air. `speed` in game units a second, `size` his size through the hero's, `high` in hundredths of the waist.
 */
export const hopping = (ms: number, speed: number, size: number, high: number, hold: WalkerPose = {}): WalkerMotion => {
  // he stands for 42 % of the time
  const behind = (speed * ms * .42) / 2000 / size;
  return {
    ms,
    loop: true,
    travel: (speed * ms) / 1000,
    keys: [
      [0, { ...standing(hold), all: [-behind * .05, 0, 0], squash: .07, hip: [0, -14], lean: 9, head: 8 }, 'line'],
      [ms * .12, { hip: [0, -17], squash: .085 }],
      [ms * .2, { all: [-behind, 0, 0] }, 'line'],
      [ms * .32, { all: [-behind * .6, high * .72, 5], squash: -.07, hip: [0, 6], lean: 1, head: -4, footL: [-14, 0, 34], footR: [4, 0, 30] }],
      [ms * .5, { all: [behind * .2, high, -3], squash: -.03, hip: [0, 0], lean: -5, head: -7, footL: [-4, 4, 6], footR: [16, 4, 0] }],
      [ms * .78, { all: [behind, 0, 0], squash: .02, footL: [-8, 0, -8], footR: [10, 0, -8] }, 'in'],
      [ms * .85, { squash: .09, hip: [0, -16], lean: 11, head: 10, footL: [-8, 0, 0], footR: [10, 0, 0] }, 'out'],
    ],
  };
};

/** Goes over backwards like a board and lies there. `thick` is half of its depth, `arms` where they point in the end. */
export const toppling = (thick: number, hold: WalkerPose = {}, arms = 78): WalkerMotion => ({
  ms: 750,
  show: { face: [[0, 'angry'], [330, 'shut']] },
  keys: [
    [0, { ...standing(hold), lean: -6, head: -10 }],
    [130, { all: [-6, 16, -14], squash: -.06, lean: -14, head: -18, handL: [96, 1], handR: [120, 1], footL: [4, 4, -20], footR: [24, 10, -30] }, 'out'],
    [400, { all: [50, thick, -88], squash: .04, lean: -2, head: -8, handL: [arms - 20, 1], handR: [arms - 10, 1], footL: [-6, 0, 0], footR: [12, 0, 0] }, 'in'],
    [470, { all: [48, thick + 16, -84], squash: -.02, head: 6, handL: [arms + 20, 1], handR: [arms + 32, 1], footL: [0, 4, -10], footR: [20, 8, -16] }, 'out'],
    [570, { all: [46, thick, -90], squash: .03, head: -5, handL: [arms - 6, .98], handR: [arms + 8, .98], footL: [-8, 0, 0], footR: [10, 0, 0] }, 'in'],
    [750, { all: [46, thick, -90], squash: .02, head: -4, handL: [arms, .98], handR: [arms + 12, .98] }, 'out'],
  ],
});
