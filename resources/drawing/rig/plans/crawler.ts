import type { Bones } from '#drawing/rig/Bones';
import type { Ease, Key } from '#drawing/rig/Motion';
import type { BoneTable, Rig } from '#drawing/rig/Rig';

/** What can be steered in figures that scuttle: a low body, three pairs of legs, pincers or feelers, a tail of three links. */
export const crawlerControls = {
  /** The whole figure: forward, up. */
  at: [0, 0],
  /** Nose down above 0; wider and lower above 0. */
  pitch: 0,
  squash: 0,
  look: [0, 0],
  /** Pincers: raised above 0, and how far they stand open. */
  armL: 0,
  armR: 0,
  snap: 0,
  /** Turns of the three links of the tail from how it is drawn. */
  tail: [0, 0, 0],
  /** Steps of the legs from front to back, near and far: forward, up. */
  near1: [0, 0],
  near2: [0, 0],
  near3: [0, 0],
  far1: [0, 0],
  far2: [0, 0],
  far3: [0, 0],
};
export type Crawler = typeof crawlerControls;
const legs = ['near1', 'near2', 'near3', 'far1', 'far2', 'far3'] as const;

export interface Reach {
  /** Height of the body's middle. */
  height: number;
  /** Where the legs of a pair leave the body and where they stand, from front to back. */
  hips: readonly number[];
  feet: readonly number[];
  /** Upper and lower part of a leg. */
  thigh: number;
  shin: number;
}

/** The far legs stand a little higher and farther ahead on the picture. */
const FAR = [7, 6];

/** The body plan; a figure adds the bones "pupil", "arm_l", "arm_r", "snap_l", "snap_r" and "tail1" to "tail3" if it has them. */
export function crawler({
  height,
  hips,
  feet,
  thigh,
  shin,
}: Reach): Pick<Rig<Crawler>, 'bones' | 'controls' | 'solve'> {
  const bones: BoneTable = { root: [null, 0, 0], bone: ['root', 0, 0], body: ['bone', 0, -height] };
  legs.forEach((leg, i) => {
    bones[leg] = ['body', hips[i % 3] + (i > 2 ? FAR[0] : 0), 0];
    bones[`${leg}_low`] = [leg, 0, thigh];
    bones[`${leg}_end`] = [`${leg}_low`, 0, shin];
  });
  const solve = (figure: Bones, c: Crawler): void => {
    figure.shift('bone', c.at[0], -c.at[1]);
    figure.turn('body', c.pitch);
    figure.stretch('body', 1 + c.squash, 1 / (1 + c.squash));
    legs.forEach((leg, i) => {
      const [x, y] = c[leg];
      const far = i > 2;
      const goal = figure.at('bone', feet[i % 3] + x + (far ? FAR[0] : 0), -y - (far ? FAR[1] : 0));
      // knees point away from the body
      figure.reach(`${leg}_end`, goal, feet[i % 3] > hips[i % 3] ? -1 : 1);
    });
    if (figure.has('pupil')) figure.shift('pupil', c.look[0], c.look[1]);
    if (figure.has('arm_l')) {
      figure.turn('arm_l', -c.armL);
      figure.turn('arm_r', -c.armR);
      figure.turn('snap_l', -c.snap);
      figure.turn('snap_r', -c.snap);
    }
    if (figure.has('tail1')) {
      c.tail.forEach((turn, i) => {
        figure.turn(`tail${i + 1}`, turn);
      });
    }
  };
  return { bones, controls: crawlerControls, solve };
}

/** Three legs stand while the other three swing. `speed` in units of the drawing a second. */
export function scuttle(ms: number, speed: number, high = 14): Key<Crawler>[] {
  const stay = ms / 2;
  const half = (speed * stay) / 2000;
  return legs.flatMap((leg, i) => {
    const start = (i + (i > 2 ? 1 : 0)) % 2 ? ms / 2 : 0;
    const key = (after: number, x: number, y: number, ease: Ease = 'soft'): Key<Crawler> => [
      (start + after) % ms,
      { [leg]: [x, y] },
      ease,
    ];
    return [
      key(0, half, 0),
      key(stay, -half, 0, 'line'),
      key(stay + ms * 0.16, -half * 0.6, high),
      key(stay + ms * 0.34, half * 0.8, high),
    ];
  });
}
