import type { Motion, Pose } from '#drawing/rig/Motion';
import type { Drifter } from '#drawing/rig/plans/drifter';

export type DrifterMotion = Motion<Drifter>;
export type DrifterPose = Pose<Drifter>;

/** At ease, with its hands where it carries them. */
export const ease = (hold: DrifterPose): DrifterPose => ({
  at: [0, 0], tilt: 0, squash: 0, head: 0, look: 0, twist: 0, handL: [14, .8], handR: [40, .75], heldL: 118, heldR: 118, ...hold,
});

/** The hands of a pose, moved on by some degrees. */
export const swayed = ({ handL = [14, .8], handR = [40, .75] }: DrifterPose, near: number, far: number): DrifterPose => ({
  handL: [handL[0] + near, handL[1]], handR: [handR[0] + far, handR[1]],
});

/** Rises and sinks, looks about, blinks. */
export const hovering = (hold: DrifterPose): DrifterMotion => ({
  ms: 2600,
  loop: true,
  show: { face: [[0, 'open'], [1780, 'shut'], [1890, 'open']] },
  keys: [
    [0, ease(hold)],
    [650, { at: [4, 8], tilt: 2, squash: -.02, look: 3, ...swayed(hold, -7, 6) }],
    [1300, { at: [0, 15], tilt: 0, squash: .012, head: 2, look: 4, ...swayed(hold, 2, -3) }],
    [1950, { at: [-4, 8], tilt: -2.5, squash: .02, head: -2, look: -4, ...swayed(hold, 9, -8) }],
    [2600, ease(hold)],
  ],
  late: { head: 120, handL: 160, handR: 220, look: 60 },
});

/** Leans into its way; every push ends in a long glide. */
export const gliding = (hold: DrifterPose, speed: number): DrifterMotion => ({
  ms: 1100,
  loop: true,
  travel: speed * 1.1,
  keys: [
    [0, { ...ease(hold), tilt: 9, squash: .03, head: 4, look: 4, ...swayed(hold, -26, -22) }],
    [230, { at: [6, 13], tilt: 15, squash: -.05, head: 8, ...swayed(hold, -38, -34) }],
    [620, { at: [2, 6], tilt: 11, squash: 0, head: 5, ...swayed(hold, -20, -16) }],
    [860, { at: [-3, -3], tilt: 6, squash: .035, head: 2, ...swayed(hold, -12, -10) }],
  ],
  late: { head: 70, handL: 110, handR: 150 },
});

/** Whatever held it up lets go: the cloth drops and lies there. `fall` is how far its middle sinks, `flat` how flat it lies. */
export const dropping = (hold: DrifterPose, fall: number, flat = .5): DrifterMotion => ({
  ms: 800,
  show: { face: [[0, 'angry'], [230, 'shut']] },
  keys: [
    [0, { ...ease(hold), tilt: -8, head: -10 }],
    [190, { at: [-14, 30], tilt: -18, squash: -.12, head: -24, handL: [-140, 1], handR: [150, 1] }, 'out'],
    [420, { at: [-22, -fall], tilt: -6, squash: flat * 1.2, head: 8, handL: [-60, .9], handR: [70, .8] }, 'in'],
    [500, { at: [-22, 10 - fall], squash: flat * .75, head: 16, handL: [-30, .8], handR: [40, .7] }, 'out'],
    [610, { at: [-22, -fall], squash: flat * 1.05, head: 20, handL: [-44, .8], handR: [52, .7] }, 'in'],
    [800, { at: [-22, -fall], tilt: -4, squash: flat, head: 18, handL: [-40, .8], handR: [48, .7] }, 'out'],
  ],
});
