/*
 * Describes how pets stand, travel and attack, as lists of keys that pin some controls to a pose
 * at a given millisecond. The idle motions are assembled from a temper, the gaits repeat and cover
 * ground at the hero's pace, and the attacks run once from rest to rest. In each attack the
 * 'attack' event carries the same time as the key in which the blow lands, so the two have to be
 * moved together. Tracks for the eyes and the shine of the gem run beside the keys on the same
 * clock.
 */
import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import { bound, quadrupedControls, standing } from '#drawing/rig/plans/quadruped';

/** What can be steered in a pet. */
export const petControls = {
  ...quadrupedControls,
  /** Wings or fins, raised above 0. */
  wings: 0,
};
/**
 * Derived from the value above, so a control added there is known at once to motions, poses and
 * keys.
 */
export type PetControls = typeof petControls;
/**
 * A whole motion: its length, its keys, and optionally looping, travel, events and tracks.
 */
export type PetMotion = Motion<PetControls>;
/**
 * A pose may name only some of the controls, as the swings of the tail do.
 */
export type PetPose = Pose<PetControls>;
/**
 * Time, pose and, if wanted, the easing. Since a key touches only what it names, separate lists
 * for the tail, a foot or the body can be laid into one motion.
 */
export type PetKey = Key<PetControls>;

/**
 * Size of the rig in the world. Speeds that feet have to match are divided by it, 180 / .58 =
 * about 310 rig units a second, while `travel` is given in world units and is not.
 */
export const SCALE = .58;
/** The hero's pace: that is how fast it has to be. */
const PACE = 180;

/** On its feet, or in the air if it has none. */
export const rest: PetPose = { ...standing, wings: 0 };

/**
 * Turns each time into a blink of 110 ms: 760 becomes shut at 760 and open at 870. The times
 * should rise and lie further apart than that, since nothing is sorted here. `as const` keeps
 * 'shut' and 'open' from widening to string.
 */
const shut = (...times: number[]) => times.flatMap(ms => [[ms, 'shut'], [ms + 110, 'open']] as const);
/**
 * One key more than there are swings, so that both ends are set. With 3400 ms and 8 swings there
 * is a key every 425 ms, from -wide to wide and back. The count has to be even for a loop: only
 * then does the last key equal the first and the tail doesn't jump.
 */
const wags = (ms: number, count: number, wide: number): PetKey[] =>
  Array.from({ length: count + 1 }, (_, i): PetKey => [(ms * i) / count, { tail: i % 2 ? wide : -wide }]);

/** A temper is what a pet does in the middle of every breath: poses from 1200 to 2800 ms, and its eyes meanwhile. */
export interface Temper {
  /**
   * They are laid between a full rest at 1180 and another at 2900, so a temper need not tidy up
   * after itself. Keys outside that span would mix with the breathing.
   */
  keys: readonly PetKey[];
  /**
   * Inserted between the blink that ends at 870 and the one that begins at 3060. The last entry
   * should be 'open', or the eyes keep their look until the closing blink opens them at 3170.
   */
  eyes?: readonly (readonly [ms: number, eyes: 'open' | 'shut' | 'fierce'])[];
  /** Wide swings of the tail for the vain, none for the shy. */
  wag?: number;
}
/**
 * Both ends are at rest, so that the loop closes. `wag: 0` really holds the tail still, because
 * the default of 8 steps in only when the value is left out.
 */
export const idle = ({ keys, eyes = [], wag = 8 }: Temper): PetMotion => ({
  ms: 3400,
  loop: true,
  show: { eyes: [[0, 'open'], ...shut(760), ...eyes, ...shut(3060)] },
  keys: [
    ...wags(3400, 8, wag),
    [0, rest],
    [420, { squash: .028, head: 3, wings: 5 }],
    [840, { squash: -.01, head: 0, wings: -3 }],
    [1180, rest],
    ...keys,
    [2900, rest, 'both'],
    [3400, rest],
  ],
  late: { head: 70, wings: 60 },
});
/** The same for those who hang in the air. */
export const hovering = (temper: Temper): PetMotion => {
  // Everything but the keys is taken over as it is. Each key, even one that only moves the tail,
  // then gets a height: 7 * sin + 6 swings between -1 and 13, and its period of 1700 fits twice
  // into 3400, so start and end both hang at 6. A pose's own `at` is added to, not replaced. Wings
  // flutter only where the pose doesn't set them; an explicit 0 stays 0.
  const { keys, ...motion } = idle(temper);
  const lifted = keys.map(([ms, pose, ease]): PetKey => {
    const { at = [0, 0] } = pose;
    return [ms, { ...pose, at: [at[0], at[1] + 7 * Math.sin((ms / 1700) * 2 * Math.PI) + 6], wings: pose.wings ?? 12 * Math.sin(ms / 90) }, ease];
  });
  return { ...motion, keys: lifted };
};

/** Leaps from the hind legs to the fore legs. */
export const bounding: PetMotion = {
  ms: 420,
  loop: true,
  travel: PACE * .42,
  keys: [
    ...bound(420, PACE / SCALE, .34),
    [0, { at: [0, 2], pitch: -7, squash: -.07, head: -3, tail: -6, ears: 10, wings: 14 }],
    [110, { at: [0, 15], pitch: 1, squash: .09, head: 2 }],
    [210, { at: [0, 4], pitch: 9, squash: .02, head: 5, tail: 8, ears: -4, wings: -10 }],
    [320, { at: [0, 13], pitch: 1, squash: -.08, head: 1 }],
  ],
  late: { head: 25, tail: 50, ears: 40 },
};

/** Short legs, many steps, a heavy behind that sways. */
export const trotting: PetMotion = {
  ms: 340,
  loop: true,
  travel: PACE * .34,
  keys: [
    ...(['hindL', 'foreR', 'hindR', 'foreL'] as const).flatMap((foot, i): PetKey[] => {
      // Half a stride in rig units: the ground passing in the 170 ms a foot stands, halved, about
      // 26.4. The foot lands this far ahead of its place and leaves as far behind it.
      const half = (PACE / SCALE) * .17 * .5;
      // Half of the cycle of 340 ms; alternate feet in the list begin there.
      const start = i % 2 === 0 ? 0 : 170;
      // The last two feet are shifted by another half cycle, wrapped at 340. For i = 2 the start
      // of 0 becomes 170, for i = 3 the start of 170 becomes 0, so two feet stand while the other
      // two swing.
      const phase = i > 1 ? (start + 170) % 340 : start;
      // Wraps a time within the step into the loop. With a phase of 170 the four keys fall at 170,
      // 0, 55 and 120, so they are not listed in order of time.
      const at = (ms: number) => (phase + ms) % 340;
      // The first two keys are the stance: the foot goes back 52.8 units in 170 ms, evenly because
      // of 'line', which is exactly the pace, so it doesn't slide on the road. The other two lift
      // it and carry it forward; the next landing is the first key again, reached through the
      // loop.
      return [
        [at(0), { [foot]: [half, 0] }],
        [at(170), { [foot]: [-half, 0] }, 'line'],
        [at(225), { [foot]: [-half * .5, 13] }],
        [at(290), { [foot]: [half * .8, 11] }],
      ];
    }),
    [0, { at: [0, 2], pitch: 3, squash: .03, head: 2, tail: -10 }],
    [85, { at: [0, 8], pitch: -1, squash: -.03 }],
    [170, { at: [0, 2], pitch: 3, squash: .03, head: 5, tail: 10 }],
    [255, { at: [0, 8], pitch: -1, squash: -.03 }],
  ],
  late: { head: 30, tail: 40 },
};

/** Both feet at once, high and round. The hero's pace is even: it stays behind on the ground and catches up in the air. */
export const hopping: PetMotion = {
  ms: 480,
  loop: true,
  travel: PACE * .48,
  keys: [
    [0, { ...rest, at: [-3, 0], squash: .12, pitch: 5, head: 4, wings: -10, foreL: [6, 0], foreR: [8, 0], hindL: [4, 0], hindR: [6, 0] }, 'line'],
    [70, { at: [-25, 0] }, 'line'],
    [130, { at: [-14, 30], squash: -.1, pitch: -10, head: -6, ears: -14, wings: 40, tail: -14, foreL: [12, 12], foreR: [14, 14], hindL: [-16, 0], hindR: [-16, 2] }],
    [240, { at: [6, 42], squash: 0, pitch: 0, head: 0, wings: 10, foreL: [10, 10], foreR: [12, 12], hindL: [0, 14], hindR: [2, 14] }],
    [390, { at: [25, 0], squash: .02, pitch: 8, head: 6, ears: 16, wings: 30, tail: 14, foreL: [8, 0], foreR: [10, 0], hindL: [10, 4], hindR: [12, 4] }, 'in'],
  ],
  late: { head: 25, ears: 40 },
};

/** Swims through the air. */
export const gliding: PetMotion = {
  ms: 640,
  loop: true,
  travel: PACE * .64,
  keys: [
    [0, { ...rest, at: [0, 8], pitch: 8, squash: .05, head: -2, tail: -16, wings: 30 }],
    [160, { at: [3, 18], pitch: 0, squash: -.04, head: 2 }],
    [320, { at: [0, 14], pitch: -8, squash: .04, head: 4, tail: 16, wings: -24 }],
    [480, { at: [-3, 4], pitch: 0, squash: -.04, head: 0 }],
  ],
  late: { head: 50, tail: 60 },
};

/**
 * Only for attacks whose sole track is the eyes. Those with a shining gem write out `show`
 * themselves, since this returns the whole of it.
 */
const fierce = (from: number, to: number): PetMotion['show'] => ({ eyes: [[0, 'open'], [from, 'fierce'], [to, 'open']] });

/** The wiggle before the leap is what one waits for; some come back with a somersault. */
const leaping = (flip: 0 | -360): PetMotion => ({
  ms: 900,
  events: [[480, 'attack']],
  show: fierce(90, 700),
  keys: [
    [0, rest],
    [130, { at: [-14, 0], pitch: 15, squash: .07, head: 6, neck: [4, -10], tail: 22, ears: 22, wings: -10, foreL: [12, 0], foreR: [14, 0], hindL: [-2, 0], hindR: [-2, 0] }, 'out'],
    ...[190, 240, 290].map((ms, i): PetKey => [ms, { at: [-14 + (i % 2 ? 5 : -5), 0], tail: i % 2 ? 12 : 34 }, 'both']),
    [330, { at: [-22, 0], pitch: 17, squash: .12, tail: 26, foreL: [20, 0], foreR: [22, 0], hindL: [6, 0], hindR: [6, 0] }, 'out'],
    [410, { at: [30, 64], pitch: -20, squash: .14, head: -14, neck: [6, 2], ears: 30, wings: 50, foreL: [26, 20], foreR: [30, 22], hindL: [-30, 8], hindR: [-32, 6] }],
    [480, { at: [86, 34], pitch: 24, squash: .04, head: 20, neck: [12, 0], wings: -30, foreL: [22, 14], foreR: [26, 16], hindL: [-26, 20], hindR: [-28, 18] }, 'in'],
    [560, { at: [74, 46], pitch: -12, squash: -.08, head: -8, neck: [0, 0], flip: 0, wings: 30, foreL: [4, 12], foreR: [8, 14], hindL: [-4, 12], hindR: [-8, 14] }, 'out'],
    [740, { ...rest, at: [6, 0], flip, squash: .12, pitch: 4, head: 8, tail: 10 }, 'in'],
    [790, { squash: -.05, head: -4, at: [0, 0] }, 'out'],
    [900, { ...rest, flip }, 'both'],
  ],
});
/**
 * Without a turn: `flip` stays 0 from the recoil to the end.
 */
export const pounce = leaping(0);
/**
 * The turn happens between the recoil at 560, which pins `flip` to 0, and the landing at 740. The
 * last key keeps -360, set after `rest` is spread: it looks the same as 0, but going back to 0
 * would unroll the somersault during the last moments.
 */
export const somersault = leaping(-360);

/** Paws the ground, lowers the brow, and arrives. */
export const butt: PetMotion = {
  ms: 900,
  events: [[500, 'attack']],
  show: fierce(80, 720),
  keys: [
    [0, rest],
    [120, { pitch: 4, head: 10, foreL: [14, 14] }, 'out'],
    [200, { foreL: [-16, 0] }, 'in'],
    [270, { foreL: [14, 14] }, 'out'],
    [340, { at: [-22, 0], pitch: 10, squash: .1, head: 20, neck: [-6, -10], foreL: [10, 0], foreR: [22, 0], hindL: [8, 0], hindR: [8, 0], tail: 26 }, 'out'],
    [430, { at: [-26, 0], squash: .12, head: 23 }],
    [500, { at: [84, 8], pitch: 9, squash: .14, head: 24, neck: [16, -12], tail: -24, ears: 26, foreL: [18, 2], foreR: [24, 4], hindL: [-30, 4], hindR: [-34, 2] }, 'in'],
    [540, { at: [78, 4], squash: -.12, neck: [-8, -4] }, 'out'],
    [620, { at: [70, 0], pitch: 4, squash: .04, head: -4, neck: [0, 0], foreL: [0, 0], foreR: [0, 0], hindL: [0, 0], hindR: [0, 0] }, 'both'],
    [760, { at: [20, 16], pitch: -4, squash: -.05, head: 0, foreL: [0, 8], foreR: [0, 8], hindL: [0, 8], hindR: [0, 8] }, 'both'],
    [860, { ...rest, squash: .06 }, 'in'],
    [900, rest, 'out'],
  ],
};

/** Up, round, and down on it beak first. */
export const swoop: PetMotion = {
  ms: 900,
  events: [[480, 'attack']],
  show: fierce(80, 720),
  keys: [
    [0, rest],
    [130, { at: [-8, -4], squash: .12, head: 6, wings: -30 }, 'out'],
    [330, { at: [-30, 74], pitch: -24, squash: -.1, head: -10, wings: 66, tail: -20, hindL: [-6, 10], hindR: [-4, 10], foreL: [0, 8], foreR: [0, 8] }, 'out'],
    [420, { at: [-26, 80], pitch: -10, head: 0, wings: 74 }],
    [480, { at: [82, 14], pitch: 44, squash: .1, head: 34, neck: [8, 0], wings: -46, tail: 20, hindL: [-24, 24], hindR: [-20, 24] }, 'in'],
    [530, { at: [86, 8], squash: -.06, neck: [0, 0] }, 'out'],
    [640, { at: [52, 52], pitch: -14, squash: -.02, head: -6, wings: 50, hindL: [0, 8], hindR: [2, 8] }, 'both'],
    [800, { at: [6, 8], pitch: 0, head: 2, wings: -16 }, 'both'],
    [860, { ...rest, squash: .08, wings: 16 }, 'in'],
    [900, rest, 'out'],
  ],
};

/** Rears up and lets fly: one throw with all of its small body. */
const throwing = (ms: number): PetKey[] => [
  [ms - 70, { at: [-14, 6], pitch: -22, squash: -.03, head: -20, foreL: [10, 22], foreR: [16, 26] }, 'out'],
  [ms, { at: [12, 0], pitch: 8, squash: .07, head: 18, neck: [10, -2], foreL: [22, 4], foreR: [26, 6] }, 'in'],
  [ms + 50, { neck: [4, -4], head: 10 }, 'out'],
];
/**
 * throwing(450) adds keys at 380, 450 and 500, so the rearing at 360 must come before them and the
 * recovery at 620 after. The same throw spans 120 ms, which is why volley can repeat it every 180
 * ms without its keys crossing.
 */
export const toss: PetMotion = {
  ms: 800,
  events: [[450, 'attack']],
  show: fierce(80, 640),
  keys: [
    [0, rest],
    [140, { pitch: 10, squash: .1, head: 16, neck: [0, -8], tail: 14 }, 'out'],
    [360, { at: [-16, 6], pitch: -24, squash: -.04, head: -24, neck: [-4, 6], tail: -10, wings: 40, foreL: [10, 24], foreR: [16, 28] }, 'out'],
    ...throwing(450),
    [620, { at: [6, 0], pitch: 4, squash: .01, head: 6, neck: [2, -2], foreL: [8, 0], foreR: [10, 0], wings: 0 }, 'both'],
    [800, rest, 'both'],
  ],
};

/**
 * Gives the two halves of one glow: `slot` puts the shine into the picture and removes it, `fade`
 * sets its strength. Callers ask for each half separately and must pass the same three times to
 * both. With 200, 600, 900 it appears at 200 with strength 0, reaches .7 at 560 and 1 at the blow,
 * and has faded to 0 when it is taken away at 900. `from` must lie more than 40 ms before `hit`,
 * or the keys change order.
 */
const shining = (from: number, hit: number, to: number): Pick<PetMotion, 'fade'> & { slot: NonNullable<PetMotion['show']>[string] } => ({
  slot: [[0, null], [from, 'is'], [to, null]],
  fade: { shine: [[from, 0], [hit - 40, .7], [hit, 1], [to, 0]] },
});

/** The gem begins to shine, and it calls with its whole throat. */
export const call: PetMotion = {
  ms: 1100,
  events: [[600, 'attack']],
  show: { eyes: [[0, 'open'], [80, 'shut'], [560, 'fierce'], [900, 'open']], shine: shining(200, 600, 900).slot },
  fade: shining(200, 600, 900).fade,
  keys: [
    [0, rest],
    [320, { at: [-6, -2], pitch: 12, squash: .1, head: 24, neck: [-4, -10], tail: -10, ears: 16, wings: -20, foreL: [10, 0], foreR: [12, 0] }, 'out'],
    [500, { at: [-8, -2], squash: .13, head: 27 }],
    [600, { at: [2, 8], pitch: -22, squash: -.08, head: -34, neck: [2, 6], tail: 26, ears: 34, wings: 56, foreL: [16, 12], foreR: [20, 16], hindL: [0, 0], hindR: [0, 0] }, 'in'],
    ...[660, 720, 780].map((ms, i): PetKey => [ms, { pitch: i % 2 ? -22 : -18, head: i % 2 ? -33 : -28, wings: i % 2 ? 56 : 44 }, 'both']),
    [860, { at: [2, 7], pitch: -19, head: -31, foreL: [16, 10], foreR: [20, 14], tail: 22 }],
    [960, { ...rest, squash: .08, head: 8 }, 'in'],
    [1100, rest, 'both'],
  ],
};

/** Breathes in till it is round, and out till it is flat. */
export const breathe: PetMotion = {
  ms: 1300,
  events: [[600, 'attack']],
  show: { eyes: [[0, 'open'], [120, 'shut'], [580, 'fierce'], [1120, 'open']], shine: shining(160, 600, 1120).slot },
  fade: shining(160, 600, 1120).fade,
  keys: [
    [0, rest],
    [260, { at: [-10, 2], pitch: -8, squash: -.1, head: -14, neck: [-4, 6], ears: 10 }, 'out'],
    [520, { at: [-22, 4], pitch: -13, squash: -.15, head: -20, neck: [-8, 10], tail: 26, wings: 40, foreL: [6, 0], foreR: [8, 0] }, 'out'],
    [560, { at: [-24, 4], pitch: -14, head: -22 }],
    [600, { at: [10, -2], pitch: 8, squash: .13, head: 12, neck: [18, -6], ears: 36, tail: -20, wings: -20, foreL: [20, 0], foreR: [24, 0] }, 'in'],
    ...[680, 760, 840, 920, 1000].map((ms, i): PetKey => [ms, { at: [i % 2 ? 6 : 1, -2], head: i % 2 ? 12 : 9, squash: .12 - i * .012 }, 'both']),
    [1120, { at: [0, -2], squash: .05, head: 8, neck: [6, -4] }, 'both'],
    [1300, rest, 'both'],
  ],
};

/** Stands on its hind legs and comes down so that the road feels it. */
export const stamp: PetMotion = {
  ms: 1100,
  events: [[600, 'attack']],
  show: { eyes: [[0, 'open'], [160, 'fierce'], [920, 'open']], shine: shining(160, 600, 900).slot },
  fade: shining(160, 600, 900).fade,
  keys: [
    [0, rest],
    [160, { at: [-4, 0], pitch: 8, squash: .1, head: 10 }, 'out'],
    [420, { at: [-14, 18], pitch: -42, squash: -.06, head: -16, tail: 20, ears: 20, wings: 50, foreL: [22, 56], foreR: [30, 62], hindL: [10, 0], hindR: [12, 0] }, 'out'],
    [540, { at: [-16, 20], pitch: -46, head: -19, foreL: [20, 62], foreR: [28, 68] }],
    [600, { at: [10, -6], pitch: 9, squash: .16, head: 18, neck: [2, -10], tail: -20, ears: -20, wings: -20, foreL: [14, 0], foreR: [18, 0], hindL: [2, 0], hindR: [2, 0] }, 'in'],
    [650, { squash: -.05, at: [8, 5], head: 4, neck: [0, 0] }, 'out'],
    [730, { squash: .06, at: [8, 0], head: 10 }, 'in'],
    [880, { squash: .01, pitch: 3, head: 5 }, 'both'],
    [1100, rest, 'both'],
  ],
};

/** Three at once, so that they don't have to be told apart. */
export const volley: PetMotion = {
  ms: 1300,
  events: [[100, 'attackCount', 3], [600, 'attack'], [780, 'attack'], [960, 'attack']],
  show: { eyes: [[0, 'open'], [140, 'shut'], [500, 'fierce'], [1120, 'open']], shine: shining(160, 600, 1100).slot },
  fade: shining(160, 600, 1100).fade,
  keys: [
    [0, rest],
    [300, { at: [-6, -2], pitch: 10, squash: .13, head: 18, neck: [-6, -8] }, 'out'],
    ...[360, 420, 480].map((ms, i): PetKey => [ms, { at: [i % 2 ? -2 : -10, -2], tail: i % 2 ? 20 : -20 }, 'both']),
    ...throwing(600),
    ...throwing(780),
    ...throwing(960),
    [1120, { at: [6, 0], pitch: 3, squash: .02, head: 6, neck: [2, -2], foreL: [6, 0], foreR: [8, 0], tail: 0 }, 'both'],
    [1300, rest, 'both'],
  ],
};
