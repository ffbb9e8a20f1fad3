/*
 * Gives a lidded jar its motions, two written out here and two made by shared helpers. Idle and
 * butt both leave from seated and come back to it. In butt the event, the splash picture and the
 * forward lunge all fall on 450, and the splash fades to 0 at 760, just when its picture is taken
 * away.
 */
import { blinking } from './blinking';
import { seated, type ThingMotion, tipping, waddling } from './things';

/**
 * Also goes into waddling below, so a new size changes the walk too.
 */
export const SCALE = .64;

/** Peeks out from under the lid, compares, and sulks. */
const idle: ThingMotion = {
  ms: 2800,
  loop: true,
  show: { eye: [[0, 'open'], [1250, 'shut'], [1360, 'open']] },
  keys: [
    [0, seated],
    [500, { squash: .025, look: [5, 0] }],
    [1000, { squash: -.01, tilt: 3, look: [7, -2], lid: 6 }],
    [1300, { look: [-8, 2], tilt: -5, lid: 0 }, 'both'],
    [1750, { look: [-8, 2], tilt: -6, squash: .02 }],
    [1850, { look: [8, 0], tilt: 6, squash: -.04, lid: 16 }, 'out'],
    [1980, { squash: .05, lid: 2, tilt: 5 }, 'in'],
    [2120, { squash: 0, lid: 5 }, 'out'],
    [2800, seated, 'both'],
  ],
  late: { lid: 50 },
};

/** Winds itself up on one foot and butts with the whole belly; sour drops fly from under the lid. */
const butt: ThingMotion = {
  ms: 900,
  events: [[450, 'attack']],
  show: { eye: [[0, 'open'], [110, 'angry'], [760, 'open']], splash: [[0, null], [450, 'is'], [760, null]] },
  fade: { splash: [[450, 1], [600, 1], [760, 0]] },
  keys: [
    [0, seated],
    [140, { tilt: 8, squash: .08, at: [4, 0] }, 'out'],
    [340, { at: [-34, 12], tilt: -30, squash: -.06, lid: 10, look: [6, 2], hang: .3, footR: [6, 12, -20] }, 'out'],
    [405, { at: [-38, 13], tilt: -34, footR: [8, 16, -24] }],
    [450, { at: [52, 8], tilt: 34, squash: .09, lid: 4, hang: 1, footL: [0, -2, 10], footR: [0, -4, -14] }, 'in'],
    [490, { at: [58, 2], tilt: 38, squash: -.05, lid: 46 }, 'out'],
    [620, { at: [44, 0], tilt: 20, squash: .04, lid: 20, footL: [0, 0, 0], footR: [0, 0, 0] }, 'both'],
    [740, { at: [14, 14], tilt: -8, squash: -.03, lid: 12 }, 'out'],
    [830, { at: [4, 0], tilt: 2, squash: .05, lid: 0, hang: 0 }, 'in'],
    [900, seated, 'both'],
  ],
  late: { lid: 20 },
};

/**
 * Both attacks are the same object, so an edit to butt changes the two of them. Idle and die pass
 * through blinking; the walk and the attack do not.
 */
export const motions = {
  idle: blinking(idle),
  walk: waddling(560, 110, SCALE, 13),
  attack: butt,
  attack2: butt,
  die: blinking(tipping(-62)),
};
