/*
 * Holds the mole's bones and a loop in which he sniffs, pushes up his glasses, ducks into his heap
 * and comes out again. The duck at 2400 takes only 100 ms after a held pose, which makes it a
 * fright. Body, head and heap move in that one key and must stay together, or the head would hang
 * over an empty hole.
 */
import type { Motion } from '#drawing/rig/Motion';
import { atRest, thing } from '#drawing/rig/plans/thing';

/**
 * The head hangs from the root and not from the body. So the body can be pressed to 0.3 of its
 * height without flattening the face, but the head needs its own -74 to sink along with it.
 */
export const body = thing({
  root: [null, 0, 0],
  heap: ['root', 0, 0],
  body: ['root', 0, -10],
  head: ['root', 0, -114],
  nose: ['head', 44, -14],
  glasses: ['head', 20, -34],
  armL: ['body', -54, -70],
  armR: ['body', 58, -70],
  spade: ['root', -112, -10],
});
/**
 * Also types the generated sniffing keys, through its keys entry. They move the nose to 3, 3 at
 * 200 and 520 and back to 0, 0 at 360 and 680.
 */
type MoleMotion = Motion<typeof body.controls>;

/** Comes up, listens, pushes his glasses back, and is gone again at the slightest sound. */
export const idle: MoleMotion = {
  ms: 3600,
  loop: true,
  keys: [
    [0, { body: atRest, head: atRest, nose: atRest, glasses: atRest, armL: atRest, armR: atRest, heap: atRest }],
    ...[200, 360, 520, 680].map((ms, i): MoleMotion['keys'][number] => [
      ms,
      { nose: [i % 2 ? 0 : 3, i % 2 ? 0 : 3, 0, 1, 1] },
    ]),
    [800, { body: [0, 3, 0, 0.99, 1.01], head: [0, 2, -6, 1, 1], glasses: [5, -9, 7, 1, 1] }],
    [1100, { armR: [-2, 8, -118, 1, 1], head: [0, 0, 3, 1, 1] }, 'both'],
    [1240, { armR: [-4, 14, -124, 1, 1], glasses: atRest, head: [-2, 1, -3, 1, 1] }, 'out'],
    [1600, { armR: atRest, head: atRest, body: atRest }, 'both'],
    [2000, { head: [0, 4, -9, 1, 1], body: [0, 6, -2, 0.98, 1.02] }, 'both'],
    [2300, { head: [0, 4, -10, 1, 1], body: [0, 6, -2, 0.98, 1.02] }],
    [2400, { body: [0, 0, 0, 1.06, 0.3], head: [0, -74, 6, 1, 1], heap: [0, 0, 0, 1.05, 0.94],
      glasses: [0, 6, 0, 1, 1] }, 'in'],
    [2480, { heap: atRest, glasses: [3, -5, 4, 1, 1] }, 'out'],
    [2900, { body: [0, 0, 0, 1.05, 0.32], head: [0, -72, 3, 1, 1] }],
    [3200, { body: [0, 4, 0, 0.97, 1.04], head: [0, 8, -3, 1, 1], glasses: [4, -6, 5, 1, 1] }, 'out'],
    [3600, { body: atRest, head: atRest, glasses: atRest }, 'both'],
  ],
};
