/*
 * Draws a spider made of sewing things: an embroidery hoop for a body, needles for legs and a ball
 * of yarn beside it. The crawler plan supplies the leg bones, and leg and legSlots build the parts
 * and their places in the order from the same names. All six legs are drawn before the hoop, which
 * hides the hips. The yarn comes in three sizes and starts with none shown, while the eyes switch
 * between open, angry and shut.
 */
import { fill, line, type Material, oval, paint, place } from '#drawing/paint';
import { type Crawler, crawler } from '#drawing/rig/plans/crawler';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { slit } from './marks';
import { motions, SCALE } from './motions/embroiderySpider';

/**
 * Thigh and shin together reach 192. The front foot stands 70 ahead of its hip, so with a drop of
 * 104 the leg spans about 125, which leaves the knee well bent. Keep the span under 192 when feet
 * or height change.
 */
const body = crawler({ height: 104, hips: [34, 4, -30], feet: [104, 16, -100], thigh: 94, shin: 98 });
const steel: Material = ['#ffffff', '#bfd4ea', '#6d7fae'];
const shaded: Material = ['#b4c4e4', '#8094c4', '#4a5a96'];
const bamboo: Material = ['#f4c88a', '#c08448', '#6f3f40'];
const silk: Material = ['#ff8a7a', '#d0303c', '#861a3c'];

const thigh = (of: Material) => () =>
  paint('M-7,-6C-3,-10 3,-10 7,-6L6,92C3,98 -3,98 -6,92Z', of, { joined: true, rim: false, size: 0.3 });
/** A needle with its eye at the knee. */
const needle = (of: Material) => () =>
  paint('M-7,-4C-4,-14 4,-14 7,-4L4,64L0,100L-4,64Z', of, {
    joined: true,
    rim: false,
    size: 0.3,
    inside: line('M0,-4V10', 4, '#3f4a80'),
  });
/**
 * The name is both key and bone, with _low added for the needle, so far1 gives far1 and far1_low.
 */
const leg = (name: string, of: Material): Record<string, Part> => ({
  [name]: part(name, thigh(of)),
  [`${name}_low`]: part(`${name}_low`, needle(of)),
});
/**
 * For far1 this gives "~far1 ~far1_low far1_low far1". The thigh comes last and so covers the top
 * of the needle at the knee.
 */
const legSlots = (name: string) => `~${name} ~${name}_low ${name}_low ${name}`;

/**
 * Petals turn about (0,-34) in steps of 48, three filled here and two left as outlines in the
 * hoop. The yellow centre is drawn later and hides where they meet.
 */
const petal = (turn: number, colour: string) =>
  place(
    0,
    -34,
    turn,
    1,
    fill('M0,0C-16,-8 -14,-28 0,-30C14,-28 16,-8 0,0Z', colour) + line('M0,-4V-24', 2.5, '#fff3bd', 0.8),
  );
/**
 * The outline is divided by size because place scales it again: at 0.5 it is 10 and ends up as 5,
 * the same as for the bigger balls. The strands inside are not corrected and get thinner.
 */
const yarn = (size: number) => () =>
  place(
    0,
    0,
    0,
    size,
    paint('M0,-26a26,26 0 1 0 .1,0Z', silk, {
      outline: 5 / size,
      size: 0.5,
      inside: line('M-24,-8C-8,-20 12,-18 24,-4M-24,6C-6,-8 14,-4 22,10M-14,20C-4,6 8,4 18,16', 3.4, '#ffc0a8'),
    }),
  );
/**
 * Size widens the two slits; the small round eyes above them stay at radius 5.
 */
const eyes = (size: number) => () =>
  slit(-20, 12, 1, '#ffe26a', 0.92 * size) +
  slit(30, 12, -1, '#ffe26a', 0.88 * size) +
  oval(-4, -8, 5, 5, '#ffe26a') +
  oval(14, -8, 5, 5, '#ffe26a');

/** It has been sewing the same flower since the wedding was called off. */
export const embroiderySpider: Rig<Crawler> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    pupil: ['body', 0, 0],
    yarn: ['body', 70, -20],
    thread: ['body', -30, 52],
    clasp: ['body', 0, -64],
  },
  parts: {
    ...leg('far1', shaded),
    ...leg('far2', shaded),
    ...leg('far3', shaded),
    ...leg('near1', steel),
    ...leg('near2', steel),
    ...leg('near3', steel),
    thread: part(
      'thread',
      () =>
        line('M0,0C-10,18 10,26 0,44C-8,58 6,64 0,78', 8) +
        line('M0,0C-10,18 10,26 0,44C-8,58 6,64 0,78', 3.6, '#ff5a4a'),
    ),
    hoop: part(
      'body',
      () =>
        paint('M0,-64a64,62 0 1 0 .1,0Z', bamboo, { outline: 6, shade: [10, -10] }) +
        paint('M0,-51a51,49 0 1 0 .1,0Z', ['#fffdf2', '#f4e6d4', '#c8a8bc'], {
          outline: 3.5,
          size: 0.7,
          rim: false,
          inside:
            [-96, -48, 0].map(turn => petal(turn, '#e8485a')).join('') +
            // the other half is only drawn
            [48, 96]
              .map(turn => place(0, -34, turn, 1, line('M0,0C-16,-8 -14,-28 0,-30C14,-28 16,-8 0,0Z', 2.6, '#c8a8bc')))
              .join('') +
            oval(0, -34, 7, 7, '#ffc23a') +
            line('M0,-26C4,-10 -8,40 -2,56', 4, '#3f9a6a'),
        }),
    ),
    clasp: part(
      'clasp',
      () =>
        paint('M-14,-12H14V8H-14Z', 'gold', { outline: 4.5, size: 0.4 }) +
        line('M0,-12V-22M-8,-22H8', 9) +
        line('M0,-12V-22M-8,-22H8', 4, '#f0b940'),
    ),
    eye: {
      bone: 'pupil',
      show: 'open',
      pictures: {
        open: eyes(1),
        angry: eyes(1.3),
        shut: () => line('M-34,14C-26,22 -12,22 -4,16M14,16C22,22 36,22 44,14', 6),
      },
    },
    fangs: part('body', () => paint('M-6,34L2,50L8,36ZM12,36L18,50L26,34Z', 'steel', { outline: 4, size: 0.2 })),
    yarn: { bone: 'yarn', show: null, pictures: { small: yarn(0.5), middle: yarn(0.8), big: yarn(1.1) } },
  },
  order: `${['far1', 'far2', 'far3', 'near3', 'near2', 'near1'].map(legSlots).join(' ')}
    thread hoop clasp eye fangs yarn`,
  springs: {
    thread: { hz: 2, damp: 0.2, tip: [0, 76], hang: 1, air: 4, limit: [-120, 120] },
    clasp: { hz: 5, damp: 0.3, tip: [0, -20], limit: [-8, 8] },
  },
  motions,
};
