/*
 * Holds the toad's bones and the loop in which he flips a coin. The coin hangs from the root and
 * not from the hand, so throw and catch are an illusion kept up by timing: arm and coin have keys
 * at the same moments. The coin ends at a turn of 720, two full rounds, which looks the same as
 * the 0 it starts from when the loop begins again.
 */
import type { Motion } from '#drawing/rig/Motion';
import { atRest, type PartPlace, thing } from '#drawing/rig/plans/thing';

/**
 * Table offsets grow downwards, so the coin rests at 158 above the ground. In the keys it is the
 * other way round: the coin's 130 at 760 ms is the top of the throw.
 */
export const body = thing({
  root: [null, 0, 0],
  body: ['root', 0, 0],
  head: ['body', 0, -112],
  throat: ['head', 0, 4],
  armL: ['body', -84, -92],
  armR: ['body', 86, -94],
  coin: ['root', 156, -158],
  leg: ['root', 0, 0],
});
/**
 * Poses for armR go through open, which takes 116 off the turn: open(12) gives -104. A bare atRest
 * there would drop the raised arm.
 */
type ToadMotion = Motion<typeof body.controls>;

/** The hand that is never without a coin. */
const open = (turn = 0): PartPlace => [0, 0, turn - 116, 1, 1];

/** Counts his money in the air. */
export const idle: ToadMotion = {
  ms: 2600,
  loop: true,
  show: { lids: [[0, null], [1700, 'is'], [1860, null]] },
  keys: [
    [0, { body: atRest, head: atRest, throat: atRest, armL: atRest, armR: open(), coin: atRest }],
    [300, { body: [0, 0, 0, 1.02, 0.98], armR: open(12), coin: [4, -14, 0, 1, 1], throat: [0, 0, 0, 1.08, 1.1] },
      'out'],
    [400, { body: [0, 0, 0, 0.99, 1.01], armR: open(-14), coin: [-2, 26, 90, 0.3, 1] }, 'in'],
    [760, { head: [0, 2, -3, 1, 1], coin: [0, 130, 400, 1, 1], throat: atRest }, 'out'],
    [1120, { head: atRest, coin: [0, 6, 720, 0.4, 1], armR: open(-4) }, 'in'],
    [1200, { body: [0, 0, 0, 1.015, 0.985], coin: [3, -12, 720, 1, 1], armR: open(9) }, 'out'],
    [1500, { coin: [0, 0, 720, 1, 1], armR: open(), throat: [0, 0, 0, 1.14, 1.2], armL: [0, 0, -6, 1, 1] }],
    [2000, { body: atRest, throat: atRest, head: [0, -2, 2, 1, 1], armL: atRest }],
    [2600, { coin: [0, 0, 720, 1, 1], head: atRest, armR: open() }],
  ],
};
