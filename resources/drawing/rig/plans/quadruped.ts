import { radians } from '#drawing/rig/angles';
import type { Bones } from '#drawing/rig/Bones';
import type { Ease, Key, Pose } from '#drawing/rig/Motion';

/** What can be steered in four-legged figures: short legs of one piece, a body that stretches, a head that acts. */
export const quadrupedControls = {
  /** The whole figure: forward, up. */
  at: [0, 0],
  /** Degrees of a somersault round the middle, forward above 0. */
  flip: 0,
  /** Nose down above 0; longer and lower above 0. */
  pitch: 0,
  squash: 0,
  /** Nod against the ground, and stretched neck: forward, up. */
  head: 0,
  neck: [0, 0],
  /** Raises the tails, and the ears. */
  tail: 0,
  ears: 0,
  /** Feet from their places under the shoulders and hips: forward, up. */
  foreL: [0, 0],
  foreR: [0, 0],
  hindL: [0, 0],
  hindR: [0, 0],
};
export type Quadruped = typeof quadrupedControls;

export interface Frame {
  /** Height of the joints and length of the legs. */
  leg: number;
  /** Where the legs join the body. */
  joints: Record<Foot, number>;
  /** Height of the middle, round which it turns over. */
  middle: number;
}
type Foot = 'foreL' | 'foreR' | 'hindL' | 'hindR';
const legs: Record<Foot, string> = { foreL: 'fore_l', foreR: 'fore_r', hindL: 'hind_l', hindR: 'hind_r' };

/** The far feet stand a little higher on the picture. */
const FAR = 4;

/** The body plan: bones "bone" > "body" with "head", and as many of the ears and legs as it has. Tails belong to the figure. */
export function solveQuadruped(bones: Bones, c: Quadruped, { leg, joints, middle }: Frame): void {
  const over = radians(c.flip);
  bones.shift('bone', c.at[0] - Math.sin(over) * middle, Math.cos(over) * middle - middle - c.at[1]);
  bones.turn('bone', c.flip);
  bones.turn('body', c.pitch);
  bones.stretch('body', 1 + c.squash, 1 / (1 + c.squash));
  bones.shift('head', c.neck[0], -c.neck[1]);
  bones.turn('head', c.head - c.pitch);
  if (bones.has('ear_l')) {
    bones.turn('ear_l', c.ears);
    bones.turn('ear_r', c.ears * 0.7);
  }
  for (const foot of Object.keys(legs) as Foot[]) {
    if (!bones.has(legs[foot])) continue;
    const [x, y] = c[foot];
    const far = foot.endsWith('R') ? FAR : 0;
    bones.stilt(legs[foot], leg, bones.at('bone', joints[foot] + x, -y - far));
  }
}

/** A bound: hind legs push together, then the fore legs catch; on the ground every foot keeps up with it. */
export function bound(ms: number, speed: number, ground: number): Key<Quadruped>[] {
  const stay = ms * ground;
  const way = (speed * stay) / 1000;
  const foot = (name: Foot, phase: number, lead: number): Key<Quadruped>[] => {
    const key = (after: number, x: number, y: number, ease: Ease = 'soft'): Key<Quadruped> => [
      (phase * ms + after) % ms,
      { [name]: [x, y] },
      ease,
    ];
    const inAir = (share: number) => stay + (ms - stay) * share;
    return [
      key(0, way / 2 + lead, 0),
      key(stay, -way / 2 + lead, 0, 'line'),
      key(inAir(0.25), -way / 2 - 18, 14),
      key(inAir(0.6), 6, 20),
      key(inAir(0.86), way / 2 + 20, 10),
    ];
  };
  return [...foot('hindL', 0, 4), ...foot('hindR', 0.07, 8), ...foot('foreL', 0.5, 2), ...foot('foreR', 0.43, 6)];
}

/** On all four feet, at rest. */
export const standing: Pose<Quadruped> = quadrupedControls;
