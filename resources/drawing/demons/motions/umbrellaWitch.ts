/*
 * Moves a figure with an umbrella through standing, walking, two attacks and a fall, all as tables
 * of timed keys. A key names just the controls it changes, while rest names all those used here,
 * so starting or ending on it clears what a motion has altered. Pictures are swapped beside the
 * keys at times of their own: in blessings the canopy turns to shut at 420, when the open control
 * has come down to .3, and one ms later that control is 0. Such pairs have to be moved together.
 */
import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import { drifterControls } from '#drawing/rig/plans/drifter';

/**
 * Neither added control keeps to 0 and 1. Blessings takes open down to -.05 and up to 1.16 so that
 * the snap swings past its end, and needles runs turn from -2 to 3.7. Whatever reads them has to
 * cope with that.
 */
export const witchControls = {
  ...drifterControls,
  /** The umbrella: 1 open, 0 shut; and how far it has turned. */
  open: 1,
  turn: 0,
};
/**
 * Taken from the controls object itself, so a control added there reaches this type and the key
 * type without a second edit.
 */
type WitchMotion = Motion<typeof witchControls>;
type WitchKey = Key<typeof witchControls>;

/** The far hand holds the umbrella, the near one her manners. */
const rest: Pose<typeof witchControls> = {
  at: [0, 0], tilt: 0, squash: 0, head: 0, look: 0, twist: 0, handL: [34, .62], handR: [70, .56], heldR: 191, open: 1, turn: 0,
};

/** Turns the handle between her fingers. The bats below are used to it. */
const idle: WitchMotion = {
  ms: 3600,
  loop: true,
  show: { face: [[0, 'open'], [1500, 'shut'], [1660, 'open']] },
  keys: [
    [0, rest],
    [900, { at: [3, 7], tilt: 2, squash: -.01, head: 5, heldR: 194, turn: 1 }],
    [1800, { at: [0, 12], head: 8, handL: [40, .66], heldR: 190, turn: 0 }],
    [2300, { at: [-3, 8], tilt: -2, head: -8, look: 5, heldR: 186, turn: -1 }, 'both'],
    [2850, { head: -9, look: 6 }],
    [3600, rest],
  ],
  late: { head: 120, heldR: 120, handL: 160 },
};

/**
 * One loop covers 85 * 1.2 = 102, so ms and the 1.2 belong together. The body rises twice a loop,
 * to 9 at 300 and at 900, and sinks at 0 and 600. The last key is at 900; the remaining 300 ms
 * lead back to the pose at 0.
 */
const walk: WitchMotion = {
  ms: 1200,
  loop: true,
  travel: 85 * 1.2,
  keys: [
    [0, { ...rest, tilt: 6, squash: .012, head: 4, heldR: 178 }],
    [300, { at: [4, 9], tilt: 9, squash: -.015, heldR: 174 }],
    [600, { at: [0, 0], tilt: 5, squash: .012, head: 3, heldR: 180, turn: 1 }],
    [900, { at: [4, 9], tilt: 8, squash: -.015, heldR: 175 }],
  ],
  late: { head: 80, heldR: 60 },
};

/** Four needles wait in the air. She points the umbrella, politely, and sends them one by one. */
const send = (ms: number, i: number): WitchKey[] => [
  [ms - 70, { heldR: 128 + i * 2, tilt: 4, turn: i }, 'out'],
  [ms, { heldR: 100 + i * 2, tilt: 12, head: 8, turn: i + .7 }, 'in'],
];
/**
 * The four attack events share their times with the list given to flatMap, which passes send the
 * time and the index. For 1450 and i = 1 that makes a key at 1380 with heldR 130 and turn 1, then
 * one at 1450 with heldR 102 and turn 1.7. Each wind-up thus begins 130 ms after the blow before
 * it. The first wind-up, at 1180, falls before the 1250 key written above it; that key moves the
 * body and both hands, which send does not touch. A fifth needle needs a new time in both lists
 * and a higher attackCount.
 */
const needles: WitchMotion = {
  ms: 2400,
  events: [[200, 'attackCount', 4], [1250, 'attack'], [1450, 'attack'], [1650, 'attack'], [1850, 'attack']],
  show: { face: [[0, 'open'], [420, 'angry'], [2080, 'open']] },
  keys: [
    [0, rest],
    [350, { at: [-6, -8], tilt: 5, squash: .03, head: 10, heldR: 196 }, 'both'],
    [900, { at: [-30, 16], tilt: -12, squash: -.03, head: -8, handR: [118, .8], heldR: 222, handL: [-50, .9], turn: -2 }, 'both'],
    [1150, { at: [-33, 18], tilt: -14, head: -10, heldR: 227 }],
    [1250, { at: [20, 4], handR: [84, .9], handL: [-70, .9] }, 'in'],
    ...[1250, 1450, 1650, 1850].flatMap(send),
    [2020, { at: [18, 4], tilt: 9, heldR: 104 }],
    [2400, rest, 'both'],
  ],
};

/** Shuts it with a snap. Shakes it. Opens it: five blessings. */
const blessings: WitchMotion = {
  ms: 1900,
  events: [[1500, 'attack']],
  show: {
    face: [[0, 'open'], [380, 'shut'], [900, 'angry'], [1700, 'open']],
    canopy: [[0, 'open'], [420, 'shut'], [1450, 'open']],
    bats: [[0, 'is'], [400, null], [1460, 'is']],
  },
  keys: [
    [0, rest],
    [220, { at: [0, -8], squash: .03, heldR: 184 }, 'both'],
    [420, { open: .3, at: [0, 4], squash: -.02 }, 'in'],
    [421, { open: 0 }],
    [480, { open: -.05 }, 'out'],
    [640, { heldR: 150, tilt: 7, handR: [80, .8] }, 'both'],
    ...[760, 850, 940, 1030].map((ms, i): WitchKey => [ms, { heldR: i % 2 ? 140 : 166, at: [i % 2 ? 4 : -4, 4] }, 'both']),
    [1290, { at: [-20, 10], tilt: -13, squash: .04, head: -12, handR: [150, .8], heldR: 204 }, 'out'],
    [1400, { at: [-22, 10], tilt: -14 }],
    [1450, { at: [4, 26], tilt: 3, squash: -.05, head: 4, handR: [112, .9], heldR: 184, open: .35, handL: [-60, .9] }, 'in'],
    [1520, { open: 1.16 }, 'out'],
    [1640, { open: .96, at: [0, 16], squash: 0 }, 'both'],
    [1900, rest, 'both'],
  ],
};

/** The umbrella comes down and covers her. Even so she says good night. */
const die: WitchMotion = {
  ms: 1250,
  show: { face: [[0, 'angry'], [520, 'shut']] },
  keys: [
    [0, { ...rest, tilt: -5, head: -10 }],
    [180, { at: [-16, 20], tilt: -16, squash: -.04, head: -20, handL: [-110, 1], handR: [140, .9], heldR: 214 }, 'out'],
    [470, { at: [-24, -66], tilt: -4, squash: .3, head: 16, handL: [-50, .8], handR: [70, .6], heldR: 166 }, 'in'],
    [570, { at: [-24, -56], squash: .18, heldR: 196 }, 'out'],
    [740, { at: [-24, -70], squash: .34, head: 22, handR: [40, .6], heldR: 170, open: 1.06 }, 'in'],
    [930, { heldR: 182, open: .98 }, 'both'],
    [1250, { at: [-24, -70], squash: .32, heldR: 176, open: 1 }, 'both'],
  ],
};

/**
 * The two attacks differ here: attack sends four events, attack2 a single one at 1500, just after
 * the canopy opens again.
 */
export const motions: Record<string, WitchMotion> = { idle, walk, attack: needles, attack2: blessings, die };
