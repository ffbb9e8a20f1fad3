/*
 * Makes the run, the bite and the fall that four-legged figures can share. Each is a function that
 * returns a new motion: the run takes its length and speed, the other two take the names of face
 * pictures, so a creature with other drawings can use the same movement. The ink wolf calls all
 * three and puts the results in its own table. The run begins with the leg keys of bound and lays
 * a body pose over them at each quarter of ms, whereas the bite and the fall have fixed times.
 */
import type { Motion, Pose } from '#drawing/rig/Motion';
import { bound, type Frame, type Quadruped, standing } from '#drawing/rig/plans/quadruped';

/**
 * Poses of this type can't name a control that one creature adds, such as the ink wolf's melt.
 */
export type HoundMotion = Motion<Quadruped>;
export type HoundPose = Pose<Quadruped>;

/** Long legs, deep chest. */
export const frame: Frame = { leg: 74, joints: { foreL: 58, foreR: 44, hindL: -50, hindR: -64 }, middle: 86 };
/**
 * racing divides by this for the legs but not for travel. With 460 ms and a speed of 150, travel
 * is 150 * 460 / 1000 = 69, while bound gets 150 / .9, about 167.
 */
export const SCALE = .9;

/** Great flat leaps, all four feet together under the belly and then far apart. */
export const racing = (ms: number, speed: number): HoundMotion => ({
  ms,
  loop: true,
  travel: (speed * ms) / 1000,
  keys: [
    ...bound(ms, speed / SCALE, .3),
    [0, { ...standing, at: [0, -4], pitch: -9, squash: -.07, head: 2, neck: [4, -4], tail: -12, ears: 18 }],
    [ms * .25, { at: [0, 16], pitch: -2, squash: .07, head: 6, neck: [8, -8] }],
    [ms * .5, { at: [0, 0], pitch: 10, squash: .02, head: 8, neck: [6, -8], tail: 12, ears: -4 }],
    [ms * .75, { at: [0, 14], pitch: 2, squash: -.08, head: 2, neck: [2, -2] }],
  ],
  late: { head: 25, tail: 60, ears: 40 },
});

/** Down on its elbows, and all of it is teeth. */
export const biting = (face: string, calm: string): HoundMotion => ({
  ms: 900,
  events: [[450, 'attack']],
  show: { face: [[0, calm], [100, face], [760, calm]] },
  keys: [
    [0, standing],
    [170, { at: [-18, -6], pitch: 15, squash: .05, head: 10, neck: [-6, -12], tail: 24, ears: 30, foreL: [14, 0], foreR: [16, 0], hindL: [-2, 0], hindR: [-2, 0] }, 'out'],
    [330, { at: [-30, -8], pitch: 17, squash: .09, head: 12, tail: 30, foreL: [24, 0], foreR: [26, 0], hindL: [6, 0], hindR: [6, 0] }, 'out'],
    [400, { at: [14, 46], pitch: -22, squash: .08, head: -22, neck: [2, 10], foreL: [26, 26], foreR: [32, 30], hindL: [-34, 6], hindR: [-38, 4] }],
    [450, { at: [66, 20], pitch: 14, squash: .02, head: 18, neck: [18, 0], tail: -20, foreL: [22, 8], foreR: [26, 10], hindL: [-30, 18], hindR: [-34, 16] }, 'in'],
    [500, { at: [72, 0], pitch: 16, squash: .07, head: 24, neck: [16, -8], foreL: [10, 0], foreR: [12, 0] }, 'in'],
    [570, { head: 4, neck: [16, 0] }, 'both'],
    [640, { at: [70, 0], pitch: 12, squash: .02, head: 22, neck: [14, -6], hindL: [-14, 0], hindR: [-16, 0] }, 'both'],
    [780, { at: [30, 14], pitch: -4, squash: -.04, head: -4, neck: [0, 0], foreL: [0, 8], foreR: [0, 8], hindL: [0, 8], hindR: [0, 8] }, 'both'],
    [900, standing, 'in'],
  ],
});

/** Over on its side. */
export const dropping = (face: string, shut: string): HoundMotion => ({
  ms: 800,
  show: { face: [[0, face], [340, shut]] },
  keys: [
    [0, { ...standing, head: -14 }],
    [150, { at: [-18, 24], pitch: -18, squash: -.05, head: -30, ears: 26, foreL: [16, 26], foreR: [22, 30], hindL: [-4, 6], hindR: [-8, 4] }, 'out'],
    [380, { at: [-40, -46], pitch: 4, squash: .07, head: 22, neck: [6, -12], tail: -40, ears: -10, foreL: [52, 50], foreR: [60, 56], hindL: [-50, 50], hindR: [-60, 56] }, 'in'],
    [470, { at: [-40, -36], squash: -.02, head: 8 }, 'out'],
    [570, { at: [-42, -46], squash: .05, head: 26 }, 'in'],
    [800, { at: [-42, -46], squash: .03, head: 24, tail: -46 }, 'both'],
  ],
});
