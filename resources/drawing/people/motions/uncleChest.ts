/*
 * Holds the bones of a living chest and two loops, one for watching and one for talking. Eye and
 * pupil are separate pictures, so each blink needs the same two times in both show tracks, or the
 * pupil would float on a shut lid. In both loops lid and gap work as a pair: when the lid lifts,
 * the gap grows.
 */
import type { Motion } from '#drawing/rig/Motion';
import { atRest, thing } from '#drawing/rig/plans/thing';

/**
 * Lid and gap start from the same point but are both children of the box, so the gap stays put
 * while the lid turns. The paper rides on the lid.
 */
export const body = thing({
  root: [null, 0, 0],
  box: ['root', 0, -18],
  lid: ['box', 0, -98],
  gap: ['box', 0, -98],
  paper: ['lid', 44, -76],
  eye: ['box', 0, -54],
  pupil: ['eye', 0, 0],
  footL: ['root', -56, -12],
  footR: ['root', 56, -12],
});
type ChestMotion = Motion<typeof body.controls>;

/**
 * The glance goes from -3 to 9, to -9 and back to -3. Each position is keyed twice, at 1000 and
 * 1900 for instance, so the eye rests there and then moves within 100 ms. The gap stays at 0.05 of
 * its height, nearly closed; talk opens it to 0.3 and shuts it 130 ms after each opening.
 */
const look: ChestMotion['keys'] = [
  [0, { box: atRest, lid: atRest, gap: [0, 0, 0, 1, 0.05], pupil: [-3, 0, 0, 1, 1] }],
  [500, { box: [0, 0, 0, 1.015, 0.985] }],
  [900, { pupil: [-3, 0, 0, 1, 1] }],
  [1000, { box: atRest, pupil: [9, 1, 0, 1, 1] }, 'both'],
  [1600, { box: [0, 0, 0, 1.015, 0.985] }],
  [1900, { pupil: [9, 1, 0, 1, 1] }],
  [2000, { pupil: [-9, -2, 0, 1, 1] }, 'both'],
  [2700, { pupil: [-9, -2, 0, 1, 1] }],
  [2800, { pupil: [-3, 0, 0, 1, 1] }, 'both'],
];

/** Never lets the paper on his lid out of his sight for long. */
export const idle: ChestMotion = {
  ms: 3200,
  loop: true,
  show: { eye: [[0, 'open'], [2350, 'shut'], [2460, 'open']], pupil: [[0, 'is'], [2350, null], [2460, 'is']] },
  keys: [...look, [3200, { box: atRest, lid: atRest }]],
};

/** The lid is his mouth. */
export const talk: ChestMotion = {
  ms: 1600,
  loop: true,
  show: { eye: [[0, 'open'], [1250, 'shut'], [1340, 'open']], pupil: [[0, 'is'], [1250, null], [1340, 'is']] },
  keys: [
    [0, { box: atRest, lid: atRest, gap: [0, 0, 0, 1, 0.05], pupil: [4, 0, 0, 1, 1], paper: atRest }],
    ...[120, 380, 640, 1020].flatMap((ms, i): ChestMotion['keys'][number][] => [
      [ms, { box: [0, 0, i % 2 ? -2 : 2, 0.98, 1.02], lid: [0, 20 + (i % 2) * 10, i % 2 ? -7 : 6, 1, 1],
        gap: [0, 0, 0, 1, 0.3], paper: [0, 0, -8, 1, 1] }, 'out'],
      [ms + 130, { box: [0, 0, 0, 1.03, 0.97], lid: atRest, gap: [0, 0, 0, 1, 0.05], paper: [0, 0, 5, 1, 1] }, 'in'],
    ]),
    [1600, { box: atRest, lid: atRest, gap: [0, 0, 0, 1, 0.05], paper: atRest }],
  ],
};
