import {
  backs,
  cocked,
  crouch,
  ground,
  guard,
  guardBelow,
  type HeroMotion,
  lunge,
  overhead,
  shout,
  through,
  whirl,
} from './poses';

/** The blade swings back under the arm, over the head, and takes him a step along. */
export const swordCut: HeroMotion = {
  ms: 500,
  events: [[200, 'attack']],
  show: shout(110, 400),
  order: [[0, ...overhead], [190]],
  keys: [
    [0, guardBelow],
    [140, { ...cocked, handL: [246, .95], blade: 212 }, 'out'],
    [170, { hip: [-12, -12], lean: -9, handL: [240, .95], blade: 236 }, 'in'],
    [200, { ...lunge, handL: [72, 1], blade: 104, long: 1.15 }, 'in'],
    [240, { ...through, handL: [46, .98], blade: 74, long: 1 }, 'out'],
    [330, { ...through, hip: [35, -23], lean: 24, twist: 22, handL: [44, .95], blade: 80 }],
    [500, guard, 'both'],
  ],
};

/** A leap, and a chop with both hands. */
export const swordChop: HeroMotion = {
  ms: 660,
  events: [[400, 'attack']],
  show: shout(160, 560),
  order: [[100, ...overhead], [388]],
  keys: [
    [0, guardBelow],
    [160, { ...crouch, hip: [-10, -40], twist: -16, handL: [300, .84], blade: 246, handR: [40, .6], grip: 0 }, 'out'],
    [310, { all: [10, 66, -10], squash: -.07, hem: .7, hip: [0, 0], lean: -18, head: -4, twist: -6, handL: [208, .96],
      blade: 226, grip: 1, gripAt: -18, footL: [-34, 14, 56], footR: [12, 26, 20] }, 'out'],
    [360, { all: [15, 65, -6], lean: -14, handL: [202, .96], blade: 242 }, 'line'],
    [400, { ...ground, all: [26, 0, 0], squash: .07, hip: [12, -26], lean: 30, head: 8, twist: 14, look: 3,
      handL: [66, 1], blade: 100, long: 1.2, footL: [-54, 0, 40], footR: [40, 0, 0] }, 'in'],
    [440, { squash: .03, hip: [14, -38], lean: 36, head: 10, handL: [40, .95], blade: 76, long: 1 }, 'out'],
    [520, { all: [26, 0, 0], squash: 0, hip: [14, -35], lean: 33, handL: [40, .95], blade: 81, grip: 1,
      footL: [-54, 0, 40], footR: [40, 0, 0] }],
    [660, guard, 'both'],
  ],
};

/** Charged: a whirl through the crowd, then a leap and the big cut. The game carries him 200 forward in 700 ms. */
export const swordStorm: HeroMotion = {
  ms: 980,
  events: [[250, 'attack'], [610, 'attack']],
  show: { ...shout(60, 820), ...backs(180, 300, 1) },
  travel: [[0, 0], [700, 200]],
  order: [[450, ...overhead], [600]],
  keys: [
    [0, guard],
    [120, { ...crouch, hip: [-14, -36], lean: 10, head: 0, twist: -24, look: -4, handL: [-80, .96], blade: 268,
      handR: [96, .8], footL: [-40, 0, 0], footR: [30, 0, 0] }, 'out'],
    [180, { hip: [0, -26], lean: 4, handL: [-76, 1], blade: 278 }, 'in'],
    ...whirl(180, 300, 1),
    [300, { ...ground, all: [0, 10, 0], hem: .8, hip: [4, -18], lean: 4, twist: 20, handL: [-84, 1], blade: 272,
      long: 1.15, footL: [-30, 6, 30], footR: [34, 6, 0] }, 'line'],
    [370, { ...crouch, hip: [12, -36], lean: 24, head: 6, twist: 4, handL: [-62, .96], blade: 252, long: 1,
      handR: [-30, .8], footL: [-34, 0, 30], footR: [40, 0, 0] }, 'out'],
    [430, { ...crouch, hip: [2, -41], lean: 16, twist: -14, handL: [-74, .9], blade: 246 }],
    [530, { all: [6, 82, -14], squash: -.08, hem: .9, hip: [0, 0], lean: -20, head: -6, twist: -10, handL: [-152, .97],
      blade: 226, grip: 1, gripAt: -18, footL: [-40, 14, 60], footR: [14, 28, 20] }, 'out'],
    [565, { all: [10, 82, -10], handL: [-156, .97], blade: 240 }, 'line'],
    [565, { handL: [204, .97] }],
    [610, { ...ground, all: [16, 0, 0], squash: .08, hip: [14, -30], lean: 32, head: 8, twist: 16, look: 3,
      handL: [64, 1], blade: 98, long: 1.3, footL: [-58, 0, 40], footR: [42, 0, 0] }, 'in'],
    [650, { squash: .04, hip: [16, -42], lean: 38, head: 12, handL: [38, .95], blade: 74, long: 1 }, 'out'],
    [800, { all: [16, 0, 0], squash: 0, hip: [16, -38], lean: 35, handL: [38, .95], blade: 80, grip: 1,
      footL: [-58, 0, 40], footR: [42, 0, 0] }],
    [980, guard, 'both'],
  ],
};
