import { cocked, crouch, ground, guard, guardBelow, type HeroMotion, lunge, overhead, shout } from './poses';

/** A thrust along a straight line, both hands on the shaft. */
export const spearThrust: HeroMotion = {
  ms: 600,
  events: [[200, 'attack']],
  show: shout(110, 430),
  keys: [
    [0, guard],
    [140, { ...cocked, hip: [-24, -20], lean: 2, head: 2, handL: [-62, .72], blade: 94, grip: 1, gripAt: 76, slide: -30 }, 'out'],
    [165, { hip: [-22, -20], handL: [-60, .74], slide: -34 }],
    [200, { ...lunge, hip: [34, -26], lean: 24, handL: [74, 1], blade: 90, long: 1.06, slide: 34, gripAt: 30,
      footR: [66, 0, 0], footL: [-40, 0, 40] }, 'in'],
    [240, { hip: [38, -28], slide: 28, long: 1, blade: 92 }, 'out'],
    [310, { hip: [36, -27], lean: 22, handL: [74, .97], slide: 24, blade: 91, footR: [66, 0, 0], footL: [-40, 0, 40] }],
    [400, { hip: [14, -14], lean: 10, handL: [10, .72], blade: 98, slide: 0, gripAt: 60, grip: 1 }],
    [600, guard, 'both'],
  ],
};

/** The whole shaft comes down from over the shoulder and springs back. */
export const spearSlam: HeroMotion = {
  ms: 800,
  events: [[300, 'attack']],
  show: shout(130, 620),
  order: [[0, ...overhead], [280]],
  keys: [
    [0, guardBelow],
    [190, { ...cocked, hip: [-24, -8], lean: -20, head: -8, twist: -22, handL: [214, .96], blade: 206, grip: 1,
      gripAt: -34, footR: [30, 22, -10] }, 'out'],
    [245, { hip: [-18, -8], lean: -17, handL: [210, .96], blade: 218, footR: [40, 20, -12] }],
    [300, { ...lunge, hip: [34, -30], lean: 30, head: 8, twist: 20, squash: .05, handL: [64, 1], blade: 86, long: 1.06,
      footR: [64, 0, 0], footL: [-40, 0, 40] }, 'in'],
    [340, { squash: .02, hip: [36, -36], lean: 34, blade: 96, long: 1, handL: [52, .97] }, 'out'],
    [390, { blade: 84, handL: [46, .97] }, 'both'],
    [440, { blade: 90 }, 'both'],
    [520, { ...ground, hip: [34, -33], lean: 31, head: 6, handL: [46, .95], blade: 87, grip: 1, gripAt: -34,
      footR: [64, 0, 0], footL: [-40, 0, 40] }],
    [800, guard, 'both'],
  ],
};

/** Charged: the shaft wheels before him, then one thrust with all his weight. */
export const spearWheel: HeroMotion = {
  ms: 1240,
  events: [[270, 'attack'], [420, 'attack'], [570, 'attack'], [720, 'attack'], [950, 'attack']],
  show: shout(60, 1120),
  keys: [
    [0, guard],
    [120, { ...crouch, hip: [-12, -30], lean: 8, twist: -22, handL: [-70, .9], blade: 276, handR: [98, .95],
      footL: [-40, 0, 0], footR: [34, 0, 0] }, 'out'],
    [190, { hip: [0, -18], lean: 6, twist: 14, handL: [84, .9], blade: 190, long: .64, handR: [-40, .7],
      footL: [-34, 0, 20], footR: [40, 0, 0] }],
    [270, { hip: [8, -14], blade: 0 }, 'line'],
    [345, { hip: [2, -20] }],
    [420, { hip: [10, -12], blade: -360 }, 'line'],
    [495, { hip: [4, -20], lean: 8 }],
    [570, { hip: [12, -12], blade: -720 }, 'line'],
    [645, { hip: [6, -20] }],
    [720, { hip: [12, -14], lean: 6, twist: 14, handL: [84, .9], blade: -1080, long: .64, grip: 0, slide: 0, gripAt: 76 }, 'line'],
    [880, { ...cocked, hip: [-34, -34], lean: 6, head: 4, twist: -26, handL: [-66, .8], blade: -1348, long: 1, grip: 1,
      slide: -40, footL: [-50, 0, 0], footR: [30, 0, 0] }, 'out'],
    [915, { hip: [-36, -35], slide: -46 }],
    [950, { ...lunge, all: [20, 0, 0], hip: [44, -36], lean: 32, head: 10, handL: [72, 1], blade: -1350, long: 1.16,
      slide: 50, gripAt: 24, footR: [74, 0, 0], footL: [-50, 0, 46] }, 'in'],
    [990, { hip: [48, -38], long: 1, slide: 40 }, 'out'],
    [1080, { ...ground, all: [20, 0, 0], hip: [46, -36], lean: 29, head: 8, handL: [72, .97], blade: -1349, slide: 34,
      grip: 1, gripAt: 24, footR: [74, 0, 0], footL: [-50, 0, 46] }],
    [1240, { ...guard, blade: -1322 }, 'both'],
  ],
};
