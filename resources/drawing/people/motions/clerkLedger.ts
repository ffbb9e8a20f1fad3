/*
 * Gives the clerk his bones and the three-second loop in which he writes, looks up and writes on.
 * The bone table yields the controls that the poses are typed against, and each key sets only the
 * controls it names. The writing strokes are generated apart and spread into the loop's keys,
 * while a show track swaps the eye pictures in step with the head.
 */
import type { Motion } from '#drawing/rig/Motion';
import { atRest, thing } from '#drawing/rig/plans/thing';

/**
 * Each bone is given as parent, x and y, measured from the parent. At rest the brush lies at
 * 0+36+34 = 70 and -60-70+6 = -124 from the root; it needs no keys, because the hand carries it.
 */
export const body = thing({
  root: [null, 0, 0],
  body: ['root', 0, -60],
  hem: ['body', 0, 0],
  head: ['body', 0, -118],
  eyes: ['head', 0, 0],
  wingL: ['head', -48, -64],
  wingR: ['head', 54, -66],
  book: ['body', 62, -40],
  hand: ['body', 36, -70],
  brush: ['hand', 34, 6],
});
/**
 * The controls come from the bone table, so renaming a bone means renaming it in the poses too.
 */
type ClerkMotion = Motion<typeof body.controls>;

/**
 * Nine hand poses, 130 ms apart, from 0 to 1040, so they end before the key at 1200 lays the hand
 * to rest. x steps through -6, 3, 12 and starts again, like short lines of writing, while height
 * and turn alternate: i = 4 gives 520 ms with 3, 5 and turn 5. They touch the hand alone, which
 * lets them share time 0 with the key for the other bones.
 */
const scribble: ClerkMotion['keys'] = Array.from({ length: 9 }, (_, i) => [
  i * 130,
  { hand: [(i % 3) * 9 - 6, i % 2 ? -7 : 5, i % 2 ? -5 : 5, 1, 1] },
]);

/** Writes it down, looks up, doubts it, and writes on. */
export const idle: ClerkMotion = {
  ms: 3000,
  loop: true,
  show: { eyes: [[0, 'read'], [1250, 'look'], [1900, 'shut'], [2000, 'look'], [2400, 'read']] },
  keys: [
    ...scribble,
    [0, { body: atRest, hem: atRest, head: [0, 0, 6, 1, 1], wingL: atRest, wingR: atRest, book: atRest }],
    [750, { body: [0, 10, 0, 1, 1], hem: [0, 0, 0, 1.03, 0.97] }],
    [1200, { head: [0, 0, 6, 1, 1], hand: atRest }],
    [1330, { head: [0, 3, -7, 1, 1], hand: [4, 14, -16, 1, 1], wingL: [0, 0, 16, 1, 1], wingR: [0, 0, -16, 1, 1] },
      'out'],
    [1500, { body: atRest, hem: atRest, wingL: [0, 0, -10, 1, 1], wingR: [0, 0, 10, 1, 1] }],
    [1700, { wingL: [0, 0, 5, 1, 1], wingR: [0, 0, -5, 1, 1] }],
    [2250, { body: [0, 10, 0, 1, 1], head: [0, 2, -5, 1, 1], hand: [4, 12, -14, 1, 1], wingL: atRest, wingR: atRest,
      hem: [0, 0, 0, 1.03, 0.97] }],
    [2600, { head: [0, 0, 6, 1, 1], hand: atRest }, 'both'],
    [3000, { body: atRest }],
  ],
};
