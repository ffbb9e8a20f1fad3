import type { Motion } from '#drawing/rig/Motion';
import type { Drifter } from '#drawing/rig/plans/drifter';
import { type DrifterPose, ease, gliding, hovering } from './drifting';

type CallerMotion = Motion<Drifter>;

/** The near hand holds the pole from which he hangs. */
const hold: DrifterPose = { handL: [-30, .8], handR: [56, .8] };

/** The pole swings the whole banner round, and the brass end arrives first. */
const sweep: CallerMotion = {
  ms: 1150,
  events: [[600, 'attack']],
  show: { face: [[0, 'open'], [140, 'angry'], [980, 'open']] },
  keys: [
    [0, ease(hold)],
    [160, { at: [6, -8], tilt: 8, squash: .03 }, 'out'],
    [450, { at: [-38, 20], tilt: -30, squash: -.03, head: -10, handL: [-90, .9], handR: [150, .9] }, 'out'],
    [555, { at: [-42, 21], tilt: -34, head: -13 }],
    [600, { at: [44, -4], tilt: 34, squash: .04, head: 10, handL: [-60, .9], handR: [70, 1] }, 'in'],
    [660, { at: [52, -10], tilt: 41, head: 16 }, 'out'],
    [800, { at: [46, -5], tilt: 32, squash: 0, head: 10 }],
    [1150, ease(hold), 'both'],
  ],
};

/** Brings the bone whistle up, fills himself like a sail, and calls somebody by his name. */
const whistle: CallerMotion = {
  ms: 1500,
  events: [[850, 'attack']],
  show: {
    face: [[0, 'open'], [500, 'shut'], [800, 'blow'], [1260, 'open']],
    notes: [[0, null], [850, 'is'], [1260, null]],
  },
  fade: { notes: [[850, 0], [920, 1], [1100, 1], [1260, 0]] },
  keys: [
    [0, ease(hold)],
    [280, { at: [-6, 6], tilt: -6, handR: [152, .62] }, 'both'],
    [520, { at: [-14, 14], tilt: -15, squash: .1, head: -12, handR: [154, .6] }, 'out'],
    [770, { at: [-17, 18], tilt: -18, squash: .14, head: -15 }],
    [850, { at: [18, 4], tilt: 14, squash: -.06, head: 8, handR: [140, .66] }, 'in'],
    ...[910, 970, 1030, 1090, 1150].map((ms, i): CallerMotion['keys'][number] => [ms, { at: [i % 2 ? 20 : 15, 3], tilt: i % 2 ? 14 : 11 }, 'both']),
    [1260, { squash: -.02, tilt: 10 }],
    [1500, ease(hold), 'both'],
  ],
};

/** The wind drops, and he with it: first the pole, then the cloth, fold by fold. */
const die: CallerMotion = {
  ms: 950,
  show: { face: [[0, 'angry'], [420, 'shut']] },
  keys: [
    [0, { ...ease(hold), tilt: -8, head: -10 }],
    [170, { at: [-10, 26], tilt: -24, squash: -.05, head: -20, handL: [-130, 1], handR: [150, 1] }, 'out'],
    [440, { at: [44, -94], tilt: -80, squash: .04, head: -64, handL: [-110, .8], handR: [100, .8] }, 'in'],
    [530, { at: [44, -80], tilt: -74, squash: -.03 }, 'out'],
    [640, { at: [44, -94], tilt: -88, squash: .03, head: -76 }, 'in'],
    [950, { at: [44, -94], tilt: -85, squash: 0, head: -72, handL: [-100, .7], handR: [92, .7] }, 'both'],
  ],
};

export const motions: Record<string, CallerMotion> = {
  idle: hovering(hold),
  walk: gliding(hold, 80),
  attack: sweep,
  attack2: whistle,
  die,
};
