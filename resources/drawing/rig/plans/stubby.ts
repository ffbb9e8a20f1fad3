import type { Bones } from '#drawing/rig/Bones';
import type { Ease, Key } from '#drawing/rig/Motion';
import type { BoneTable, Rig } from '#drawing/rig/Rig';

/** What can be steered in things that came alive: the object itself, a lid, an eye, stub feet, perhaps arms. */
export const stubbyControls = {
  /** The whole figure: forward, up. */
  at: [0, 0],
  /** Forward lean over the feet, and turns round the middle of the object. */
  tilt: 0,
  roll: 0,
  squash: 0,
  /** Opens whatever it shuts with: degrees. */
  lid: 0,
  /** Where the eye looks. */
  look: [0, 0],
  /** Arms of one piece: 0 hang down, 90 point forward, 180 up. */
  armL: 0,
  armR: 0,
  /** Feet from their places: forward, up, roll. */
  footL: [0, 0, 0],
  footR: [0, 0, 0],
  /** 0: the feet stand on the ground; 1: they hang on the object wherever it goes. */
  hang: 0,
};
export type Stubby = typeof stubbyControls;

export interface Stand {
  /** Height at which the object sits on its feet, and height of its middle above that. */
  seat: number;
  middle: number;
  feet: readonly [near: number, far: number];
}

/** The body plan; a figure adds the bones "lid", "pupil", "arm_l" and "arm_r" below "core" if it has them. */
export function stubby({ seat, middle, feet: [near, far] }: Stand): Pick<Rig<Stubby>, 'bones' | 'controls' | 'solve'> {
  const bones: BoneTable = {
    root: [null, 0, 0],
    bone: ['root', 0, 0],
    foot_r: ['bone', far, -4],
    foot_l: ['bone', near, 0],
    body: ['bone', 0, -seat],
    core: ['body', 0, -middle],
  };
  const solve = (figure: Bones, c: Stubby): void => {
    steer(figure, c);
    place(figure, 'foot_l', near, seat, c.footL, c);
    place(figure, 'foot_r', far, seat + 4, c.footR, c);
  };
  return { bones, controls: stubbyControls, solve };
}

function steer(bones: Bones, c: Stubby): void {
  bones.shift('bone', c.at[0], -c.at[1]);
  bones.stretch('bone', 1 + c.squash, 1 / (1 + c.squash));
  bones.turn('body', c.tilt);
  bones.turn('core', c.roll);
  if (bones.has('lid')) bones.turn('lid', -c.lid);
  if (bones.has('pupil')) bones.shift('pupil', c.look[0], c.look[1]);
  if (bones.has('arm_l')) bones.turn('arm_l', -c.armL);
  if (bones.has('arm_r')) bones.turn('arm_r', -c.armR);
}

/** Puts a foot between its place on the ground and the one where the object carries it. */
function place(bones: Bones, foot: string, under: number, seat: number, [x, y, roll]: readonly number[], c: Stubby) {
  const standing = bones.at('bone', under + x, -y);
  const carried = bones.at('body', under + x, seat - 4 - y);
  bones.pin(
    foot,
    standing.map((value, i) => value + (carried[i] - value) * c.hang),
  );
  bones.turn(foot, roll + c.tilt * c.hang);
}

/** Both stub feet, half a cycle apart; on the ground they keep up with it. `speed` in units of the drawing a second. */
export function trot(ms: number, speed: number, ground = 0.56, high = 12): Key<Stubby>[] {
  const stay = ms * ground;
  const half = (speed * stay) / 2000;
  const foot = (name: 'footL' | 'footR', start: number): Key<Stubby>[] => {
    const key = (after: number, x: number, y: number, roll: number, ease: Ease = 'soft'): Key<Stubby> => [
      (start + after) % ms,
      { [name]: [x, y, roll] },
      ease,
    ];
    return [
      key(0, half, 0, 0),
      key(stay, -half, 0, 0, 'line'),
      key(stay + (ms - stay) * 0.3, -half * 0.9, high * 0.8, 26),
      key(stay + (ms - stay) * 0.7, half * 0.8, high, -14),
    ];
  };
  return [...foot('footR', 0), ...foot('footL', ms / 2)];
}
