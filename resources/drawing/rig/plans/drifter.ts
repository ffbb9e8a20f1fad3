import type { Bones } from '#drawing/rig/Bones';
import type { BoneTable, Rig } from '#drawing/rig/Rig';

/** What can be steered in ghosts: a robe that hangs in the air, a head in its hood, two arms, no feet. */
export const drifterControls = {
  /** The whole figure: forward, up. */
  at: [0, 0],
  /** Forward lean and squash of the robe: wider above 0, taller below. */
  tilt: 0,
  squash: 0,
  /** Tilt of the head against the ground, and how far the face looks ahead. */
  head: 0,
  look: 0,
  /** Turns the near shoulder forward. */
  twist: 0,
  /** Near and far hand: direction from the shoulder against the ground, share of the arm's length. */
  handL: [14, 0.8],
  handR: [40, 0.75],
  /** Where the things in both hands point. */
  heldL: 118,
  heldR: 118,
};
export type Drifter = typeof drifterControls;

export interface Cut {
  /** Height of the middle of the robe, round which it tilts. */
  hover: number;
  /** From the middle of the robe. */
  shoulders: readonly [near: readonly [number, number], far: readonly [number, number]];
  arm: number;
  fore: number;
  neck: readonly [number, number];
}

/** The body plan of everything that drifts. */
export function drifter({
  hover,
  shoulders: [near, far],
  arm,
  fore,
  neck,
}: Cut): Pick<Rig<Drifter>, 'bones' | 'controls' | 'solve'> {
  const bones: BoneTable = {
    root: [null, 0, 0],
    bone: ['root', 0, -hover],
    body: ['bone', 0, 0],
    head: ['body', ...neck],
    face: ['head', 0, 0],
    arm_r: ['body', ...far],
    fore_r: ['arm_r', 0, arm],
    hand_r: ['fore_r', 0, fore],
    held_r: ['hand_r', 0, 0],
    arm_l: ['body', ...near],
    fore_l: ['arm_l', 0, arm],
    hand_l: ['fore_l', 0, fore],
    held_l: ['hand_l', 0, 0],
  };
  return { bones, controls: drifterControls, solve: solveDrifter };
}

function solveDrifter(bones: Bones, c: Drifter): void {
  bones.shift('bone', c.at[0], -c.at[1]);
  bones.turn('body', c.tilt);
  bones.stretch('body', 1 + c.squash, 1 / (1 + c.squash));
  bones.turn('head', c.head - c.tilt);
  bones.shift('face', c.look, 0);
  bones.shift('arm_l', c.twist, 0);
  bones.shift('arm_r', -c.twist * 0.8, 0);
  bones.point('hand_l', [c.handL[0] + c.tilt, c.handL[1]]);
  bones.point('hand_r', [c.handR[0] + c.tilt, c.handR[1]]);
  bones.aim('held_l', c.heldL);
  bones.aim('held_r', c.heldR);
}
