import type { Key, Motion, Pose } from '#drawing/rig/Motion';
import { bipedControls } from '#drawing/rig/plans/biped';

/** What can be steered in the hero and his partners. */
export const heroControls = {
  ...bipedControls,
  /** Where the thing in the far hand points. */
  charm: 200,
  /** Where the orb floats, from the near hand: forward, up. */
  orb: [52, 40],
  /** Hem gathered up by running or jumping, 0 to 1. */
  hem: 0,
  /** Lays the hair aside, for who lies on the ground. */
  hair: 0,
};
export type HeroControls = typeof heroControls;
export type HeroMotion = Motion<HeroControls>;
export type HeroPose = Pose<HeroControls>;
export type HeroKey = Key<HeroControls>;

/** The ground that a battle covers in a second, in units of the drawing. */
export const SPEED = 180 / 0.72;

/** Both feet carry, nothing is distorted: every pose on the ground says so, or the leap before it would go on. */
export const ground: HeroPose = { all: [0, 0, 0], squash: 0, hem: 0 };
export const stand: HeroPose = {
  ...ground,
  hip: [0, 0],
  lean: 4,
  head: 0,
  twist: 0,
  look: 0,
  footL: [-14, 0, 0],
  footR: [20, 0, 0],
};

/** Ready for a fight: what all blades start and end in. */
export const guard: HeroPose = {
  ...stand,
  handL: [24, 0.8],
  handR: [66, 0.62],
  blade: 118,
  long: 1,
  grip: 0,
  slide: 0,
};
/** The same, said so that the arm swings back under the shoulder and not past the face. */
export const guardBelow: HeroPose = { ...guard, handL: [384, 0.8] };

/** Weight on the near foot behind, the far hand aims. */
export const cocked: HeroPose = {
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

/** A full lunge at the moment of the blow, and the weight going through. */
export const lunge: HeroPose = {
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
export const through: HeroPose = {
  ...ground,
  hip: [34, -24],
  lean: 26,
  head: 6,
  twist: 24,
  handR: [-76, 0.76],
  footL: [-36, 0, 40],
  footR: [54, 0, 0],
};

/** Gathers for a leap, and lands from one. */
export const crouch: HeroPose = {
  ...ground,
  hip: [0, -36],
  lean: 18,
  head: 4,
  hem: 0.2,
  footL: [-26, 0, 0],
  footR: [28, 0, 0],
};

/** The near arm with all it holds passes behind the head. */
export const overhead = [
  'arm_l weapon weapon_tailsman_l charm hand_l sleeve_l',
  'head',
] as const;

/** Looks angry and shouts for a while. */
export const shout = (from: number, to: number): HeroMotion['show'] => ({
  face: [[0, 'calm'], [from, 'fierce'], [to, 'calm']],
});

/** Turns on the spot, and head and back seen from behind in the middle of each turn. */
export const whirl = (from: number, to: number, turns: number): HeroKey[] => [
  [from, { spin: 0 }],
  [to, { spin: 360 * turns }, 'line'],
];
export function backs(from: number, to: number, turns: number): HeroMotion['show'] {
  const turn = (to - from) / turns;
  const seen = Array.from({ length: turns }, (_, i) => [
    [from + turn * (i + 0.25), 'away'] as const,
    [from + turn * (i + 0.75), 'is'] as const,
  ]);
  const track = [[0, 'is'] as const, ...seen.flat()];
  return { fringe: track, torso: track };
}

const arms = ['handL', 'handR', 'blade', 'charm', 'grip', 'slide', 'orb'];

/** The same motion with other arms. */
export function withArms(motion: HeroMotion, keys: HeroKey[], more: Partial<HeroMotion> = {}): HeroMotion {
  const legs = motion.keys.map(([ms, pose, ease]): HeroKey => {
    const rest = Object.entries(pose).filter(([control]) => !arms.includes(control));
    return [ms, Object.fromEntries(rest), ease];
  });
  return { ...motion, keys: [...legs, ...keys], ...more };
}
