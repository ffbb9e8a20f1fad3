/*
 * Holds the Nian's bones and two motions: a slow idle loop and a roar that plays once. Both start
 * and end in the same seated pose, so the roar can break into the idle and hand back to it without
 * a jump. The keys name only what changes, and the show tracks pick the eye and brow pictures by
 * name.
 */
import type { Key, Motion } from '#drawing/rig/Motion';
import { atRest, type PartPlace, thing } from '#drawing/rig/plans/thing';

/**
 * The string hangs from the root, so it stays tied to the pegs while the body breathes; the bell
 * hangs from the body and goes along with it. Mane and jaw follow the head.
 */
export const body = thing({
  root: [null, 0, 0],
  body: ['root', 0, 0],
  tail: ['body', -92, -34],
  string: ['root', 0, -120],
  armL: ['body', -48, -104],
  armR: ['body', 52, -104],
  head: ['body', 4, -152],
  mane: ['head', 0, -30],
  jaw: ['head', 6, 14],
  bell: ['body', 4, -92],
});
type NianMotion = Motion<typeof body.controls>;
/**
 * One entry of the keys list: a time, a pose and perhaps an easing. The roar's generated keys are
 * annotated with it so that they count as tuples. Those seven lie 80 ms apart and alternate: at
 * 620 the head is at 28, 9, turn -10, at 700 at 33, 4, turn -6, which makes the tremble.
 */
type NianKey = Key<typeof body.controls>;

/**
 * Scales the mane evenly about its bone: wide(0.14) gives 1.14 both ways, a negative number draws
 * it in.
 */
const wide = (by: number): PartPlace => [0, 0, 0, 1 + by, 1 + by];
/**
 * Names each bone that the two motions move. A newly animated bone belongs here as well, or it has
 * no pose to start from and return to.
 */
const seated: NianKey[1] = {
  body: atRest, head: atRest, mane: atRest, jaw: atRest, armL: atRest, armR: atRest, tail: atRest,
};

/** Waits for a New Year that doesn't come: sighs, nods off, and a paw taps the ground. */
export const idle: NianMotion = {
  ms: 4000,
  loop: true,
  show: { eyes: [[0, 'open'], [1300, 'shut'], [1420, 'open'], [2900, 'shut'], [3500, 'open']] },
  keys: [
    [0, seated],
    [900, { body: [0, 0, 0, 1.015, 0.985], head: [0, -5, 1, 1, 1], tail: [0, 0, 9, 1, 1] }],
    [1500, { armR: atRest }],
    [1620, { armR: [2, 12, -9, 1, 1] }, 'out'],
    [1720, { armR: atRest }, 'in'],
    [1900, { armR: [2, 12, -9, 1, 1] }, 'out'],
    [2000, { body: [0, 0, 0, 0.99, 1.012], head: [0, 3, -1, 1, 1], tail: [0, 0, -8, 1, 1], armR: atRest }, 'in'],
    [2900, { body: [0, 0, 0, 1.01, 0.99], head: [3, -7, 4, 1, 1], mane: wide(-0.02), tail: [0, 0, 6, 1, 1] }],
    [3480, { head: [6, -15, 8, 1, 1] }, 'in'],
    [3600, { head: [0, 2, -3, 1, 1], mane: wide(0.03) }, 'out'],
    [4000, seated, 'both'],
  ],
  late: { tail: 120, mane: 70 },
};

/** No dawn, no New Year, no holiday. Then the string reminds him that it is red. */
export const roar: NianMotion = {
  ms: 2100,
  show: { eyes: [[0, 'open'], [330, 'angry'], [1400, 'open']], brows: [[0, 'calm'], [330, 'angry'], [1400, 'calm']] },
  keys: [
    [0, seated],
    // he draws his breath
    [420, { body: [-10, 0, -3, 0.95, 1.06], head: [-16, 10, -12, 1, 1], mane: wide(-0.06), jaw: [0, 3, 0, 1, 1], tail: [0, 0, 22, 1, 1], armL: [0, 3, 4, 1, 1], armR: [0, 3, 4, 1, 1] }, 'out'],
    [540, { body: [14, 0, 5, 1.05, 0.95], head: [30, 4, -8, 1.04, 1.04], mane: wide(0.14), jaw: [4, -46, 10, 1, 1.1], tail: [0, 0, -26, 1, 1] }, 'in'],
    ...[620, 700, 780, 860, 940, 1020, 1100].map((ms, i): NianKey => [
      ms,
      { head: [30 + (i % 2 ? 3 : -2), 6 + (i % 2 ? -2 : 3), -8 + (i % 2 ? 2 : -2), 1.04, 1.04], mane: wide(i % 2 ? 0.17 : 0.12), jaw: [4, -46 - (i % 2 ? 5 : 0), 10, 1, 1.1] },
    ]),
    [1240, { body: [4, 0, 1, 1, 1], head: [10, 0, 0, 1, 1], mane: wide(0.04), jaw: [0, -4, 2, 1, 1], tail: [0, 0, 8, 1, 1] }, 'both'],
    // he looks down
    [1560, { body: [-4, 0, 0, 1.02, 0.97], head: [0, -14, 12, 1, 1], mane: wide(-0.04), jaw: atRest }, 'both'],
    [2100, seated, 'both'],
  ],
  late: { tail: 60, mane: 40 },
};
