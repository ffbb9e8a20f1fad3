/*
 * Builds the rig of a two-legged figure: the skeleton comes from `biped`, and the rig adds
 * pictures, a drawing order, springs and motions. The helpers return drawing functions, not
 * drawings, so one helper can serve both sides of the body. SCALE and WAIST come from the motion
 * module, so poses and skeleton share the same measurements. The extra bones `tag` and `skirt` are
 * tied to their parts, springs and places in `order` by name.
 */
import { fill, glow, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { coin } from './marks';
import { motions, SCALE, WAIST } from './motions/paperFootman';

/**
 * Offsets are x, y with y growing downwards, so shoulders and neck are negative. The limb lengths
 * are repeated by hand in the `stick` calls; change both together or the joints may gap.
 */
const body = biped({
  waist: WAIST,
  hips: [-20, 20],
  thigh: 24,
  shin: 22,
  ankle: 12,
  ball: 20,
  heel: -12,
  shoulders: [
    [-56, -62],
    [56, -64],
  ],
  arm: 32,
  fore: 34,
  neck: [2, -78],
});

/**
 * The darkest tone is written out again for the creases of the palm and the head, so recolour
 * those too.
 */
const white: Material = ['#fffdf2', '#f6ead0', '#c3a6b4'];
const bamboo: Material = ['#e6d08a', '#b98f4c', '#6b4a3a'];
const coat: Material = ['#ff7a55', '#d93a33', '#8d1c37'];

/**
 * Starts 6 units before 0 and ends 6 after `length`, so that neighbours overlap when a joint
 * bends: `stick(24)` spans -6 to 30. The shin passes 20 for a bone of 22 and still ends at 26,
 * past the ankle.
 */
const stick = (length: number) => () =>
  paint(`M-6,-6H6V${length + 6}H-6Z`, bamboo, { joined: true, size: 0.3, rim: false });
const palm = () =>
  paint('M-15,-8L13,-10L17,8L15,26L-11,28L-18,12Z', white, {
    outline: 4.5,
    size: 0.4,
    inside: line('M-5,12V26M4,12V26', 2.6, '#c3a6b4'),
  });
const shoe = () =>
  paint('M-13,-8H11C24,-4 30,4 29,12H-16C-17,4 -16,-4 -13,-8Z', 'hair', {
    joined: true,
    size: 0.4,
    inside: fill('M-20,7H34V16H-20Z', '#fffdf2'),
  });

/**
 * `narrow` squashes only the height of the ovals: at 0.12 the outer radius is 9 across but 1.08
 * high, while the glow keeps its full 20. `brows` is drawn outside `place`, so its coordinates
 * belong to the face, not to one eye.
 */
const eyes = (narrow: number, brows: string) => () =>
  [-14, 30]
    .map(x =>
      place(
        x,
        -42,
        0,
        1,
        glow(0, 0, 20, '#ff9a3a', 0.5) + oval(0, 0, 9, 9 * narrow, ink) + oval(0, 0, 5, 5 * narrow, '#ffc23a'),
      ),
    )
    .join('') +
  line(brows, 4.5) +
  paint('M2,-16C6,-22 9,-18 10,-18C12,-20 16,-22 19,-16C15,-9 6,-9 2,-16Z', 'red', { outline: 3, size: 0.2 });

/**
 * The side is built into both key and bone name, because `order` lists the parts by these keys.
 */
const leg = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, stick(24)),
  [`shin_${side}`]: part(`shin_${side}`, stick(20)),
  [`foot_${side}`]: part(`foot_${side}`, shoe),
});

/** A servant of paper, burnt at a funeral to wait on somebody below. They ran out of fire halfway. */
export const paperFootman: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: { ...body.bones, tag: ['body', 14, -44], skirt: ['body', 0, 0] },
  parts: {
    arm_r: part('arm_r', stick(32)),
    fore_r: part('fore_r', stick(34)),
    hand_r: part('hand_r', palm),
    ...leg('r'),
    ...leg('l'),
    skirt: part('skirt', () =>
      paint('M-60,-12L60,-12L68,26L36,19L4,30L-28,19L-68,26Z', coat, {
        inside: line('M-66,12L-28,6L4,16L36,6L66,12', 4, '#f7d56a'),
      }),
    ),
    torso: part(
      'body',
      () =>
        paint('M-60,-78L60,-78L62,4L-62,4Z', coat, {
          shade: [10, -6],
          inside:
            fill('M-16,-84H18V8H-16Z', '#fff3bd', 0.95) +
            line('M-16,-84V8M18,-84V8', 3.5, '#8d1c37') +
            line('M-62,-58H-16M18,-58H62M-62,-18H-16M18,-18H62', 2.5, '#8d1c37', 0.5),
        }) +
        // the corner at which they lit him
        glow(-56, -4, 34, '#ff8a35', 0.7) +
        paint('M-70,-38C-60,-36 -52,-26 -48,-22C-44,-10 -36,-6 -28,10H-70Z', ['#5a3348', '#2a1434', '#170a24'], {
          outline: 3,
          outlineColour: '#ff9a35',
          rim: false,
          moon: false,
        }),
    ),
    tag: part('tag', () => line('M0,-14V0', 3.5, '#f0b940') + coin(0, 8, 13)),
    head: part(
      'head',
      () =>
        paint(
          'M-52,-80C-30,-92 36,-92 56,-80C62,-56 62,-28 56,-4C34,10 -30,10 -50,-4C-58,-28 -58,-56 -52,-80Z',
          white,
          {
            inside:
              oval(-32, -20, 15, 14, '#ff8f7a', 0.95) +
              oval(46, -20, 12, 14, '#ff8f7a', 0.95) +
              line('M-40,-84L-30,8M4,-90V-70', 2.5, '#c3a6b4', 0.6),
          },
        ) +
        paint('M-58,-66C-60,-112 62,-114 62,-66C30,-80 -26,-80 -58,-66Z', 'hair', {
          size: 0.6,
          inside: line('M-60,-74C-26,-88 30,-88 64,-74', 5, '#d93a33'),
        }) +
        paint('M4,-118a9,9 0 1 0 .1,0Z', 'red', { outline: 4, size: 0.3 }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: eyes(1, 'M-26,-58C-20,-62 -10,-62 -4,-58M22,-58C28,-62 36,-62 42,-58'),
        angry: eyes(0.8, 'M-28,-64L-4,-52M44,-64L21,-52'),
        shut: eyes(0.12, 'M-26,-58C-20,-62 -10,-62 -4,-58M22,-58C28,-62 36,-62 42,-58'),
      },
    },
    arm_l: part('arm_l', stick(32)),
    fore_l: part('fore_l', stick(34)),
    hand_l: part('hand_l', palm),
  },
  order: `~arm_r ~fore_r arm_r fore_r hand_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l skirt torso tag head face ~arm_l ~fore_l arm_l fore_l hand_l`,
  springs: {
    tag: { hz: 2.6, damp: 0.2, tip: [0, 24], hang: 0.9, air: 2, limit: [-70, 70] },
    skirt: { hz: 3, damp: 0.3, tip: [0, 30], hang: 0.4, air: 2, limit: [-14, 14] },
  },
  motions,
};
