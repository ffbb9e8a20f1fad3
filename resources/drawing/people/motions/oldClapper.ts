/*
 * Holds the night watchman's bones and a loop of two knocks followed by a long look upwards. The
 * knocks land at 600 and 950 ms, and the sound picture appears at exactly those times, so arm,
 * stick and sound have to be shifted together. The lantern swings on after the knocking, with
 * turns of -9, 7 and -5 before it comes to rest.
 */
import type { Motion } from '#drawing/rig/Motion';
import { atRest, thing } from '#drawing/rig/plans/thing';

/**
 * Block and stick are children of the arms, so a blow is the arm's movement plus the stick's own
 * turn. At rest the stick's bone is at -22+52 = 30 and the block's at 40+62 = 102 from the body;
 * the 26 that armL moves at each knock helps to close that gap.
 */
export const body = thing({
  root: [null, 0, 0],
  body: ['root', 0, -30],
  head: ['body', 34, -96],
  beard: ['head', 26, -4],
  armR: ['body', 40, -84],
  block: ['armR', 62, 24],
  pole: ['body', -44, -60],
  lantern: ['pole', -66, -112],
  armL: ['body', -22, -84],
  stick: ['armL', 52, 34],
});
/**
 * Show hides the sound at 760 and fade is back at 1 by 761, so the second knock starts at full
 * strength and not from the end of the first one's fading.
 */
type ClapperMotion = Motion<typeof body.controls>;

/** Two knocks, a long look at the sky, and it is still night. */
export const idle: ClapperMotion = {
  ms: 3200,
  loop: true,
  show: {
    eyes: [[0, 'open'], [560, 'shut'], [1150, 'open'], [2500, 'shut'], [2620, 'open']],
    sound: [[0, null], [600, 'is'], [760, null], [950, 'is'], [1110, null]],
  },
  fade: { sound: [[600, 1], [760, 0], [761, 1], [950, 1], [1110, 0]] },
  keys: [
    [0, { body: atRest, head: atRest, beard: atRest, armL: atRest, armR: atRest, lantern: atRest, stick: atRest }],
    [480, { body: [0, 3, -2, 1, 1], armL: [0, 0, -34, 1, 1], stick: [0, 0, -26, 1, 1], armR: [0, 0, 5, 1, 1],
      head: [0, 1, 4, 1, 1] }, 'out'],
    [600, { body: [0, -3, 2, 1.01, 0.99], armL: [26, 4, 4, 1, 1], stick: [0, 0, 22, 1, 1], armR: [0, 0, -3, 1, 1] },
      'in'],
    [820, { armL: [4, 0, -28, 1, 1], stick: [0, 0, -22, 1, 1], armR: [0, 0, 5, 1, 1], beard: [0, 0, 8, 1, 1] }, 'out'],
    [950, { body: [0, -4, 3, 1.01, 0.99], armL: [26, 4, 5, 1, 1], stick: [0, 0, 22, 1, 1], armR: [0, 0, -4, 1, 1] },
      'in'],
    [1300, { body: atRest, armL: atRest, armR: atRest, stick: atRest, head: atRest, beard: [0, 0, -5, 1, 1],
      lantern: [0, 0, -9, 1, 1] }, 'both'],
    [1800, { head: [-3, 5, -20, 1, 1], beard: [0, 0, 14, 1, 1], lantern: [0, 0, 7, 1, 1] }, 'both'],
    [2500, { body: [0, 2, -1, 0.995, 1.005], head: [-3, 6, -22, 1, 1], beard: [0, 0, 12, 1, 1],
      lantern: [0, 0, -5, 1, 1] }],
    [3200, { head: atRest, beard: atRest, lantern: atRest }, 'both'],
  ],
};
