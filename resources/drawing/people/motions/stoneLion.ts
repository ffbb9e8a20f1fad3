/*
 * Holds the stone lion's bones and a loop of five seconds, more than half of it without play. The
 * eyes go first: they glance to one side, then the other, and only after 2800 do head, paw and
 * ball join in. At 4050 the eyes dart back, and 60 ms later everything else is at rest again.
 */
import type { Motion } from '#drawing/rig/Motion';
import { atRest, thing } from '#drawing/rig/plans/thing';

/**
 * The ball hangs from the root, so the paw doesn't carry it and both need matching keys. It turns
 * about 3.7 degrees for each unit it travels, 96 for 26 and 125 for 34, which makes it roll and
 * not slide; keep that ratio when changing the distance.
 */
export const body = thing({
  root: [null, 0, 0],
  base: ['root', 0, 0],
  body: ['root', -10, -36],
  tail: ['body', -66, -60],
  head: ['body', 26, -118],
  jaw: ['head', 40, 6],
  pupils: ['head', 0, 0],
  paw: ['body', 62, -44],
  ball: ['root', 82, -62],
});
/**
 * A pose given twice is a hold. Without the pupils' key at 1700 the glance due at 1780 would creep
 * in from the start of the loop.
 */
type LionMotion = Motion<typeof body.controls>;

/** Stands still for centuries; when he thinks that nobody looks, he plays. */
export const idle: LionMotion = {
  ms: 5200,
  loop: true,
  keys: [
    [0, { body: atRest, head: atRest, jaw: atRest, pupils: atRest, paw: atRest, ball: atRest, tail: atRest }],
    [1700, { pupils: atRest }],
    [1780, { pupils: [-9, 0, 0, 1, 1] }, 'out'],
    [2300, { pupils: [-9, 0, 0, 1, 1] }],
    [2380, { pupils: [8, -1, 0, 1, 1] }, 'out'],
    [2800, { pupils: [8, -1, 0, 1, 1], paw: atRest, ball: atRest, head: atRest, tail: atRest }],
    [2960, { pupils: [7, 6, 0, 1, 1], head: [2, -2, 7, 1, 1], paw: [-6, 16, -16, 1, 1], tail: [0, 0, 12, 1, 1] }, 'out'],
    [3060, { paw: [4, 2, 10, 1, 1], ball: [26, 0, 96, 1, 1], tail: [0, 0, -10, 1, 1] }, 'in'],
    [3360, { paw: [10, 4, 6, 1, 1], ball: [34, 0, 125, 1, 1], jaw: [0, -5, 6, 1, 1], tail: [0, 0, 14, 1, 1] }, 'out'],
    [3640, { paw: [-4, 6, -10, 1, 1], ball: [-8, 0, -30, 1, 1], tail: [0, 0, -8, 1, 1] }, 'both'],
    [3900, { paw: [0, 0, 3, 1, 1], ball: [4, 0, 14, 1, 1], tail: [0, 0, 8, 1, 1] }, 'both'],
    // somebody is coming
    [4050, { pupils: [-9, 0, 0, 1, 1] }, 'out'],
    [4110, { head: atRest, jaw: atRest, paw: atRest, ball: atRest, tail: atRest }, 'in'],
    [4500, { pupils: [-9, 0, 0, 1, 1] }],
    [4600, { pupils: atRest }, 'both'],
    [5200, { body: atRest }],
  ],
};
