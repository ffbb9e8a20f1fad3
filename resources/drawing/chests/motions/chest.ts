import type { ChestKind } from '#drawing/chests/parts';
import type { Motion } from '#drawing/rig/Motion';
import { atRest, type PartPlace, thing } from '#drawing/rig/plans/thing';

export const body = thing({
  root: [null, 0, 0],
  box: ['root', 0, 0],
  lid: ['box', 0, -98],
  lidOpen: ['box', 0, -98],
  light: ['box', 0, -98],
  treasure: ['box', 0, -96],
  lock: ['box', 0, -94],
  moth: ['root', 0, -150],
  wings: ['moth', 0, 0],
});
export type ChestMotion = Motion<typeof body.controls>;

const squash = (wide: number, up = 0, turn = 0): PartPlace => [0, up, turn, wide, 1 / wide];
const shut: PartPlace = [0, 0, 0, 1, 0];

/** Rattles, hops and lets a little light out. */
export const waiting = (kind: ChestKind): ChestMotion => ({
  ms: 1800,
  loop: true,
  show: { box: [[0, kind]], lid: [[0, kind]], lock: [[0, kind]], light: [[0, 'is']] },
  keys: [
    [0, { box: atRest, lid: atRest, lock: atRest, light: shut }],
    [700, { box: atRest, lid: atRest, lock: atRest, light: shut }],
    [860, { box: squash(1.07) }, 'out'],
    [960, { box: squash(0.96, 26, -3), lid: [0, 12, 5, 1, 1], lock: [0, 0, -16, 1, 1], light: [0, -6, 0, 0.55, 0.28] },
      'out'],
    [1060, { box: squash(1.08), lid: [0, 0, 0, 1, 1], lock: [0, 0, 14, 1, 1], light: shut }, 'in'],
    [1150, { box: squash(0.99), lid: [0, 7, -3, 1, 1], lock: [0, 0, -9, 1, 1], light: [0, -6, 0, 0.5, 0.14] }],
    [1240, { box: squash(1.02), lid: atRest, lock: [0, 0, 6, 1, 1], light: shut }],
    [1420, { box: atRest, lock: atRest }, 'both'],
    [1800, { box: atRest }],
  ],
});

/** Gathers, jumps, and is open when it comes down: half a second after the start everything can fly out. */
export const opening = (kind: ChestKind): ChestMotion => ({
  ms: 1200,
  show: {
    box: [[0, kind]],
    lid: [[0, kind], [340, null]],
    lock: [[0, kind], [340, null]],
    lidOpen: [[0, null], [340, kind]],
    light: [[0, null], [300, 'is']],
    treasure: [[0, null], [340, 'is']],
  },
  fade: { light: [[300, 0.4], [420, 1], [900, 1], [1200, 0.75]] },
  keys: [
    [0, { box: atRest, lid: atRest, lock: atRest, lidOpen: [0, 0, 0, 1, 0.1], light: shut,
      treasure: [0, -30, 0, 1, 1] }],
    [130, { box: squash(1.12), lid: [0, -3, 0, 1, 0.96] }, 'out'],
    [170, { box: squash(1.1, 0, -2) }],
    [210, { box: squash(1.12, 0, 2) }],
    [250, { box: squash(1.11, 0, -2), lid: [0, 0, 0, 1, 1] }],
    [340, { box: squash(0.92, 44), lid: [0, 26, 0, 1, 0.5], lock: [0, 20, 40, 1, 1], lidOpen: [0, 0, 0, 1, 0.3] },
      'out'],
    [400, { box: squash(0.94, 46), lidOpen: [0, 0, 0, 1.04, 1.16], light: [0, 0, 0, 1.2, 1.25],
      treasure: [0, 14, 0, 1, 1.1] }, 'out'],
    [490, { box: squash(1.1), lidOpen: [0, 0, 0, 0.98, 0.9], treasure: [0, -4, 0, 1, 0.92] }, 'in'],
    [590, { box: squash(0.98), lidOpen: [0, 0, 0, 1.01, 1.05], light: [0, 0, 0, 1, 1], treasure: [0, 10, 0, 1, 1.03] },
      'out'],
    [700, { box: atRest, lidOpen: atRest, treasure: atRest }, 'both'],
    [1200, { light: [0, 0, 0, 0.9, 0.85] }],
  ],
});

/** Open and empty; somebody still lives there. */
export const emptied = (kind: ChestKind): ChestMotion => ({
  ms: 3200,
  loop: true,
  show: { box: [[0, kind]], lidOpen: [[0, kind]], moth: [[0, 'is']] },
  keys: [
    [0, { lidOpen: atRest, moth: [-10, -6, 0, 1, 1] }],
    [500, { lidOpen: [0, 0, 0, 1, 0.985], moth: [36, 46, 14, 1, 1] }],
    [1000, { moth: [84, 20, -10, 1, 1] }],
    [1600, { lidOpen: atRest, moth: [40, 74, 8, 1, 1] }],
    [2200, { moth: [-60, 50, -14, 1, 1] }],
    [2700, { lidOpen: [0, 0, 0, 1, 0.985], moth: [-74, 10, 12, 1, 1] }],
    [3200, { lidOpen: atRest, moth: [-10, -6, 0, 1, 1] }],
    ...Array.from({ length: 40 }, (_, i) => [i * 80, { wings: [0, 0, 0, i % 2 ? 0.4 : 1, 1] as PartPlace }] as const),
  ],
});
