/*
 * Two paper attacks as timelines: one throws a paper from each hand, the other merges both into a
 * single lit charm. Fades, shows and events are tied by time: in the first the left paper vanishes
 * at 200 and the right at 350, each on its own "attack". In the second both have faded by 200,
 * just when the charm turns lit, and the charm goes at 550 with the blow. Both end in the shared
 * resting pose, after the papers have faded in again.
 */
import { cocked, crouch, ground, type HeroMotion, lunge, overhead, shout, stand, through } from './poses';
import { papersUp } from './stances';

/**
 * Both motions end in this pose. The quick throw overrides its near hand in the first key with
 * 400, which is 40 plus a full turn: the same place, but the way to 236 then runs downwards
 * through 360 and not up from 40.
 */
const rest = { ...stand, ...papersUp };

/** One paper from each hand. */
export const paperThrow: HeroMotion = {
  ms: 680,
  events: [[180, 'attackCount', 2], [200, 'attack'], [350, 'attack']],
  show: shout(110, 520),
  order: [[0, ...overhead], [185]],
  fade: {
    weapon_tailsman_l: [[0, 1], [199, 1], [200, 0], [560, 0], [640, 1]],
    weapon_tailsman_r: [[0, 1], [349, 1], [350, 0], [560, 0], [640, 1]],
  },
  keys: [
    [0, { ...rest, handL: [400, .82] }],
    [130, { ...cocked, handL: [236, .93], blade: 210, handR: [90, .8] }, 'out'],
    [200, { ...lunge, hip: [16, -12], lean: 14, handL: [68, 1], blade: 96, handR: [10, .6], charm: 180 }, 'in'],
    [290, { hip: [12, -12], lean: 8, twist: 20, handL: [30, .8], handR: [150, .7], charm: 210 }, 'out'],
    [350, { hip: [26, -18], lean: 20, twist: -20, handL: [-56, .85], handR: [88, 1], charm: 90, footR: [58, 0, 0] }, 'in'],
    [390, { hip: [30, -21], lean: 23, handR: [72, .98] }, 'out'],
    [480, { ...ground, hip: [28, -20], lean: 21, twist: -17, handL: [-50, .85], handR: [74, .95], footL: [-36, 0, 20],
      footR: [58, 0, 0] }],
    [680, rest, 'both'],
  ],
};

/** Charged: both papers become one fire, thrown from above. */
export const paperFire: HeroMotion = {
  ms: 1000,
  events: [[530, 'attackCount', 1], [550, 'attack']],
  show: { ...shout(60, 860), charm: [[0, null], [200, 'lit'], [550, null]] },
  order: [[350, ...overhead], [530]],
  fade: {
    weapon_tailsman_l: [[0, 1], [200, 0], [860, 0], [960, 1]],
    weapon_tailsman_r: [[0, 1], [200, 0], [860, 0], [960, 1]],
  },
  keys: [
    [0, rest],
    [130, { ...crouch, hip: [-6, -34], lean: 18, head: 10, handL: [44, .9], handR: [40, .9], blade: 176 }, 'out'],
    [270, { hip: [-8, -38], lean: 16, handL: [46, .92], blade: 184 }],
    [350, { ...ground, all: [0, 14, 0], hip: [0, 0], lean: -6, head: -6, hem: .6, handL: [-40, .95], handR: [90, .9], blade: 210 }],
    [440, { all: [0, 48, -10], squash: -.05, hem: 1, hip: [-4, 0], lean: -18, head: -6, twist: -16, handL: [-148, .95],
      handR: [100, .95], blade: 200, footL: [-30, 12, 50], footR: [18, 24, 10] }, 'out'],
    [505, { all: [4, 48, -6], handL: [-152, .95], blade: 212 }],
    [505, { handL: [208, .95] }],
    [550, { ...lunge, all: [12, 0, 0], squash: .06, hip: [20, -22], lean: 26, head: 6, handL: [70, 1], blade: 90 }, 'in'],
    [590, { squash: .02, hip: [24, -30], lean: 32, handL: [44, .98] }, 'out'],
    [740, { ...through, all: [12, 0, 0], hip: [24, -27], lean: 28, handL: [44, .95] }],
    [1000, rest, 'both'],
  ],
};
