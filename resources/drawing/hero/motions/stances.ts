/*
 * Loops for standing, running and walking, and variants of idle and walk for who carries a bell,
 * papers or an orb. A variant keeps the legs, face and delays of its loop, drops the arm controls
 * and gets three arm keys instead: pose, sway at half time, pose again, so the loop closes. The
 * carrying poses are exported because the orb and paper attacks build their resting pose from
 * them.
 */
import { gait } from '#drawing/rig/plans/biped';
import { guard, type HeroMotion, type HeroPose, SPEED, withArms } from './poses';

/** Breathes twice, blinks once; the blade is the last to follow. */
export const idle: HeroMotion = {
  ms: 3200,
  loop: true,
  show: { face: [[0, 'calm'], [2150, 'blink'], [2260, 'calm']] },
  keys: [
    [0, guard],
    [700, { hip: [0, -6], lean: 6, head: 2, handL: [20, .78], blade: 114, handR: [61, .6] }],
    [1600, { hip: [2, 0], lean: 3, head: -1, look: 2, handL: [27, .81], blade: 120, handR: [69, .64] }],
    [2300, { hip: [1, -6], lean: 6, head: 2, look: 1, handL: [21, .78], blade: 115, handR: [62, .6] }],
    [3200, guard],
  ],
  late: { head: 90, handL: 60, handR: 120, blade: 140 },
};

/** Long low leaps; the blade trails behind. */
export const run: HeroMotion = {
  ms: 560,
  loop: true,
  travel: 180 * 0.56,
  keys: [
    ...gait({
      ms: 560, speed: SPEED, ground: .28, land: 30, roll: [-18, 56],
      air: [[.16, -62, 16, 82], [.4, -64, 44, 108], [.62, 10, 44, 44], [.78, 74, 32, -6], [.93, 60, 8, -24]],
    }),
    [0, { hem: .9, hip: [10, 0], lean: 15, head: 2, twist: 20, handR: [-60, .7], handL: [-74, .86], blade: 256 }],
    [75, { hip: [8, -16], lean: 23, head: 8, squash: .045 }],
    [222, { hip: [11, 15], lean: 15, head: 1, squash: -.03 }],
    [280, { hip: [10, 0], lean: 17, head: 2, twist: -16, handR: [88, .86], handL: [-56, .9], blade: 280 }],
    [355, { hip: [8, -16], lean: 26, head: 8, squash: .045 }],
    [502, { hip: [11, 15], lean: 17, head: 1, squash: -.03 }],
  ],
  late: { blade: 45, head: 35, handL: 20 },
};

/**
 * Two steps of 300 ms: the hip heights -5, -10, 5 come twice, while twist and far arm change
 * sides. The length stands in ms, in gait and in travel, and all three must agree: 250 units a
 * second for 0.6 s is 150, times 0.72 is 108, the travel.
 */
export const walk: HeroMotion = {
  ms: 600,
  loop: true,
  travel: 180 * 0.6,
  keys: [
    ...gait({
      ms: 600, speed: SPEED, ground: .54, land: 42, roll: [-26, 46],
      air: [[.3, -36, 18, 64], [.6, 14, 22, 24], [.86, 54, 10, -24]],
    }),
    [0, { hem: .5, hip: [3, -5], lean: 9, head: 2, twist: 12, handR: [-35, .72], handL: [35, .8], blade: 112 }],
    [60, { hip: [3, -10] }],
    [210, { hip: [3, 5] }],
    [300, { hip: [3, -5], lean: 10, head: 2, twist: -10, handR: [64, .78], handL: [10, .84], blade: 104 }],
    [360, { hip: [3, -10] }],
    [510, { hip: [3, 5] }],
  ],
  late: { blade: 40, head: 30, handL: 20 },
};

/** The far hand holds the bell out, the near one rests at the belt. */
export const bellUp: HeroPose = { handL: [4, .72], handR: [72, .98], charm: 180, twist: -6 };
/** Both hands hold papers. */
export const papersUp: HeroPose = { handL: [40, .82], handR: [84, .74], blade: 206, charm: 150 };
/** The orb floats before the open hand. */
export const orbUp: HeroPose = { handL: [38, .84], handR: [4, .7], blade: 180, orb: [60, 34] };

/** The same legs under other arms, which sway between a pose and a little less of it. */
const carrying = (motion: HeroMotion, pose: HeroPose, sway: HeroPose): HeroMotion =>
  withArms(motion, [[0, pose], [motion.ms / 2, sway], [motion.ms, pose]]);

/**
 * The sway falls at 1600, half of idle.
 */
export const idleBell = carrying(idle, bellUp, { ...bellUp, handL: [0, .74], handR: [67, .97], charm: 188 });
export const walkBell = carrying(walk, bellUp, { ...bellUp, handL: [-34, .84], handR: [66, .95], charm: 194 });
export const idlePapers = carrying(idle, papersUp, { ...papersUp, handL: [36, .8], charm: 156 });
/**
 * The sway names all four controls of papersUp, so it needs no spread.
 */
export const walkPapers = carrying(walk, papersUp, { handL: [28, .84], handR: [60, .8], blade: 200, charm: 158 });
/**
 * The orb rises from 34 to 48 by 1600 and sinks again.
 */
export const idleOrb = carrying(idle, orbUp, { ...orbUp, handL: [33, .82], orb: [64, 48] });
export const walkOrb = carrying(walk, orbUp, { ...orbUp, handL: [20, .86], handR: [-34, .8], orb: [70, 44] });
