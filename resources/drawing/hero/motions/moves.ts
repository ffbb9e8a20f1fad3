import { cocked, crouch, ground, guard, guardBelow, type HeroKey, type HeroMotion, lunge, overhead, shout, stand, withArms } from './poses';
import { bellUp } from './stances';

/** The near hand waits behind the back with whatever it holds, while the far one casts. */
const away = { handL: [-52, .78], blade: 196 } as const;
/** A magic weapon waits in the sleeve meanwhile. */
const inSleeve: HeroMotion['show'] = {
  weapon_bell: [[0, null]], weapon_bell_cast: [[0, null]], weapon_orb: [[0, null]],
  weapon_tailsman_l: [[0, null]], weapon_tailsman_r: [[0, null]],
};
const behindHead: HeroMotion['order'] = [[0, ...overhead], [520]];

/** The far hand takes a paper from the belt and throws it. The game goes on to the next motion at the event. */
export const throwPaper: HeroMotion = {
  ms: 560,
  events: [[250, 'attack']],
  show: { ...shout(120, 420), ...inSleeve, charm_r: [[0, null], [90, 'is'], [250, null]] },
  order: behindHead,
  keys: [
    [0, guard],
    [80, { hip: [-4, -10], lean: 8, twist: 12, handR: [24, .5], charm: 150, ...away }, 'out'],
    [170, { ...cocked, twist: -6, handR: [130, 1], charm: 200, ...away }, 'out'],
    [190, { hip: [-16, -14], handR: [136, 1], charm: 222 }],
    [225, { ...lunge, hip: [22, -15], twist: -20, handR: [88, 1], charm: 84, ...away }, 'in'],
    [265, { hip: [28, -20], lean: 24, handR: [76, 1], charm: 66 }, 'out'],
    [370, { ...ground, hip: [28, -19], lean: 22, head: 6, twist: -18, handR: [78, .96], charm: 66, footL: [-36, 0, 30],
      footR: [54, 0, 0], ...away }],
    [560, guard, 'both'],
  ],
};

/** Two fingers draw a circle and stop before the chest; the paper lights up between them. */
export const longSeal: HeroMotion = {
  ms: 1000,
  show: {
    face: [[0, 'calm'], [260, 'blink'], [720, 'calm']], ...inSleeve, charm_r: [[0, null], [330, 'lit'], [820, null]],
  },
  fade: { charm_r: [[330, 0], [400, 1], [740, 1], [820, 0]] },
  order: [[0, ...overhead], [940]],
  keys: [
    [0, guard],
    [120, { hip: [-4, -18], lean: 8, handR: [-20, .8], charm: 120, ...away }, 'out'],
    [250, { hip: [-6, -8], lean: -4, head: -4, twist: 4, handR: [142, 1], charm: 180 }],
    [340, { hip: [4, 4], lean: -2, head: -4, twist: -12, handR: [80, .8], charm: 180, squash: -.03, hem: .4 }, 'in'],
    [400, { hip: [4, -12], lean: 6, head: 7, handR: [76, .78], squash: .02 }, 'out'],
    [560, { hip: [4, -6], lean: 3, head: 4, handR: [78, .8], squash: 0, hem: .8 }],
    [760, { ...stand, hip: [4, -10], lean: 5, head: 6, twist: -10, handR: [76, .78], charm: 180, hem: .4, ...away }],
    [1000, guard, 'both'],
  ],
};

/** The quick one: the sign is drawn and pushed out with the palm. The game goes on to the next motion at the event. */
export const quickSeal: HeroMotion = {
  ms: 600,
  events: [[300, 'attack']],
  show: { ...shout(210, 460), ...inSleeve, charm_r: [[0, null], [90, 'lit'], [300, null]] },
  order: behindHead,
  keys: [
    [0, guard],
    [70, { hip: [-4, -8], handR: [20, .6], charm: 140, ...away }],
    [190, { ...cocked, hip: [-16, -18], lean: -8, twist: 10, handR: [66, .5], charm: 180, ...away }, 'out'],
    [235, { hip: [-18, -20], handR: [64, .46] }],
    [275, { ...lunge, hip: [24, -16], lean: 18, twist: -20, handR: [84, 1], charm: 178, ...away }, 'in'],
    [315, { hip: [28, -20], lean: 22, handR: [80, 1] }, 'out'],
    [420, { ...ground, hip: [26, -18], lean: 20, twist: -18, handR: [80, .96], charm: 178, footL: [-36, 0, 20],
      footR: [54, 0, 0], ...away }],
    [600, guard, 'both'],
  ],
};

/** A leap backwards that ends in a long slide; the game moves him 300 back in 700 ms. */
export const dodge: HeroMotion = {
  ms: 700,
  travel: [[0, 0], [700, -300, 'out']],
  order: [[0, ...overhead], [650]],
  keys: [
    [0, { ...guardBelow, hip: [4, -14] }],
    [110, { all: [0, 38, -14], squash: -.05, hem: .8, hip: [0, 0], lean: -12, head: 2, twist: 10, handL: [330, .9],
      blade: 176, handR: [-40, .9], footL: [-20, 14, 30], footR: [40, 22, -20] }, 'out'],
    [240, { ...ground, squash: .05, hem: .3, hip: [-22, -36], lean: 26, head: 4, twist: -14, handL: [290, .95],
      blade: 250, handR: [40, .98], footL: [-52, 0, 0], footR: [44, 0, 0] }, 'in'],
    [290, { squash: .02, hip: [-24, -44], lean: 30 }, 'out'],
    [520, { ...ground, hip: [-16, -38], lean: 26, head: 2, twist: -12, handL: [294, .95], blade: 246, handR: [46, .95],
      footL: [-52, 0, 0], footR: [44, 0, 0] }],
    [700, guardBelow, 'both'],
  ],
};

/** Gathers for 400 ms, then is gone: the game moves him in the other 400. */
export const dash: HeroMotion = {
  ms: 800,
  travel: [[0, 0], [400, 0], [800, 260, 'out']],
  show: shout(360, 760),
  order: [[0, ...overhead], [760]],
  keys: [
    [0, guard],
    [150, { ...crouch, hip: [-20, -42], lean: 30, head: 6, twist: -16, handL: [-70, .95], blade: 262, handR: [30, .95],
      footL: [-50, 0, 30], footR: [34, 0, 0] }, 'out'],
    [360, { hip: [-26, -47], lean: 35, head: 6, handL: [-74, .97], blade: 268 }],
    [420, { all: [10, 12, 0], squash: -.12, hem: 1, hip: [30, -26], lean: 52, head: 16, twist: 10, handL: [-98, 1],
      blade: 274, handR: [-80, .95], footL: [-76, 18, 70], footR: [-24, 8, 60] }, 'in'],
    [600, { all: [10, 10, 0], squash: -.06, hip: [30, -28], lean: 48, head: 14, handL: [-94, 1], blade: 272,
      handR: [-74, .95], footL: [-72, 22, 74], footR: [-20, 10, 60] }],
    [690, { ...ground, hip: [-8, -30], lean: 4, head: 0, twist: 0, handL: [-20, .9], blade: 200, handR: [60, .8],
      footL: [-36, 0, 0], footR: [52, 0, -16] }, 'both'],
    [800, guard, 'both'],
  ],
};

/** Thrown on his back: the game carries him through the air for 300 ms, then one bounce, then still. */
export const die: HeroMotion = {
  ms: 860,
  show: { face: [[0, 'hurt'], [560, 'blink']] },
  keys: [
    [0, { ...guard, hip: [-8, -4], lean: -14, head: -18, squash: .05 }],
    [70, { all: [0, 10, -20], squash: -.05, hip: [-14, -6], lean: -22, head: -24, twist: -14, handL: [70, .95],
      handR: [110, .95], blade: 140, footL: [-20, 6, 0], footR: [40, 22, -20] }, 'out'],
    [240, { all: [16, 56, -66], hem: .6, hip: [0, 0], lean: -12, head: -12, handL: [110, .97], handR: [150, .95],
      blade: 150, footL: [-16, 0, 20], footR: [20, 10, 0], hair: 0 }],
    [300, { all: [26, 58, -82], squash: .07, lean: 4, head: -2, twist: 0, handL: [60, .97], handR: [100, .9], blade: 100 }, 'in'],
    [410, { all: [26, 80, -74], squash: -.02, lean: -4, head: -10, handL: [84, .95], blade: 118, footR: [24, 16, 0], hair: 20 }, 'out'],
    [520, { all: [26, 58, -82], squash: .03, lean: 3, head: -2, hem: .2, handL: [58, .97], handR: [92, .95], blade: 90,
      footL: [-30, -4, 24], footR: [-6, -2, 10], hair: 74 }, 'in'],
    [620, { squash: 0, lean: 0, head: -3 }],
    [860, { head: -2 }],
  ],
};

/** The same with the bell in the far hand. */
const withBell = (motion: HeroMotion): HeroMotion =>
  withArms(
    motion,
    motion.keys.flatMap(([ms, { handL, handR = bellUp.handR }, ease], i): HeroKey[] =>
      handL ? [[ms, { handL, handR, charm: i % 2 ? 204 : 164 }, ease]] : [],
    ),
  );
export const dodgeBell = withBell(dodge);
export const dashBell = withBell(dash);
export const dieBell = withBell(die);
