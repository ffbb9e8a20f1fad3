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
  whirl,
} from './poses';

/** Heavy and short: the head of the axe pulls him after it. */
export const axeChop: HeroMotion = {
  ms: 533,
  events: [[250, 'attack']],
  show: shout(120, 430),
  order: [[0, ...overhead], [235]],
  keys: [
    [0, guardBelow],
    [180, { ...cocked, hip: [-20, -14], lean: -18, head: -6, handL: [222, .92], blade: 230, grip: 1, gripAt: -30,
      footR: [28, 14, -16] }, 'out'],
    [210, { lean: -16, blade: 240 }],
    [250, { ...lunge, hip: [24, -26], lean: 30, head: 8, squash: .05, handL: [58, 1], blade: 84, long: 1.1,
      footR: [50, 0, 0] }, 'in'],
    [285, { hip: [28, -36], lean: 36, squash: .03, handL: [40, .96], blade: 80, long: 1 }, 'out'],
    [370, { ...ground, hip: [28, -33], lean: 33, handL: [40, .95], blade: 84, grip: 1, footL: [-36, 0, 36], footR: [50, 0, 0] }],
    [533, guard, 'both'],
  ],
};

/** A somersault puts the whole body behind the blade. */
export const axeSomersault: HeroMotion = {
  ms: 860,
  events: [[600, 'attack']],
  show: shout(160, 760),
  keys: [
    [0, guard],
    [210, { ...crouch, hip: [-16, -46], lean: 20, twist: -18, handL: [-60, .9], blade: 262, grip: 0, flip: 0,
      footL: [-34, 0, 0], footR: [26, 0, 0] }, 'out'],
    [390, { all: [10, 168, 0], hem: .8, squash: -.06, hip: [0, 6], lean: 10, head: 16, twist: 0, handL: [150, .9],
      blade: 180, grip: 1, gripAt: -30, flip: 130, footL: [-10, 44, 40], footR: [18, 46, 20] }, 'out'],
    [545, { all: [26, 138, 0], lean: -4, head: -8, handL: [196, .95], blade: 216, flip: 330, footL: [-30, 20, 40],
      footR: [24, 24, 10] }, 'line'],
    [600, { ...ground, all: [34, 0, 0], squash: .1, hip: [14, -34], lean: 36, head: 10, twist: 18, look: 3, flip: 360,
      handL: [56, 1], blade: 86, long: 1.15, footL: [-58, 0, 40], footR: [42, 0, 0] }, 'in'],
    [640, { squash: .05, hip: [16, -46], lean: 42, head: 14, handL: [40, .95], blade: 80, long: 1 }, 'out'],
    [730, { all: [34, 0, 0], squash: 0, hip: [16, -43], lean: 39, head: 12, handL: [40, .95], blade: 84, grip: 1,
      footL: [-58, 0, 40], footR: [42, 0, 0] }],
    [860, guard, 'both'],
  ],
};

/** Charged: the axe whirls him round four times before it comes down. The game carries him 120 forward in 700 ms. */
export const axeWhirl: HeroMotion = {
  ms: 1600,
  events: [[350, 'attack'], [600, 'attack'], [850, 'attack'], [1300, 'attack']],
  travel: [[0, 0], [700, 120]],
  show: { ...shout(60, 1480), ...backs(180, 1080, 4) },
  order: [[1130, ...overhead], [1280]],
  keys: [
    [0, guard],
    ...whirl(180, 1080, 4),
    [120, { ...crouch, hip: [-16, -34], lean: 8, twist: -24, handL: [-76, .98], blade: 272, grip: 0, footL: [-40, 0, 0],
      footR: [30, 0, 0] }, 'out'],
    [190, { ...ground, hip: [0, -16], lean: 6, twist: 10, handL: [-84, 1], blade: 270, footL: [-24, 0, 30],
      footR: [24, 0, 20], handR: [80, .9] }],
    [400, { all: [0, 8, 0], hip: [4, -20], lean: 0, hem: .9 }],
    [620, { all: [0, 26, 0], hip: [-4, -8], lean: 12, footL: [-40, 6, 60], footR: [30, 14, 50] }],
    [840, { all: [0, 32, 0], hip: [4, -12], lean: -2, footL: [-40, 10, 60], footR: [34, 16, 50] }],
    [1060, { ...crouch, hip: [0, -28], lean: 10, hem: .9, handL: [-84, 1], blade: 270, handR: [80, .9], grip: 0 }, 'in'],
    [1200, { all: [8, 74, -12], squash: -.08, hip: [0, 0], lean: -20, head: -6, twist: -10, handL: [-148, .95],
      blade: 230, grip: 1, gripAt: -30, footL: [-40, 14, 60], footR: [14, 28, 20] }, 'out'],
    [1255, { all: [14, 72, -8], handL: [-148, .95], blade: 242 }],
    [1255, { handL: [212, .95] }],
    [1300, { ...ground, all: [22, 0, 0], squash: .1, hip: [14, -34], lean: 36, head: 10, twist: 18, look: 3,
      handL: [56, 1], blade: 86, long: 1.2, footL: [-60, 0, 40], footR: [44, 0, 0] }, 'in'],
    [1340, { squash: .05, hip: [16, -48], lean: 42, head: 14, handL: [40, .95], blade: 80, long: 1 }, 'out'],
    [1460, { all: [22, 0, 0], squash: 0, hip: [16, -44], lean: 39, handL: [40, .95], blade: 84, grip: 1,
      footL: [-60, 0, 40], footR: [44, 0, 0] }],
    [1600, guard, 'both'],
  ],
};
