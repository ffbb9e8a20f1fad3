import { radians } from '#drawing/rig/angles';
import type { Bones } from '#drawing/rig/Bones';
import type { Ease, Key } from '#drawing/rig/Motion';
import type { BoneTable, Rig } from '#drawing/rig/Rig';

/** What can be steered in everyone who walks upright. Lengths in units of the drawing; forward and up count positive. */
export const bipedControls = {
  /** The whole figure: forward, up, turn. */
  all: [0, 0, 0],
  /** Wider and lower above 0, narrower and taller below. */
  squash: 0,
  /** Degrees of a spin on the spot: 0 faces forward, 180 away. */
  spin: 0,
  /** Degrees of a somersault round the middle, forward above 0. */
  flip: 0,
  hip: [0, 0],
  /** Forward lean of the trunk and tilt of the head, both against the ground. */
  lean: 4,
  head: 0,
  /** Turns the near shoulder forward, and the face to the front. */
  twist: 0,
  look: 0,
  /** Near and far hand: direction from the shoulder against the ground, share of the arm's length. */
  handL: [28, 0.8],
  handR: [70, 0.62],
  /** Where the weapon points. */
  blade: 118,
  /** Length of the blade; above 1 for the moment of a blow. */
  long: 1,
  /** Far hand on the weapon, 0 to 1, and how far from the near one. */
  grip: 0,
  gripAt: 40,
  /** Slides the weapon through the near hand. */
  slide: 0,
  /** Ankles from their places below the hips, then the roll over the ball (above 0) or the heel. */
  footL: [-14, 0, 0],
  footR: [20, 0, 0],
};
export type Biped = typeof bipedControls;

/** What differs between a child and a giant. Joints count from the waist, y down as in the drawing. */
export interface Build {
  /** Height of the waist. Poses are made for 102 and grow with it. */
  waist: number;
  hips: readonly [near: number, far: number];
  thigh: number;
  shin: number;
  /** Height of the ankle; ball and heel of the foot before and behind it. */
  ankle: number;
  ball: number;
  heel: number;
  shoulders: readonly [near: readonly [number, number], far: readonly [number, number]];
  arm: number;
  fore: number;
  neck: readonly [number, number];
}
export const child: Build = {
  waist: 102,
  hips: [-10, 12],
  thigh: 46,
  shin: 42,
  ankle: 16,
  ball: 36,
  heel: -14,
  shoulders: [
    [-30, -62],
    [30, -64],
  ],
  arm: 36,
  fore: 56,
  neck: [2, -76],
};

/** The far foot stands a little higher on the picture. */
const FAR = 5;

/** The body plan of everyone who walks upright. */
export function biped(build: Build): Pick<Rig<Biped>, 'bones' | 'controls' | 'solve'> {
  const { hips, ankle } = build;
  const size = build.waist / child.waist;
  const ball = [build.ball, ankle];
  const heel = [build.heel, ankle];
  const solve = (bones: Bones, c: Biped): void => {
    moveWhole(bones, c, size, build.waist * 1.2);
    bones.shift('bone2', c.hip[0] * size, -c.hip[1] * size);
    bones.turn('body', c.lean);
    bones.turn('head', c.head - c.lean);
    bones.shift('face', c.look * size, 0);
    bones.shift('arm_l', c.twist * size, Math.abs(c.twist) * 0.1 * size);
    bones.shift('arm_r', -c.twist * 0.8 * size, 0);

    // the pelvis turns with the leading leg
    const step = (c.footL[0] - c.footR[0]) * 0.08 * size;
    bones.shift('thigh_l', step, 0);
    bones.shift('thigh_r', -step, 0);
    const ankleAt = (hip: number, [x, y, roll]: readonly number[]) => [hip + x * size, -ankle - y * size, roll];
    bones.stand('foot_l', 'bone', ankleAt(hips[0] + 10 * size, c.footL), ball, heel);
    bones.stand('foot_r', 'bone', ankleAt(hips[1] - 12 * size, [c.footR[0], c.footR[1] + FAR, c.footR[2]]), ball, heel);

    // a somersault takes the arms along, leaning does not
    const bow = c.lean + c.all[2];
    bones.point('hand_l', [c.handL[0] + bow, c.handL[1]]);
    bones.aim('weapon', c.blade - c.flip);
    bones.stretch('weapon', 1 / Math.sqrt(c.long), c.long);
    bones.slide('weapon', c.slide * size);
    bones.point('hand_r', [c.handR[0] + bow, c.handR[1]]);
    if (c.grip > 0) {
      const free = bones.at('hand_r');
      const held = bones.at('weapon', 0, -c.gripAt * size);
      const between = free.map((from, i) => from + (held[i] - from) * c.grip);
      bones.reach('hand_r', between, 1);
    }
  };
  return { bones: boneTable(build), controls: bipedControls, solve };
}

function boneTable({ waist, hips, thigh, shin, shoulders: [near, far], arm, fore, neck }: Build): BoneTable {
  return {
    root: [null, 0, 0],
    bone: ['root', 0, 0],
    bone2: ['bone', 0, -waist],
    body: ['bone2', 0, 0],
    head: ['body', ...neck],
    face: ['head', 0, 0],
    arm_r: ['body', ...far],
    fore_r: ['arm_r', 0, arm],
    hand_r: ['fore_r', 0, fore],
    arm_l: ['body', ...near],
    fore_l: ['arm_l', 0, arm],
    hand_l: ['fore_l', 0, fore],
    weapon: ['hand_l', 0, 2],
    thigh_r: ['bone2', hips[1], 2],
    shin_r: ['thigh_r', 0, thigh],
    foot_r: ['shin_r', 0, shin],
    thigh_l: ['bone2', hips[0], 2],
    shin_l: ['thigh_l', 0, thigh],
    foot_l: ['shin_l', 0, shin],
  };
}

function moveWhole(bones: Bones, c: Biped, size: number, middle: number): void {
  if (c.flip) {
    bones.turn('bone', c.flip);
    bones.shift('bone', -Math.sin(radians(c.flip)) * middle, Math.cos(radians(c.flip)) * middle - middle);
  }
  bones.shift('bone', c.all[0] * size, -c.all[1] * size);
  bones.turn('bone', c.all[2]);
  bones.stretch('bone', widthInSpin(c.spin) * (1 + c.squash), 1 / (1 + c.squash));
}

/** A round figure is nearly as deep as it is wide: a spin narrows it only a little before it flips. */
function widthInSpin(spin: number): number {
  const cos = Math.cos(radians(spin));
  return Math.sign(cos || 1) * (0.82 + 0.18 * Math.abs(cos));
}

export interface Gait {
  ms: number;
  /** Ground covered in a second, in units of the drawing. */
  speed: number;
  /** Share of the cycle that a foot stays on the ground. */
  ground: number;
  /** Where it lands before the hips. */
  land: number;
  /** Its way through the air: share of the flight, forward, up, roll. */
  air: readonly (readonly [share: number, x: number, y: number, roll: number])[];
  /** Roll when it lands and when it leaves. */
  roll: readonly [land: number, leave: number];
}

/** Both feet, half a cycle apart: on the ground they move back exactly as fast as the ground does. */
export function gait({ ms, speed, ground, land, air, roll }: Gait): Key<Biped>[] {
  const stay = ms * ground;
  const foot = (name: 'footL' | 'footR', start: number): Key<Biped>[] => {
    const key = (after: number, x: number, y: number, turn: number, ease: Ease): Key<Biped> => [
      (start + after) % ms,
      { [name]: [x, y, turn] },
      ease,
    ];
    const onGround = (share: number, turn: number, ease: Ease) =>
      key(stay * share, land - (speed * stay * share) / 1000, 0, turn, ease);
    return [
      onGround(0, roll[0], 'soft'),
      onGround(0.2, 0, 'line'),
      onGround(0.55, 0, 'line'),
      onGround(1, roll[1], 'line'),
      ...air.map(([share, x, y, turn]) => key(stay + (ms - stay) * share, x, y, turn, 'soft')),
    ];
  };
  return [...foot('footR', 0), ...foot('footL', ms / 2)];
}
