/*
 * Defines the bones of an egg in its nest and builds the 2300 milliseconds in which it hatches.
 * The show tracks pick pictures and the keys move bones, both on the same clock: a new crack
 * appears 40 after each knock begins, and at 1690 the whole shell is exchanged for its two halves
 * in the same instant, so there is no moment without a shell.
 */
import type { Motion } from '#drawing/rig/Motion';
import { atRest, type PartPlace, thing } from '#drawing/rig/plans/thing';

export const body = thing({
  root: [null, 0, 0],
  nest: ['root', 0, 0],
  egg: ['root', 0, -18],
  top: ['egg', 0, -84],
  crack: ['egg', 0, 0],
  light: ['root', 0, -104],
  rays: ['root', 0, -104],
  flash: ['root', 0, -104],
});
type EggMotion = Motion<typeof body.controls>;

export type EggKind = 'plain' | 'waves' | 'star';

/** Wakes, knocks three times, and lets the light out. */
export function hatching(kind: EggKind): EggMotion {
  // Four keys, 90 apart, swing the egg by less each time and end at rest, with the nest following
  // faintly. rock(520, 9) turns it by 9, -7.2 and 3.6 and rests at 790. One knock takes 270, so
  // the last, from 1380, is over at 1650, before the shell opens at 1690.
  const rock = (ms: number, way: number): EggMotion['keys'][number][] => [
    [ms, { egg: [0, 0, way, 1, 1], nest: [0, 0, way * 0.15, 1, 1] }, 'out'],
    [ms + 90, { egg: [0, 0, -way * 0.8, 1, 1], nest: [0, 0, -way * 0.12, 1, 1] }, 'both'],
    [ms + 180, { egg: [0, 0, way * 0.4, 1, 1] }, 'both'],
    [ms + 270, { egg: atRest, nest: atRest }, 'both'],
  ];
  const small: PartPlace = [0, 0, 0, 0.1, 0.1];
  return {
    ms: 2300,
    show: {
      whole: [[0, kind], [1690, null]],
      lower: [[0, null], [1690, kind]],
      upper: [[0, null], [1690, kind]],
      crack: [[0, null], [560, 'one'], [1000, 'two'], [1420, 'three'], [1700, null]],
      light: [[0, null], [1420, 'is']],
      rays: [[0, null], [1700, 'is']],
      flash: [[0, null], [1960, 'is']],
    },
    fade: { light: [[1420, 0], [1700, 0.9]], rays: [[1700, 0], [1800, 1]], flash: [[1960, 0], [2200, 1]] },
    keys: [
      [0, { egg: [0, 120, -6, 0.96, 1.04], nest: atRest, top: atRest, light: [0, 0, 0, 0.5, 0.5], rays: small,
        flash: [0, 0, 0, 0.6, 0.6] }],
      [180, { egg: [0, 0, 0, 1.1, 0.9], nest: [0, -3, 0, 1.05, 0.92] }, 'in'],
      [270, { egg: [0, 8, 2, 0.97, 1.03], nest: atRest }, 'out'],
      [370, { egg: atRest }, 'in'],
      ...rock(520, 9),
      ...rock(960, -13),
      ...rock(1380, 17),
      [1690, { egg: [0, 0, 0, 1.12, 0.88], top: atRest, light: [0, 0, 0, 1, 1] }, 'out'],
      [1780, { egg: [0, 0, 0, 0.95, 1.06], top: [-30, 90, -24, 1, 1], rays: [0, 0, 10, 1, 1],
        light: [0, 0, 0, 1.4, 1.4] }, 'out'],
      [2300, { egg: atRest, top: [-130, 180, -150, 0.9, 0.9], rays: [0, 0, 40, 1.25, 1.25], light: [0, 0, 0, 1.8, 1.8],
        flash: [0, 0, 0, 3, 3] }],
    ],
  };
}
