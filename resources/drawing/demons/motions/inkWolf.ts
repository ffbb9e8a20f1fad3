import type { Motion, Pose } from '#drawing/rig/Motion';
import { quadrupedControls, standing } from '#drawing/rig/plans/quadruped';
import { biting, dropping, racing } from './hounds';

export const inkControls = {
  ...quadrupedControls,
  /** How far it has run into a blot, 0 to 1. */
  melt: 0,
};
type InkMotion = Motion<typeof inkControls>;
const drawn: Pose<typeof inkControls> = { ...standing, melt: 0 };

/** Stands as it was painted; only what is wet moves. Then it turns its head, and that was never painted. */
const idle: InkMotion = {
  ms: 3000,
  loop: true,
  show: { face: [[0, 'calm'], [1250, 'shut'], [1360, 'calm']] },
  keys: [
    [0, { ...drawn, tail: 0 }],
    [750, { squash: .02, head: 4, tail: 10, neck: [2, -3] }],
    [1500, { squash: -.01, head: 0, tail: -8, neck: [0, 0] }],
    [1800, { head: -16, neck: [-4, 10], ears: -14 }, 'both'],
    [2300, { head: -18, neck: [-4, 11], tail: 8 }],
    [2500, { head: 8, neck: [4, -6], ears: 10, tail: 14 }, 'both'],
    [3000, { ...drawn, tail: 0 }, 'both'],
  ],
};

/** The blot, on its way. It can be seen by whoever looks down. */
const travel: InkMotion = {
  ms: 500,
  loop: true,
  travel: 140 * .5,
  show: { blot: [[0, 'is']] },
  keys: [
    [0, { ...drawn, at: [0, 0], melt: 1 }],
    [125, { melt: 1.03 }],
    [250, { melt: .99 }],
    [375, { melt: 1.02 }],
  ],
};

/** Runs like paint, from the ears down. */
const hide: InkMotion = {
  ms: 650,
  show: { face: [[0, 'bite'], [260, 'shut']], blot: [[0, null], [200, 'is']] },
  fade: { blot: [[200, 0], [420, 1]] },
  keys: [
    [0, drawn],
    [150, { at: [0, 10], squash: -.05, head: -14, neck: [0, 8], melt: 0 }, 'out'],
    [420, { at: [0, 0], squash: .1, head: 26, neck: [0, -20], melt: .8 }, 'in'],
    [500, { melt: .72 }, 'out'],
    [650, { ...drawn, melt: 1 }, 'in'],
  ],
};

/** Comes up jaws first. */
const show: InkMotion = {
  ms: 700,
  show: { face: [[0, 'bite'], [540, 'calm']], blot: [[0, 'is'], [480, null]] },
  fade: { blot: [[0, 1], [220, 1], [480, 0]] },
  keys: [
    [0, { ...drawn, melt: 1 }],
    [110, { melt: 1.04, squash: .1 }, 'out'],
    [300, { at: [0, 52], pitch: -24, squash: -.09, head: -30, neck: [0, 16], melt: 0, foreL: [18, 26], foreR: [24, 30], hindL: [-10, 10], hindR: [-12, 8] }, 'out'],
    [350, { at: [4, 52], pitch: -20 }],
    [450, { ...drawn, at: [6, -8], squash: .09, pitch: 6, head: 10, neck: [6, -8] }, 'in'],
    [540, { at: [4, 2], squash: -.02 }, 'out'],
    [700, drawn, 'both'],
  ],
};

const bite = biting('bite', 'calm');

export const motions: Record<string, InkMotion> = {
  idle,
  walk: travel,
  walk2: racing(460, 150),
  hide,
  show,
  attack: bite,
  attack2: bite,
  die: dropping('bite', 'shut'),
};
