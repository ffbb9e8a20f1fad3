/** How the hero and his partners move. */
import type { Key, Motion, Pose } from '../rig/Motion';
import { type Biped, gait } from '../rig/plans/biped';

/**
 * All times in a motion are milliseconds from its start: those of keys, events, show, order, fade
 * and a travel track. A key is a time, a pose and an optional easing, and it names only the
 * controls it steers. The keys need not stand in order of time: run lists the keys of gait first
 * and then begins again at 0, and axe3 puts the end of its whirl at 1080 before the key at 120.
 * Travel is either one distance for a loop, as in run, or a track of its own, as in sword3.
 */
type Move = Motion<Biped>;
/**
 * A pose may leave out controls, which is why withBell has to check for handL and to fall back for
 * handR. Poses are combined by spreading, where the later value wins, so an override has to stand
 * after the pose it changes. The spread is shallow: a control such as footR is replaced as a
 * whole, and an override has to give all its numbers even if only one of them changes.
 */
type P = Pose<Biped>;
/** Battle speed in units of the drawing. */
const SPEED = 180 / 0.72;

// ------------------------------------------------------------------------------------------ poses

/** Both feet carry, nothing is distorted: every pose on the ground says so, or the leap before it would go on. */
const ground: P = { all: [0, 0, 0], squash: 0, hem: 0 };
/**
 * The neutral stance that a blow returns to. It names hip, lean, head, twist, look and both feet
 * on top of ground, so a key that spreads it takes back whatever a lunge or a leap did to the
 * body. It leaves out hands and blade on purpose of use: guard and the resting poses for bell,
 * papers and orb lay their own arms over it. The feet stand 34 apart, at -14 and 20, and the wider
 * poses below are measured against that.
 */
const stand: P = { ...ground, hip: [0, 0], lean: 4, head: 0, twist: 0, look: 0, footL: [-14, 0, 0], footR: [20, 0, 0] };
/**
 * The pose in which idle begins and ends, and which the blade attacks share so that they join it
 * without a jump. The values long 1, grip 0 and slide 0 undo a stretched blade, the second hand on
 * the shaft and a shifted shaft. A motion that has wound the blade round ends in the same pose
 * plus whole turns: sword3 closes on 478, which is 118 + 360, and spear3 on -1322, which is 118 -
 * 4 * 360. With a plain 118 there the blade would spin back during the recovery.
 */
const guard: P = { ...stand, handL: [24, 0.8], handR: [66, 0.62], blade: 118, long: 1, grip: 0, slide: 0 };
/** Weight on the near foot behind, the far hand aims. */
const cocked: P = {
  ...ground,
  hip: [-18, -14],
  lean: -14,
  head: -5,
  twist: -20,
  look: -4,
  handR: [112, 0.9],
  footL: [-36, 0, 0],
  footR: [26, 12, -16],
};
/** Full lunge at the moment of the blow, and the weight going through. */
const lunge: P = {
  ...ground,
  hip: [26, -16],
  lean: 18,
  head: 4,
  twist: 18,
  look: 3,
  handR: [2, 0.7],
  footL: [-36, 0, 20],
  footR: [54, 0, 0],
};
/**
 * Follows a lunge, usually 40 ms after the blow. The feet stay where the lunge put them, at -36
 * and 54, so they do not slide while the hip moves on from 26 to 34 and sinks from -16 to -24. The
 * near hand and the blade are left to the motion. Because ground is spread in, the pose also sets
 * all to zero: a motion that has lunged forward must repeat its offset after the spread, as orb2
 * does with [14, 0, 0], or he would drift back to his starting place.
 */
const through: P = {
  ...ground,
  hip: [34, -24],
  lean: 26,
  head: 6,
  twist: 24,
  handR: [-76, 0.76],
  footL: [-36, 0, 40],
  footR: [54, 0, 0],
};
/**
 * Used both before a leap and on landing from one, as in sword3, where it catches him at 360 after
 * the whirl and gathers him again at 420. The hem of 0.2 has to stand after the spread, since
 * ground sets it to 0. The feet are 54 apart against 34 in the neutral stance, which gives room
 * for the hip to sink by 36. Twist, look and hands are not set here, so a motion that needs them
 * in the crouch adds them itself.
 */
const crouch: P = { ...ground, hip: [0, -36], lean: 18, head: 4, hem: 0.2, footL: [-26, 0, 0], footR: [28, 0, 0] };

/** The same motion with other arms. */
function carry(m: Move, keys: Key<Biped>[], more: Partial<Move> = {}): Move {
  // The controls that change owner when the arms are replaced. A control missing here would stay
  // in the leg keys and be steered twice: at time 0 of idle_bell, for example, guard would ask for
  // handL [24, 0.8] and bellUp for [66, 0.9]. So the arm poses given to carry should use names
  // from this list only. The controls long and gripAt are not in it, so what the motion says about
  // them stays, such as the long 1 that idle takes from guard.
  const arms = ['handL', 'handR', 'blade', 'charm', 'grip', 'slide', 'orb'];
  // Builds new keys and leaves those of the given motion alone, which matters because idle and
  // walk are themselves in use and are passed in several times. Time and easing are kept, so the
  // body moves exactly as before. The key of idle at 700, for example, shrinks from hip, lean,
  // head, handL, blade and handR to hip, lean and head. A key with nothing but arm controls would
  // remain in the list with an empty pose.
  const legs = m.keys.map(
    ([t, pose, ease]): Key<Biped> => [
      t,
      Object.fromEntries(Object.entries(pose).filter(([name]) => !arms.includes(name))),
      ease,
    ],
  );
  // The new arm keys are appended and not sorted in, so the times start over at the join: for
  // idle_bell they run 0, 700, 1600, 2300, 3200 and then 0, 1600, 3200. What is in more wins over
  // everything, even over the joined keys. All other parts are shared with the given motion by
  // reference: the variant blinks when idle blinks, and the late entries for handL, handR and
  // blade now apply to the new arms.
  return { ...m, keys: [...legs, ...keys], ...more };
}

// ------------------------------------------------------------------------------------------ stances

const idle: Move = {
  ms: 3200,
  loop: true,
  show: {
    face: [
      [0, 'calm'],
      [2150, 'blink'],
      [2260, 'calm'],
    ],
  },
  keys: [
    [0, guard],
    [700, { hip: [0, -6], lean: 6, head: 2, handL: [20, 0.78], blade: 114, handR: [61, 0.6] }],
    [1600, { hip: [2, 0], lean: 3, head: -1, look: 2, handL: [27, 0.81], blade: 120, handR: [69, 0.64] }],
    [2300, { hip: [1, -6], lean: 6, head: 2, look: 1, handL: [21, 0.78], blade: 115, handR: [62, 0.6] }],
    [3200, guard],
  ],
  late: { head: 90, handL: 60, handR: 120, blade: 140 },
};
/**
 * Two strides in one loop. The hip heights -2, -17, 13 at 0, 75 and 222 come again 280 ms later,
 * while twist and arms swing to the other side. The body keys name no feet, so they do not meet
 * the keys from gait. There is no key at 560, since the loop goes on with the one at 0. The length
 * stands three times, in ms, in gait and in travel, and has to be changed together: 250 units a
 * second make 140 in 0.56 s, and 140 * 0.72 is the 100.8 of travel. Otherwise the feet would
 * slide.
 */
const run: Move = {
  ms: 560,
  loop: true,
  travel: 180 * 0.56,
  keys: [
    ...gait({
      ms: 560,
      speed: SPEED,
      ground: 0.3,
      land: 24,
      roll: [-16, 52],
      air: [
        [0.2, -64, 20, 86],
        [0.45, -62, 42, 104],
        [0.66, 8, 42, 44],
        [0.81, 66, 27, -8],
        [0.94, 50, 6, -22],
      ],
    }),
    [0, { hem: 0.8, hip: [8, -2], lean: 14, head: 2, twist: 20, handR: [-60, 0.7], handL: [-74, 0.86], blade: 256 }],
    [75, { hip: [6, -17], lean: 23, head: 8, squash: 0.045 }],
    [222, { hip: [9, 13], lean: 15, head: 1, squash: -0.03 }],
    [280, { hip: [8, -2], lean: 17, head: 2, twist: -16, handR: [88, 0.86], handL: [-56, 0.9], blade: 280 }],
    [355, { hip: [6, -17], lean: 26, head: 8, squash: 0.045 }],
    [502, { hip: [9, 13], lean: 17, head: 1, squash: -0.03 }],
  ],
  late: { blade: 45, head: 35, handL: 20 },
};
/**
 * Built like run, with the second step starting at 300: hip heights -6, -10, 4 repeat there, the
 * twist goes from 12 to -10 and the far hand from -35 to 64, against each other as in a natural
 * gait. Half of the length is also where stance puts the sway of the carrying variants, so a bell
 * or an orb swings once per loop, out on one step and back on the other. For ms, gait and travel
 * to agree, 250 * 0.6 * 0.72 must give the 108 of travel.
 */
const walk: Move = {
  ms: 600,
  loop: true,
  travel: 180 * 0.6,
  keys: [
    ...gait({
      ms: 600,
      speed: SPEED,
      ground: 0.56,
      land: 40,
      roll: [-24, 44],
      air: [
        [0.3, -34, 16, 62],
        [0.6, 14, 18, 24],
        [0.86, 50, 8, -22],
      ],
    }),
    [0, { hem: 0.45, hip: [3, -6], lean: 9, head: 2, twist: 12, handR: [-35, 0.72], handL: [35, 0.8], blade: 112 }],
    [60, { hip: [3, -10] }],
    [210, { hip: [3, 4] }],
    [300, { hip: [3, -6], lean: 10, head: 2, twist: -10, handR: [64, 0.78], handL: [10, 0.84], blade: 104 }],
    [360, { hip: [3, -10] }],
    [510, { hip: [3, 4] }],
  ],
  late: { blade: 40, head: 30, handL: 20 },
};

// ------------------------------------------------------------------------------------------ blades

const shout = (from: number, to: number) => ({
  face: [
    [0, 'calm'],
    [from, 'fierce'],
    [to, 'calm'],
  ] as const,
});

/** Turns on the spot, and the head seen from behind in the middle of each. */
const whirl = (from: number, to: number, turns: number): Key<Biped>[] => [
  [from, { spin: 0 }],
  [to, { spin: 360 * turns }, 'line'],
];
/**
 * The companion of whirl: it swaps the fringe while the head is turned away. Both have to get the
 * same three numbers, or the swap would miss the turn. For sword3, backs(180, 300, 1) gives a turn
 * of 120 ms, with the fringe away from 210 to 270. The result holds no face track, so it can be
 * spread next to shout in the same show without one replacing the other.
 */
const backs = (from: number, to: number, turns: number) => {
  // The length of one turn and the moment at which each begins. The four turns of axe3 between 180
  // and 1080 last 225 ms each and begin at 180, 405, 630 and 855. The number of turns has to be
  // whole: with a fraction the list would be cut to whole turns, while the length is still divided
  // by the full number. With zero turns the list is empty and only the first entry of the track is
  // left.
  const turn = (to - from) / turns,
    back = Array.from({ length: turns }, (_, i) => from + turn * i);
  // Each turn gives two switches, at a quarter and at three quarters, which is where an even spin
  // passes 90 and 270 degrees. This relies on whirl turning with the easing 'line'; with another
  // one the switches would no longer fit the angle. In axe3 the first turn is seen from behind
  // from 236.25 to 348.75, the second from 461.25 to 573.75. The entry at 0 gives the fringe a
  // state before the first turn, and the cast turns the mixed literals into plain pairs of time
  // and name.
  return {
    fringe: [
      [0, 'is'],
      ...back.flatMap(
        t =>
          [
            [t + turn * 0.25, 'away'],
            [t + turn * 0.75, 'is'],
          ] as const,
      ),
    ] as [number, string][],
  };
};
/** Near arm and weapon pass behind the head. */
const overhead = ['arm_l weapon charm hand_l sleeve_l', 'head'] as const;

/**
 * The wind-up ends at 140, the blow lands at 200 together with its event, and the rest of the time
 * is recovery. The near hand goes up from 24 to 246 and comes back the same way through 96 to 46,
 * so no angle needs an extra turn and the motion can close on the plain guard. The arm is behind
 * the head from 45 and in front again at 190, just before the blow. The blade is longer only
 * around the hit: without long 1 at 240 it would shrink slowly until guard resets it at 500.
 */
const sword1: Move = {
  ms: 500,
  events: [[200, 'attack']],
  show: shout(110, 400),
  order: [[45, ...overhead], [190]],
  keys: [
    [0, guard],
    [140, { ...cocked, handL: [246, 0.95], blade: 212 }, 'out'],
    [170, { hip: [-12, -12], lean: -9, handL: [240, 0.95], blade: 236 }, 'in'],
    [200, { ...lunge, handL: [96, 1], blade: 112, long: 1.15 }, 'in'],
    [240, { ...through, handL: [46, 0.98], blade: 74, long: 1 }, 'out'],
    [330, { ...through, hip: [35, -23], lean: 24, twist: 22, handL: [44, 0.95], blade: 80 }],
    [500, guard, 'both'],
  ],
};
/** Leap and chop with both hands. */
const sword2: Move = {
  ms: 640,
  events: [[300, 'attack']],
  show: shout(130, 520),
  order: [[150, ...overhead], [285]],
  keys: [
    [0, guard],
    [120, { ...crouch, hip: [-8, -38], twist: -14, handL: [-36, 0.84], blade: 256, handR: [40, 0.6], grip: 0 }, 'out'],
    [
      230,
      {
        all: [10, 52, -8],
        squash: -0.07,
        hem: 0.6,
        hip: [0, 0],
        lean: -16,
        head: -4,
        twist: -6,
        handL: [206, 0.96],
        blade: 226,
        grip: 1,
        gripAt: -18,
        footL: [-34, 10, 50],
        footR: [10, 22, 20],
      },
      'out',
    ],
    [260, { all: [16, 50, -4], lean: -12, handL: [200, 0.96], blade: 240 }, 'line'],
    [
      300,
      {
        ...ground,
        all: [26, 0, 0],
        squash: 0.06,
        hip: [12, -26],
        lean: 30,
        head: 8,
        twist: 14,
        look: 3,
        handL: [66, 1],
        blade: 100,
        long: 1.2,
        footL: [-54, 0, 40],
        footR: [40, 0, 0],
      },
      'in',
    ],
    [340, { squash: 0.03, hip: [14, -38], lean: 36, head: 10, handL: [40, 0.95], blade: 76, long: 1 }, 'out'],
    [
      450,
      {
        all: [26, 0, 0],
        squash: 0,
        hip: [14, -35],
        lean: 33,
        handL: [40, 0.95],
        blade: 81,
        grip: 1,
        footL: [-54, 0, 40],
        footR: [40, 0, 0],
      },
    ],
    [640, guard, 'both'],
  ],
};
/** Charged: whirl through the crowd, then a leap and the big cut. The game carries him 200 forward in 700 ms. */
const sword3: Move = {
  ms: 960,
  events: [
    [250, 'attack'],
    [610, 'attack'],
  ],
  show: { ...shout(60, 800), ...backs(180, 300, 1) },
  travel: [
    [0, 0],
    [700, 200],
  ],
  order: [[450, ...overhead], [600]],
  keys: [
    [0, guard],
    [
      120,
      {
        ...crouch,
        hip: [-14, -36],
        lean: 10,
        head: 0,
        twist: -24,
        look: -4,
        handL: [-80, 0.96],
        blade: 268,
        handR: [96, 0.8],
        footL: [-40, 0, 0],
        footR: [30, 0, 0],
      },
      'out',
    ],
    [180, { hip: [0, -26], lean: 4, handL: [-76, 1], blade: 278 }, 'in'],
    ...whirl(180, 300, 1),
    [
      300,
      {
        ...ground,
        all: [0, 10, 0],
        hem: 0.8,
        hip: [4, -18],
        lean: 4,
        twist: 20,
        handL: [-84, 1],
        blade: 272,
        long: 1.15,
        footL: [-30, 6, 30],
        footR: [34, 6, 0],
      },
      'line',
    ],
    [
      360,
      {
        ...crouch,
        hip: [10, -34],
        lean: 22,
        twist: 20,
        handL: [30, 0.95],
        blade: 420,
        long: 1,
        handR: [-76, 0.8],
        footL: [-34, 0, 30],
        footR: [40, 0, 0],
      },
      'out',
    ],
    [420, { ...crouch, hip: [4, -38], lean: 14, twist: 0, handL: [0, 0.8], blade: 380 }],
    [
      530,
      {
        all: [6, 74, -14],
        squash: -0.08,
        hem: 0.9,
        hip: [0, 0],
        lean: -20,
        head: -6,
        twist: -10,
        handL: [208, 0.97],
        blade: 586,
        grip: 1,
        gripAt: -18,
        footL: [-40, 14, 60],
        footR: [14, 28, 20],
      },
      'out',
    ],
    [565, { all: [10, 74, -10], handL: [204, 0.97], blade: 600 }, 'line'],
    [
      610,
      {
        ...ground,
        all: [16, 0, 0],
        squash: 0.08,
        hip: [14, -30],
        lean: 32,
        head: 8,
        twist: 16,
        look: 3,
        handL: [64, 1],
        blade: 458,
        long: 1.3,
        footL: [-58, 0, 40],
        footR: [42, 0, 0],
      },
      'in',
    ],
    [650, { squash: 0.04, hip: [16, -42], lean: 38, head: 12, handL: [38, 0.95], blade: 434, long: 1 }, 'out'],
    [
      780,
      {
        all: [16, 0, 0],
        squash: 0,
        hip: [16, -38],
        lean: 35,
        handL: [38, 0.95],
        blade: 440,
        grip: 1,
        footL: [-58, 0, 40],
        footR: [42, 0, 0],
      },
    ],
    [960, { ...guard, blade: 478 }, 'both'],
  ],
};

/** Thrust along a straight line, both hands on the shaft. */
const spear1: Move = {
  ms: 600,
  events: [[200, 'attack']],
  show: shout(110, 430),
  keys: [
    [0, guard],
    [
      140,
      { ...cocked, hip: [-24, -20], lean: 2, head: 2, handL: [-62, 0.72], blade: 94, grip: 1, gripAt: 76, slide: -30 },
      'out',
    ],
    [165, { hip: [-22, -20], handL: [-60, 0.74], slide: -34 }],
    [
      200,
      {
        ...lunge,
        hip: [34, -26],
        lean: 24,
        handL: [74, 1],
        blade: 90,
        long: 1.06,
        slide: 34,
        gripAt: 30,
        footR: [66, 0, 0],
        footL: [-40, 0, 40],
      },
      'in',
    ],
    [240, { hip: [38, -28], slide: 28, long: 1, blade: 92 }, 'out'],
    [
      310,
      { hip: [36, -27], lean: 22, handL: [74, 0.97], slide: 24, blade: 91, footR: [66, 0, 0], footL: [-40, 0, 40] },
    ],
    [400, { hip: [14, -14], lean: 10, handL: [10, 0.72], blade: 98, slide: 0, gripAt: 60, grip: 1 }],
    [600, guard, 'both'],
  ],
};
/** The whole shaft comes down from over the shoulder and springs back. */
const spear2: Move = {
  ms: 800,
  events: [[300, 'attack']],
  show: shout(130, 620),
  order: [[90, ...overhead], [280]],
  keys: [
    [0, guard],
    [
      190,
      {
        ...cocked,
        hip: [-24, -8],
        lean: -20,
        head: -8,
        twist: -22,
        handL: [214, 0.96],
        blade: 206,
        grip: 1,
        gripAt: -34,
        footR: [30, 22, -10],
      },
      'out',
    ],
    [245, { hip: [-18, -8], lean: -17, handL: [210, 0.96], blade: 218, footR: [40, 20, -12] }],
    [
      300,
      {
        ...lunge,
        hip: [34, -30],
        lean: 30,
        head: 8,
        twist: 20,
        squash: 0.05,
        handL: [64, 1],
        blade: 86,
        long: 1.06,
        footR: [64, 0, 0],
        footL: [-40, 0, 40],
      },
      'in',
    ],
    [340, { squash: 0.02, hip: [36, -36], lean: 34, blade: 96, long: 1, handL: [52, 0.97] }, 'out'],
    [390, { blade: 84, handL: [46, 0.97] }, 'both'],
    [440, { blade: 90 }, 'both'],
    [
      520,
      {
        ...ground,
        hip: [34, -33],
        lean: 31,
        head: 6,
        handL: [46, 0.95],
        blade: 87,
        grip: 1,
        gripAt: -34,
        footR: [64, 0, 0],
        footL: [-40, 0, 40],
      },
    ],
    [800, guard, 'both'],
  ],
};
/** Charged: the shaft wheels before him, then one thrust with all his weight. */
const spear3: Move = {
  ms: 1240,
  events: [
    [270, 'attack'],
    [420, 'attack'],
    [570, 'attack'],
    [720, 'attack'],
    [950, 'attack'],
  ],
  show: shout(60, 1120),
  keys: [
    [0, guard],
    [
      120,
      {
        ...crouch,
        hip: [-12, -30],
        lean: 8,
        twist: -22,
        handL: [-70, 0.9],
        blade: 276,
        handR: [98, 0.95],
        footL: [-40, 0, 0],
        footR: [34, 0, 0],
      },
      'out',
    ],
    [
      190,
      {
        hip: [0, -18],
        lean: 6,
        twist: 14,
        handL: [104, 0.9],
        blade: 190,
        long: 0.64,
        handR: [-40, 0.7],
        footL: [-34, 0, 20],
        footR: [40, 0, 0],
      },
    ],
    [270, { hip: [8, -14], blade: 0 }, 'line'],
    [345, { hip: [2, -20] }],
    [420, { hip: [10, -12], blade: -360 }, 'line'],
    [495, { hip: [4, -20], lean: 8 }],
    [570, { hip: [12, -12], blade: -720 }, 'line'],
    [645, { hip: [6, -20] }],
    [
      720,
      {
        hip: [12, -14],
        lean: 6,
        twist: 14,
        handL: [104, 0.9],
        blade: -1080,
        long: 0.64,
        grip: 0,
        slide: 0,
        gripAt: 76,
      },
      'line',
    ],
    [
      880,
      {
        ...cocked,
        hip: [-34, -34],
        lean: 6,
        head: 4,
        twist: -26,
        handL: [-66, 0.8],
        blade: -1348,
        long: 1,
        grip: 1,
        slide: -40,
        footL: [-50, 0, 0],
        footR: [30, 0, 0],
      },
      'out',
    ],
    [915, { hip: [-36, -35], slide: -46 }],
    [
      950,
      {
        ...lunge,
        all: [20, 0, 0],
        hip: [44, -36],
        lean: 32,
        head: 10,
        handL: [72, 1],
        blade: -1350,
        long: 1.16,
        slide: 50,
        gripAt: 24,
        footR: [74, 0, 0],
        footL: [-50, 0, 46],
      },
      'in',
    ],
    [990, { hip: [48, -38], long: 1, slide: 40 }, 'out'],
    [
      1080,
      {
        ...ground,
        all: [20, 0, 0],
        hip: [46, -36],
        lean: 29,
        head: 8,
        handL: [72, 0.97],
        blade: -1349,
        slide: 34,
        grip: 1,
        gripAt: 24,
        footR: [74, 0, 0],
        footL: [-50, 0, 46],
      },
    ],
    [1240, { ...guard, blade: -1322 }, 'both'],
  ],
};

/** Heavy and short: the head of the axe pulls him after it. */
const axe1: Move = {
  ms: 533,
  events: [[250, 'attack']],
  show: shout(120, 430),
  order: [[60, ...overhead], [235]],
  keys: [
    [0, guard],
    [
      180,
      {
        ...cocked,
        hip: [-20, -14],
        lean: -18,
        head: -6,
        handL: [222, 0.92],
        blade: 230,
        grip: 1,
        gripAt: -30,
        footR: [28, 14, -16],
      },
      'out',
    ],
    [210, { lean: -16, blade: 240 }],
    [
      250,
      {
        ...lunge,
        hip: [24, -26],
        lean: 30,
        head: 8,
        squash: 0.05,
        handL: [58, 1],
        blade: 84,
        long: 1.1,
        footR: [50, 0, 0],
      },
      'in',
    ],
    [285, { hip: [28, -36], lean: 36, squash: 0.03, handL: [40, 0.96], blade: 80, long: 1 }, 'out'],
    [
      370,
      {
        ...ground,
        hip: [28, -33],
        lean: 33,
        handL: [40, 0.95],
        blade: 84,
        grip: 1,
        footL: [-36, 0, 36],
        footR: [50, 0, 0],
      },
    ],
    [533, guard, 'both'],
  ],
};
/** A somersault puts the whole body behind the blade. */
const axe2: Move = {
  ms: 850,
  events: [[450, 'attack']],
  show: shout(130, 700),
  keys: [
    [0, guard],
    [
      160,
      {
        ...crouch,
        hip: [-14, -44],
        lean: 20,
        twist: -18,
        handL: [-60, 0.9],
        blade: 262,
        grip: 0,
        flip: 0,
        footL: [-34, 0, 0],
        footR: [26, 0, 0],
      },
      'out',
    ],
    [
      280,
      {
        all: [10, 150, 0],
        hem: 0.8,
        squash: -0.06,
        hip: [0, 6],
        lean: 10,
        head: 16,
        twist: 0,
        handL: [150, 0.9],
        blade: 180,
        grip: 1,
        gripAt: -30,
        flip: 110,
        footL: [-10, 44, 40],
        footR: [18, 46, 20],
      },
      'out',
    ],
    [
      400,
      {
        all: [26, 126, 0],
        lean: -4,
        head: -8,
        handL: [196, 0.95],
        blade: 216,
        flip: 330,
        footL: [-30, 20, 40],
        footR: [24, 24, 10],
      },
      'line',
    ],
    [
      450,
      {
        ...ground,
        all: [34, 0, 0],
        squash: 0.1,
        hip: [14, -34],
        lean: 36,
        head: 10,
        twist: 18,
        look: 3,
        flip: 360,
        handL: [56, 1],
        blade: 86,
        long: 1.15,
        footL: [-58, 0, 40],
        footR: [42, 0, 0],
      },
      'in',
    ],
    [490, { squash: 0.05, hip: [16, -46], lean: 42, head: 14, handL: [40, 0.95], blade: 80, long: 1 }, 'out'],
    [
      640,
      {
        all: [34, 0, 0],
        squash: 0,
        hip: [16, -43],
        lean: 39,
        head: 12,
        handL: [40, 0.95],
        blade: 84,
        grip: 1,
        footL: [-58, 0, 40],
        footR: [42, 0, 0],
      },
    ],
    [850, guard, 'both'],
  ],
};
/** Charged: the axe whirls him round four times before it comes down. */
const axe3: Move = {
  ms: 1600,
  events: [
    [350, 'attack'],
    [600, 'attack'],
    [850, 'attack'],
    [1300, 'attack'],
  ],
  travel: [
    [0, 0],
    [700, 120],
  ],
  show: { ...shout(60, 1480), ...backs(180, 1080, 4) },
  order: [[1130, ...overhead], [1280]],
  keys: [
    [0, guard],
    ...whirl(180, 1080, 4),
    [
      120,
      {
        ...crouch,
        hip: [-16, -34],
        lean: 8,
        twist: -24,
        handL: [-76, 0.98],
        blade: 272,
        grip: 0,
        footL: [-40, 0, 0],
        footR: [30, 0, 0],
      },
      'out',
    ],
    [
      190,
      {
        ...ground,
        hip: [0, -16],
        lean: 6,
        twist: 10,
        handL: [-84, 1],
        blade: 270,
        footL: [-24, 0, 30],
        footR: [24, 0, 20],
        handR: [80, 0.9],
      },
    ],
    [400, { hip: [4, -24], lean: 0, hem: 0.9 }],
    [620, { hip: [-4, -12], lean: 10 }],
    [840, { hip: [4, -26], lean: 0 }],
    [
      1060,
      {
        hip: [0, -14],
        lean: 4,
        hem: 0.9,
        handL: [-84, 1],
        blade: 270,
        handR: [80, 0.9],
        grip: 0,
        footL: [-24, 0, 30],
        footR: [24, 0, 20],
      },
    ],
    [
      1200,
      {
        all: [8, 70, -12],
        squash: -0.08,
        hip: [0, 0],
        lean: -20,
        head: -6,
        twist: -10,
        handL: [212, 0.95],
        blade: 230,
        grip: 1,
        gripAt: -30,
        footL: [-40, 14, 60],
        footR: [14, 28, 20],
      },
      'out',
    ],
    [1255, { all: [14, 68, -8], blade: 242 }],
    [
      1300,
      {
        ...ground,
        all: [22, 0, 0],
        squash: 0.1,
        hip: [14, -34],
        lean: 36,
        head: 10,
        twist: 18,
        look: 3,
        handL: [56, 1],
        blade: 86,
        long: 1.2,
        footL: [-60, 0, 40],
        footR: [44, 0, 0],
      },
      'in',
    ],
    [1340, { squash: 0.05, hip: [16, -48], lean: 42, head: 14, handL: [40, 0.95], blade: 80, long: 1 }, 'out'],
    [
      1460,
      {
        all: [22, 0, 0],
        squash: 0,
        hip: [16, -44],
        lean: 39,
        handL: [40, 0.95],
        blade: 84,
        grip: 1,
        footL: [-60, 0, 40],
        footR: [44, 0, 0],
      },
    ],
    [1600, guard, 'both'],
  ],
};

// ------------------------------------------------------------------------------------------ spells and steps

/** The melee weapon is on the back while both hands are needed. */
const sheathed = (from: number, to: number) =>
  ({
    weapon: [
      [0, 'is'],
      [from, null],
      [to, 'is'],
    ],
    weapon_back: [
      [0, null],
      [from, 'is'],
      [to, null],
    ],
  }) as Move['show'];
/** Near hand at the shoulder, where the blade goes to the back and comes from. */
const sheath: P = { handL: [196, 0.72], blade: 330 };

/**
 * Throws a charm with the near hand while the melee weapon is on the back. The times given to
 * sheathed, 90 and 460, are those of the two keys with the sheath pose, so the weapon changes
 * place just when the hand is at the shoulder; move them together. The charm shows from 100 and is
 * gone at 250, the moment of the attack. The arm passes behind the head twice, from 40 to 235 for
 * stowing and throwing, and from 440 to 520 for taking the weapon back.
 */
const cast: Move = {
  ms: 560,
  events: [[250, 'attack']],
  order: [[40, ...overhead], [235], [440, ...overhead], [520]],
  show: {
    ...sheathed(90, 460),
    ...shout(130, 420),
    charm: [
      [0, null],
      [100, 'is'],
      [250, null],
    ],
  },
  keys: [
    [0, guard],
    [90, { ...sheath, hip: [-10, -8], lean: -6, twist: 0, handR: [90, 0.8] }],
    [180, { ...cocked, handL: [240, 0.95], blade: 200 }, 'out'],
    [210, { hip: [-16, -14], handL: [236, 0.95], blade: 216 }],
    [250, { ...lunge, hip: [22, -15], handL: [70, 1], blade: 96 }, 'in'],
    [290, { ...through, hip: [28, -20], handL: [54, 0.98], blade: 60 }, 'out'],
    [370, { ...through, hip: [28, -19], lean: 22, handL: [56, 0.95] }],
    [460, { ...sheath, hip: [6, -8], lean: 2, twist: 0 }],
    [560, guard, 'both'],
  ],
};
/** Hands draw a circle and meet before the chest; the paper lights up between them. */
const seal: Move = {
  ms: 1000,
  order: [[40, ...overhead], [120], [870, ...overhead], [950]],
  show: {
    ...sheathed(90, 890),
    face: [
      [0, 'calm'],
      [260, 'blink'],
      [720, 'calm'],
    ],
    charm: [
      [0, null],
      [330, 'lit'],
      [800, null],
    ],
  },
  fade: {
    charm: [
      [330, 0],
      [400, 1],
      [720, 1],
      [800, 0],
    ],
  },
  keys: [
    [0, guard],
    [90, { ...sheath, hip: [0, -8], handR: [60, 0.8] }],
    [210, { hip: [0, -16], lean: 2, twist: 0, handL: [-50, 0.95], handR: [120, 0.95], blade: 180 }, 'out'],
    [330, { hip: [0, 4], lean: -4, head: -4, handL: [72, 0.8], handR: [62, 0.42], squash: -0.03, hem: 0.3 }, 'in'],
    [390, { hip: [0, -10], lean: 5, head: 6, squash: 0.02 }, 'out'],
    [560, { hip: [0, -6], lean: 3, head: 4, squash: 0, handL: [75, 0.82], hem: 0.7 }],
    [740, { ...stand, hip: [0, -9], lean: 5, head: 6, handL: [72, 0.8], handR: [62, 0.42], hem: 0.4, blade: 180 }],
    [890, sheath],
    [1000, guard, 'both'],
  ],
};
/** The quick one: hands meet and the palm pushes the spell out. */
const seal2: Move = {
  ms: 600,
  events: [[300, 'attack']],
  order: [[40, ...overhead], [110], [490, ...overhead], [555]],
  show: {
    ...sheathed(80, 500),
    ...shout(230, 460),
    charm: [
      [0, null],
      [110, 'lit'],
      [300, null],
    ],
  },
  keys: [
    [0, guard],
    [80, { ...sheath, hip: [0, -8], handR: [70, 0.7] }],
    [190, { ...cocked, hip: [-14, -16], lean: -6, twist: -16, handL: [62, 0.6], handR: [50, 0.42], blade: 180 }, 'out'],
    [250, { hip: [-16, -18], handL: [58, 0.56] }],
    [300, { ...lunge, hip: [22, -14], lean: 16, handL: [69, 1], handR: [-60, 0.7], blade: 180 }, 'in'],
    [345, { hip: [26, -18], lean: 20, handL: [65, 0.98] }, 'out'],
    [
      420,
      {
        ...ground,
        hip: [24, -17],
        lean: 18,
        twist: 16,
        handL: [67, 0.95],
        handR: [-56, 0.7],
        footL: [-36, 0, 20],
        footR: [54, 0, 0],
      },
    ],
    [500, { ...sheath, hip: [8, -8], twist: 0 }],
    [600, guard, 'both'],
  ],
};
/** A leap backwards that ends in a long slide; the game moves him 300 back in 700 ms. */
const dodge: Move = {
  ms: 700,
  travel: [
    [0, 0],
    [700, -300, 'out'],
  ],
  keys: [
    [0, { ...guard, hip: [4, -14] }],
    [
      110,
      {
        all: [0, 34, -14],
        squash: -0.05,
        hem: 0.8,
        hip: [0, 0],
        lean: -12,
        head: 2,
        twist: 10,
        handL: [40, 0.9],
        blade: 84,
        handR: [-40, 0.9],
        footL: [-20, 14, 30],
        footR: [40, 22, -20],
      },
      'out',
    ],
    [
      240,
      {
        ...ground,
        squash: 0.05,
        hem: 0.3,
        hip: [-22, -36],
        lean: 26,
        head: 4,
        twist: -14,
        handL: [-70, 0.95],
        blade: -110,
        handR: [40, 0.98],
        footL: [-52, 0, 0],
        footR: [44, 0, 0],
      },
      'in',
    ],
    [290, { squash: 0.02, hip: [-24, -44], lean: 30 }, 'out'],
    [
      520,
      {
        ...ground,
        hip: [-16, -38],
        lean: 26,
        head: 2,
        twist: -12,
        handL: [-66, 0.95],
        blade: -106,
        handR: [46, 0.95],
        footL: [-52, 0, 0],
        footR: [44, 0, 0],
      },
    ],
    [700, guard, 'both'],
  ],
};
/** Gathers for 400 ms, then is gone: the game moves him in the other 400. */
const dash: Move = {
  ms: 800,
  travel: [
    [0, 0],
    [400, 0],
    [800, 260, 'out'],
  ],
  show: shout(360, 760),
  keys: [
    [0, guard],
    [
      150,
      {
        ...crouch,
        hip: [-20, -42],
        lean: 30,
        head: 6,
        twist: -16,
        handL: [-70, 0.95],
        blade: 262,
        handR: [30, 0.95],
        footL: [-50, 0, 30],
        footR: [34, 0, 0],
      },
      'out',
    ],
    [360, { hip: [-26, -47], lean: 35, head: 6, handL: [-74, 0.97], blade: 268 }],
    [
      420,
      {
        all: [10, 12, 0],
        squash: -0.12,
        hem: 1,
        hip: [30, -26],
        lean: 52,
        head: 16,
        twist: 10,
        handL: [-98, 1],
        blade: 274,
        handR: [-80, 0.95],
        footL: [-70, 16, 70],
        footR: [-30, 8, 60],
      },
      'in',
    ],
    [
      600,
      {
        all: [10, 10, 0],
        squash: -0.06,
        hip: [30, -28],
        lean: 48,
        head: 14,
        handL: [-94, 1],
        blade: 272,
        handR: [-74, 0.95],
        footL: [-66, 20, 74],
        footR: [-26, 10, 60],
      },
    ],
    [
      690,
      {
        ...ground,
        hip: [-8, -30],
        lean: 4,
        head: 0,
        twist: 0,
        handL: [-20, 0.9],
        blade: 200,
        handR: [60, 0.8],
        footL: [-36, 0, 0],
        footR: [52, 0, -16],
      },
      'both',
    ],
    [800, guard, 'both'],
  ],
};
/**
 * A flinch without any wind-up: the key at 0 is already bent back, so he reacts on the first
 * frame. The overrides stand after the guard spread, or guard would straighten him again. He is
 * thrown back furthest at 60, with the hip at -24 and the far foot lifted by 10, and then has 200
 * ms to return to guard, which also puts both feet and the blade back. The face calms at 220, a
 * little before the body does. There are no events and no travel, so the motion itself neither
 * strikes nor moves him along.
 */
const hit: Move = {
  ms: 260,
  show: {
    face: [
      [0, 'hurt'],
      [220, 'calm'],
    ],
  },
  keys: [
    [0, { ...guard, hip: [-10, -6], lean: -10, head: -14, squash: 0.06, twist: -10 }],
    [
      60,
      {
        hip: [-24, -12],
        lean: -18,
        head: -20,
        squash: -0.02,
        handL: [60, 0.9],
        handR: [110, 0.9],
        footR: [26, 10, -20],
        footL: [-26, 0, 0],
        blade: 150,
      },
      'out',
    ],
    [260, guard, 'both'],
  ],
};
/** Thrown back, one bounce, then still. */
const die: Move = {
  ms: 1100,
  show: {
    face: [
      [0, 'hurt'],
      [620, 'blink'],
    ],
  },
  keys: [
    [0, { ...guard, lean: -8, head: -12 }],
    [
      90,
      {
        all: [6, 10, -14],
        hip: [-14, -8],
        lean: -20,
        head: -22,
        twist: -14,
        handL: [70, 0.95],
        handR: [110, 0.95],
        blade: 140,
        footL: [-20, 0, 0],
        footR: [40, 16, -20],
      },
      'out',
    ],
    [
      400,
      {
        all: [40, 66, -70],
        hem: 0.6,
        hip: [0, 0],
        lean: -12,
        head: -12,
        handL: [110, 0.97],
        handR: [150, 0.95],
        blade: 150,
        footL: [-16, 0, 20],
        footR: [20, 10, 0],
        hair: 0,
      },
    ],
    [
      480,
      {
        all: [44, 34, -82],
        squash: 0.05,
        lean: 4,
        head: -2,
        twist: 0,
        handL: [60, 0.97],
        handR: [100, 0.9],
        blade: 100,
      },
      'in',
    ],
    [
      600,
      {
        all: [42, 56, -74],
        squash: -0.02,
        lean: -4,
        head: -10,
        handL: [84, 0.95],
        blade: 118,
        footR: [24, 16, 0],
        hair: 20,
      },
      'out',
    ],
    [
      720,
      {
        all: [40, 34, -82],
        squash: 0.03,
        lean: 3,
        head: -2,
        hem: 0.2,
        handL: [58, 0.97],
        handR: [92, 0.95],
        blade: 90,
        footL: [-30, -4, 24],
        footR: [-6, -2, 10],
        hair: 74,
      },
      'in',
    ],
    [820, { squash: 0, lean: 0, head: -3 }],
    [1100, { head: -2 }],
  ],
};

// ------------------------------------------------------------------------------------------ bell, orb and papers

/** Near hand holds the bell up; both hands hold papers; the orb floats over the open palm. */
const bellUp: P = { handL: [66, 0.9], handR: [10, 0.76], blade: 178 };
/**
 * Only controls from the arms list of carry appear here, so the pose can lie over the legs of idle
 * and walk without steering anything twice. Blade and charm give the two papers separate
 * directions, one for each hand. In idle_tailsman the sway at 1600 only eases the near hand from
 * 40 to 36 and turns the charm from 150 to 156, while the far hand and the blade hold still. In
 * walk_tailsman all four controls swing.
 */
const papers: P = { handL: [40, 0.82], handR: [84, 0.74], blade: 206, charm: 150 };
/**
 * This place of the orb is also where both orb attacks put it back while it cannot be seen. In
 * orb1 it is faded out from 450 to 700, and the key at 590 already returns it to [8, 36], so it
 * comes back over the palm and is not seen flying home from the throw. Whoever changes the place
 * here has to change those keys in orb1 and orb2 too. The idle sway lifts it from 36 to 48 and
 * lets it sink again.
 */
const orbUp: P = { handL: [56, 0.74], handR: [20, 0.72], blade: 180, orb: [8, 36] };
/** The same legs under other arms: the arms sway between the pose and a little less of it. */
const stance = (m: Move, arms: P, sway: P): Move =>
  carry(m, [
    [0, arms],
    [m.ms / 2, sway],
    [m.ms, arms],
  ]);
/**
 * The arm poses say nothing about the body, so each is laid over stand to make a full pose for the
 * first and last key of an attack. That fits the stances: idle begins in guard, and once carry has
 * taken its arms away, feet and body are those of stand. An attack can therefore follow idle_bell,
 * idle_tailsman or idle_orb, and lead back to it, without a jump. The last key also clears what
 * the blow left in hip, lean, twist and feet.
 */
const rest = { bell: { ...stand, ...bellUp }, tailsman: { ...stand, ...papers }, orb: { ...stand, ...orbUp } };

/**
 * Plays the part of overhead for the bell. Both bell layers are named because the attacks fade
 * from weapon_bell to weapon_bell_cast and back, and whichever is visible has to go behind the
 * head with the arm. Spread into an order entry it follows the time, as in [300, layers, 'head'],
 * and the next entry with a time alone ends it. Each time the arm comes forward 15 ms before the
 * stroke: at 385 for 400, and in bell2 also at 635 for 650 and at 885 for 900.
 */
const ringing = ['arm_l weapon_bell weapon_bell_cast hand_l sleeve_l', 'head'] as const;
/** Three strokes of the bell; the last one sends the wave. */
const bell1: Move = {
  ms: 760,
  events: [
    [380, 'attackCount', 1],
    [400, 'attack'],
  ],
  show: { ...shout(330, 600) },
  order: [[300, ...ringing], [385]],
  fade: {
    weapon_bell: [
      [0, 1],
      [120, 0],
      [620, 0],
      [700, 1],
    ],
    weapon_bell_cast: [
      [0, 0],
      [120, 1],
      [620, 1],
      [700, 0],
    ],
  },
  keys: [
    [0, rest.bell],
    [100, { hip: [-8, -8], lean: -2, handL: [74, 0.96], blade: 200 }, 'out'],
    [160, { blade: 158 }, 'both'],
    [220, { blade: 200 }, 'both'],
    [280, { blade: 156 }, 'both'],
    [345, { ...cocked, hip: [-14, -10], lean: -8, handL: [226, 0.9], blade: 236 }, 'out'],
    [400, { ...lunge, hip: [16, -10], lean: 12, handL: [68, 1], blade: 130 }, 'in'],
    [440, { hip: [20, -14], lean: 15, blade: 118 }, 'out'],
    [480, { blade: 142 }, 'both'],
    [530, { blade: 124 }, 'both'],
    [
      580,
      {
        ...ground,
        hip: [18, -13],
        lean: 13,
        handL: [66, 0.96],
        handR: [2, 0.7],
        blade: 132,
        footL: [-36, 0, 20],
        footR: [54, 0, 0],
      },
    ],
    [760, rest.bell, 'both'],
  ],
};
/**
 * Three strokes in the air, 250 ms apart. The keys are made from the list 400, 650, 900: the
 * stroke itself, a follow-through 50 ms later, and after 190 ms the bell raised again, so the
 * first gives 400, 450 and 590. The last stroke has no raise, since 1090 would fall after the
 * landing key at 1060. The same three times stand in the attack events, and the order entries are
 * set around them, so they have to change together. Height comes from all, which swings between 14
 * and 30 until stand brings it to 0.
 */
const bell2: Move = {
  ms: 1300,
  events: [
    [380, 'attackCount', 3],
    [400, 'attack'],
    [650, 'attack'],
    [900, 'attack'],
  ],
  show: { ...shout(60, 1120) },
  order: [[200, ...ringing], [385], [520, ...ringing], [635], [770, ...ringing], [885]],
  fade: {
    weapon_bell: [
      [0, 1],
      [100, 0],
      [1140, 0],
      [1220, 1],
    ],
    weapon_bell_cast: [
      [0, 0],
      [100, 1],
      [1140, 1],
      [1220, 0],
    ],
  },
  keys: [
    [0, rest.bell],
    [120, { ...crouch, hip: [-8, -24], lean: 10, handL: [30, 0.7], blade: 200, handR: [-40, 0.8] }, 'out'],
    [
      330,
      {
        ...ground,
        all: [0, 26, 0],
        hem: 1,
        hip: [0, 4],
        lean: -10,
        head: -8,
        handL: [200, 0.95],
        handR: [98, 0.9],
        blade: 222,
        footL: [-16, 0, 40],
        footR: [16, 6, 40],
      },
      'out',
    ],
    ...[400, 650, 900].flatMap((t, i): Key<Biped>[] => [
      [t, { all: [0, 14, 0], lean: 10, head: 4, handL: [68, 1], blade: 126, handR: [-30, 0.9] }, 'in'],
      [t + 50, { lean: 13, blade: 112 }, 'out'],
      ...(i < 2
        ? [
            [
              t + 190,
              { all: [0, 30, 0], lean: -10, head: -8, handL: [198, 0.95], blade: 222, handR: [98, 0.9] },
              'out',
            ] as const,
          ]
        : []),
    ]),
    [
      1060,
      {
        ...stand,
        hip: [6, -18],
        lean: 12,
        handL: [74, 0.92],
        handR: [10, 0.8],
        blade: 130,
        footL: [-24, 0, 0],
        footR: [34, 0, 0],
      },
    ],
    [1300, rest.bell, 'both'],
  ],
};
/** One paper from each hand. */
const papers1: Move = {
  ms: 680,
  events: [
    [180, 'attackCount', 2],
    [200, 'attack'],
    [350, 'attack'],
  ],
  show: { ...shout(110, 520), charm: [[0, null]] },
  order: [[60, ...overhead], [185]],
  fade: {
    weapon_tailsman_l: [
      [0, 1],
      [199, 1],
      [200, 0],
      [560, 0],
      [640, 1],
    ],
    weapon_tailsman_r: [
      [0, 1],
      [349, 1],
      [350, 0],
      [560, 0],
      [640, 1],
    ],
  },
  keys: [
    [0, rest.tailsman],
    [130, { ...cocked, handL: [236, 0.93], blade: 210, handR: [90, 0.8] }, 'out'],
    [200, { ...lunge, hip: [16, -12], lean: 14, handL: [68, 1], blade: 96, handR: [10, 0.6], charm: 180 }, 'in'],
    [290, { hip: [12, -12], lean: 8, twist: 20, handL: [30, 0.8], handR: [150, 0.7], charm: 210 }, 'out'],
    [
      350,
      { hip: [26, -18], lean: 20, twist: -20, handL: [-56, 0.85], handR: [88, 1], charm: 90, footR: [58, 0, 0] },
      'in',
    ],
    [390, { hip: [30, -21], lean: 23, handR: [72, 0.98] }, 'out'],
    [
      480,
      {
        ...ground,
        hip: [28, -20],
        lean: 21,
        twist: -17,
        handL: [-50, 0.85],
        handR: [74, 0.95],
        footL: [-36, 0, 20],
        footR: [58, 0, 0],
      },
    ],
    [680, rest.tailsman, 'both'],
  ],
};
/** Both papers become one fire, thrown from above. */
const papers2: Move = {
  ms: 1000,
  events: [
    [530, 'attackCount', 1],
    [550, 'attack'],
  ],
  show: {
    ...shout(60, 860),
    charm: [
      [0, null],
      [200, 'lit'],
      [550, null],
    ],
  },
  order: [[330, ...overhead], [530]],
  fade: {
    weapon_tailsman_l: [
      [0, 1],
      [200, 0],
      [860, 0],
      [960, 1],
    ],
    weapon_tailsman_r: [
      [0, 1],
      [200, 0],
      [860, 0],
      [960, 1],
    ],
  },
  keys: [
    [0, rest.tailsman],
    [120, { ...crouch, hip: [-6, -30], lean: 14, handL: [60, 0.74], handR: [54, 0.44], blade: 180 }, 'out'],
    [300, { ...ground, hip: [0, 2], lean: -2, head: -6, hem: 0.6, handL: [94, 0.8], handR: [110, 0.6], blade: 180 }],
    [
      440,
      {
        all: [0, 40, -10],
        squash: -0.05,
        hem: 1,
        hip: [-4, 0],
        lean: -18,
        head: -6,
        twist: -16,
        handL: [212, 0.95],
        handR: [100, 0.95],
        blade: 200,
        footL: [-30, 12, 50],
        footR: [18, 24, 10],
      },
      'out',
    ],
    [505, { all: [4, 40, -6], handL: [208, 0.95], blade: 212 }],
    [
      550,
      { ...lunge, all: [12, 0, 0], squash: 0.06, hip: [20, -22], lean: 26, head: 6, handL: [70, 1], blade: 90 },
      'in',
    ],
    [590, { squash: 0.02, hip: [24, -30], lean: 32, handL: [44, 0.98] }, 'out'],
    [740, { ...through, all: [12, 0, 0], hip: [24, -27], lean: 28, handL: [44, 0.95] }],
    [1000, rest.tailsman, 'both'],
  ],
};
/** The orb grows over the palm, circles once and is flung. */
const orb1: Move = {
  ms: 880,
  events: [
    [430, 'attackCount', 1],
    [450, 'attack'],
  ],
  show: { ...shout(360, 700) },
  order: [[300, 'arm_l hand_l sleeve_l', 'head'], [435]],
  fade: {
    weapon_orb: [
      [0, 1],
      [449, 1],
      [450, 0],
      [700, 0],
      [820, 1],
    ],
  },
  keys: [
    [0, rest.orb],
    [150, { hip: [-6, -12], lean: 2, head: 4, handL: [40, 0.7], orb: [12, 44], handR: [60, 0.8] }, 'out'],
    [260, { hip: [-8, -6], handL: [110, 0.9], orb: [10, 40], handR: [80, 0.9] }],
    [370, { ...cocked, handL: [232, 0.95], orb: [-6, 26] }, 'out'],
    [405, { handL: [228, 0.95] }],
    [450, { ...lunge, handL: [70, 1], orb: [26, 6] }, 'in'],
    [490, { ...through, handL: [56, 0.98] }, 'out'],
    [590, { ...through, hip: [33, -22], lean: 23, handL: [58, 0.95], orb: [8, 36] }],
    [880, rest.orb, 'both'],
  ],
};
/**
 * He rises with the orb, hangs in the air and comes down with the throw. Both cocked and lunge
 * contain ground, so the offset in all has to follow the spread: without [-4, 30, -8] at 620 he
 * would already be standing before the throw. The fall takes the 80 ms up to 700, where the attack
 * falls and the orb disappears. It is put back over the palm at 900 and fades in from 1040. The
 * order entry names only arm, hand and sleeve, so unlike overhead it sends no weapon layer behind
 * the head.
 */
const orb2: Move = {
  ms: 1200,
  events: [
    [680, 'attackCount', 1],
    [700, 'attack'],
  ],
  show: { ...shout(60, 1000) },
  order: [[180, 'arm_l hand_l sleeve_l', 'head'], [685]],
  fade: {
    weapon_orb: [
      [0, 1],
      [699, 1],
      [700, 0],
      [1040, 0],
      [1140, 1],
    ],
  },
  keys: [
    [0, rest.orb],
    [120, { ...crouch, hip: [-4, -34], lean: 16, handL: [30, 0.8], handR: [40, 0.7], orb: [18, 20] }, 'out'],
    [
      380,
      {
        ...ground,
        all: [0, 30, 0],
        hem: 1,
        hip: [0, 2],
        lean: -8,
        head: -12,
        handL: [128, 0.95],
        handR: [120, 0.95],
        orb: [34, 60],
        footL: [-16, 0, 40],
        footR: [14, 10, 40],
      },
      'out',
    ],
    [480, { all: [0, 36, 0], orb: [34, 66] }],
    [620, { ...cocked, all: [-4, 30, -8], handL: [226, 0.96], orb: [-14, 34], footL: [-36, 6, 20] }, 'out'],
    [655, { handL: [222, 0.96] }],
    [700, { ...lunge, all: [14, 0, 0], squash: 0.06, hip: [24, -24], lean: 28, handL: [64, 1], orb: [26, 6] }, 'in'],
    [740, { ...through, all: [14, 0, 0], squash: 0.02, hip: [28, -32], lean: 34, handL: [46, 0.98] }, 'out'],
    [900, { ...through, all: [14, 0, 0], hip: [28, -28], lean: 30, handL: [48, 0.95], orb: [8, 36] }],
    [1200, rest.orb, 'both'],
  ],
};
/** Steps with the bell in hand: it swings behind him. */
const withBell = (m: Move) =>
  carry(
    m,
    m.keys.flatMap(([t, pose, ease]): Key<Biped>[] =>
      pose.handL ? [[t, { handL: pose.handL, handR: pose.handR ?? bellUp.handR!, blade: 176 }, ease]] : [],
    ),
  );

// ------------------------------------------------------------------------------------------ all

export const heroMoves: Record<string, Move> = {
  idle,
  run,
  walk,
  attack_sword_1_1: sword1,
  attack_sword_1_2: sword2,
  attack_sword_2: sword3,
  attack_spear_1_1: spear1,
  attack_spear_1_2: spear2,
  attack_spear_2: spear3,
  attack_axe_1_1: axe1,
  attack_axe_1_2: axe2,
  attack_axe_2: axe3,
  attack_bell_1: bell1,
  attack_bell_2: bell2,
  attack_tailsman_1: papers1,
  attack_tailsman_2: papers2,
  attack_orb_1: orb1,
  attack_orb_2: orb2,
  idle_bell: stance(idle, bellUp, { ...bellUp, handL: [61, 0.88], blade: 184 }),
  walk_bell: stance(walk, bellUp, { handL: [58, 0.9], handR: [-30, 0.8], blade: 190 }),
  idle_tailsman: stance(idle, papers, { ...papers, handL: [36, 0.8], charm: 156 }),
  walk_tailsman: stance(walk, papers, { handL: [28, 0.84], handR: [60, 0.8], blade: 200, charm: 158 }),
  idle_orb: stance(idle, orbUp, { ...orbUp, handL: [52, 0.74], orb: [8, 48] }),
  walk_orb: stance(walk, orbUp, { handL: [50, 0.76], handR: [-24, 0.8], orb: [2, 44], blade: 180 }),
  throw: cast,
  seal,
  seal2,
  dodge,
  dash,
  hit,
  die,
  dodge_bell: withBell(dodge),
  dash_bell: withBell(dash),
  die_bell: withBell(die),
};
