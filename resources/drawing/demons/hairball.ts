/*
 * Draws a rolling ball of hair with one eye, a lost comb and a loose strand. The stubby skeleton
 * supplies the bones and the whole pose, as there is no solve here. Comb, eye and strand hang from
 * the core and follow the ball, with the pupil under the eye, while the dust hangs from the root.
 * The shaggy outline is computed, and the other shapes are fixed paths.
 */
import { ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { type Stubby, stubby } from '#drawing/rig/plans/stubby';
import { part, type Rig } from '#drawing/rig/Rig';
import { motions, SCALE } from './motions/hairball';

/**
 * Both feet are set to 0, and no foot is drawn among the parts.
 */
const body = stubby({ seat: 0, middle: 84, feet: [0, 0] });
/**
 * Shared by ball, fringe and strand, so that the fringe over the eye blends into the ball behind
 * it.
 */
const hair: Material = ['#98a4f0', '#4d52a0', '#26245a'];
const white: Material = ['#fffdf0', '#ffe88a', '#d89a4a'];
const lid = 'M-36,0C-26,-26 28,-26 38,2C28,28 -26,28 -36,0Z';

/** Tufts round a circle, each a little bent the way it rolls. */
const tufts = (count: number, inner: number, outer: number) => {
  // One path piece per tuft. Each ends at share 1 on the inner radius, which is where the next one
  // begins, so the outline has no breaks.
  const points = Array.from({ length: count }, (_, i) => {
    // Share is the position within one tuft, from 0 at its start to 1 at its end; radius is
    // measured from the centre of the ball.
    const at = (share: number, radius: number) => {
      // With 14 tufts each takes about 25.7 degrees.
      const angle = ((i + share) / count) * 2 * Math.PI;
      return `${(Math.cos(angle) * radius).toFixed(1)},${(Math.sin(angle) * radius).toFixed(1)}`;
    };
    // A fixed list makes the tips uneven but the same on every drawing. For an outer radius of 94
    // the first five reach 98, 85, 104, 91 and 95, then the row repeats.
    const far = outer + [4, -9, 10, -3, 1][i % 5];
    // Two curves: out to the tip, then back in. The tip lies at 0.62 instead of the middle, so
    // every tuft leans the same way round, and the second curve leaves straight inwards, which
    // keeps the point sharp.
    return `C${at(0.1, inner + 8)} ${at(0.3, far - 4)} ${at(0.62, far)}C${at(0.62, far - 8)} ${at(0.8, inner + 2)} ${at(1, inner)}`;
  });
  // The path starts at angle 0 on the inner radius, where the last tuft also ends.
  return `M${inner},0${points.join('')}Z`;
};

/** Three hundred years of bath water, and one comb that was never found. */
export const hairball: Rig<Stubby> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    comb: ['core', 34, -58],
    eye: ['core', 16, 4],
    pupil: ['eye', 4, 0],
    strand: ['core', -66, -34],
    dust: ['root', 0, 0],
  },
  parts: {
    dust: {
      bone: 'dust',
      show: null,
      pictures: {
        // Each row is x, y and half width; the height is 0.7 of that, so 20 gives 14.
        is: () =>
          [
            [-92, -14, 20],
            [-120, -8, 12],
            [90, -12, 17],
            [116, -7, 10],
          ]
            .map(([x, y, size]) => oval(x, y, size, size * 0.7, '#c9c4f0', 0.55))
            .join(''),
      },
    },
    strand: part('strand', () =>
      paint('M10,10C-10,2 -34,4 -48,-14C-54,-28 -44,-40 -32,-36C-38,-28 -34,-20 -24,-18C-8,-16 6,-10 16,-2Z', hair, {
        size: 0.5,
      }),
    ),
    comb: part('comb', () =>
      place(
        0,
        0,
        28,
        1,
        paint('M-30,-46H30L26,-22H20V8H12V-20H6V8H-2V-20H-8V8H-16V-22H-26Z', 'gold', {
          size: 0.5,
          inside: line('M-20,-35H20', 3.5, '#a65a22') + oval(0, -35, 6, 6, '#d93a33'),
        }),
      ),
    ),
    ball: part('core', () =>
      paint(tufts(14, 68, 94), hair, {
        outline: 6,
        shade: [12, -12],
        deep: true,
        inside:
          line(
            'M-58,20C-60,-16 -34,-48 0,-52M-44,40C-56,10 -40,-24 -10,-34M-20,56C10,64 44,46 56,14M-6,42C16,46 36,36 44,20M50,-30C58,-16 60,-4 58,6M10,-64C24,-62 36,-54 44,-44',
            4.5,
            '#6a74c8',
            0.9,
          ) + line('M-48,-6C-44,-28 -26,-42 -6,-44M-4,54C20,56 42,40 50,18', 3.5, '#c4ccff', 0.8),
      }),
    ),
    eye: {
      bone: 'eye',
      show: 'open',
      pictures: {
        // The pupil is not in this picture: it is a part of its own, listed after the eye.
        open: () => paint(lid, white, { shade: [0, 7], moon: false }),
        angry: () => paint('M-38,-6C-14,-10 18,-22 40,-4C30,28 -28,28 -38,-6Z', white, { shade: [0, 7], moon: false }),
        // A closed lid with three short lashes below it.
        shut: () => line('M-34,2C-18,16 18,16 36,4M-22,12L-28,22M2,16V27M26,12L32,22', 6),
      },
    },
    pupil: part('pupil', () => oval(0, 0, 12, 16, ink) + oval(0, 4, 7, 9, '#d9582a') + oval(5, -6, 4.5, 4.5, '#fff')),
    fringe: part('core', () =>
      paint(
        'M-34,-36C-16,-52 40,-52 62,-26C52,-30 46,-28 40,-18C36,-28 26,-30 16,-20C10,-30 -4,-30 -12,-18C-16,-28 -26,-32 -34,-36Z',
        hair,
        {
          outline: 4.5,
          size: 0.5,
        },
      ),
    ),
  },
  order: 'dust strand comb ball eye pupil fringe',
  springs: { strand: { hz: 2.6, damp: 0.2, tip: [-44, -18], air: 3, limit: [-50, 50] } },
  motions,
};
