/*
 * Draws a round bat that hovers, with a paper charm on its belly. It spells out its own bones and
 * takes controls and solver straight from the floater plan. The body sits 94 above the root and
 * carries everything else, so wings, tail, feet and eyes follow it and still move on their own.
 * Wings, feet and ears are drawn before the body, which hides where they are attached. The charm
 * is turned by 45 and its character by 135 more, 180 in all, so the sign for luck hangs upside
 * down, as is the custom at New Year.
 */
import { fill, ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Floater, floaterControls, solveFloater } from '#drawing/rig/plans/floater';
import { part, type Rig } from '#drawing/rig/Rig';
import { text } from '#drawing/text';
import { aura, slit } from './marks';
import { motions } from './motions/fortuneBat';

/**
 * The entries of a material are read by index here: purple[2] for the wing bones, gold[1] for the
 * coin and the charm's border.
 */
const { purple, gold } = materials;
const skin: Material = ['#f0c8ff', '#a860e0', '#54309a'];

/**
 * Drawn for the left side, with the joint near x 14 and the tip out at -158. The right wing
 * mirrors it with a scale of [-1, 1]. There the returned function is called at once, since place
 * takes a finished picture, while the left wing hands the function itself to part.
 */
const wing = (of: Material) => () =>
  paint(
    'M14,-14C-14,-58 -60,-92 -128,-92C-150,-88 -158,-72 -152,-58C-140,-62 -130,-52 -130,-30C-114,-40 -98,-30 -96,-4C-80,-18 -62,-12 -58,14C-42,0 -18,4 14,22Z',
    of,
    {
      outline: 6,
      inside:
        line(
          'M8,2C-30,-44 -80,-74 -140,-78M6,4C-40,-24 -80,-36 -126,-38M4,8C-30,-4 -62,-10 -92,-12M2,12C-20,6 -40,6 -56,8',
          5,
          purple[2],
        ) +
        // five blessings, one in each wing that one can see
        oval(-66, -48, 9, 9, gold[1], 0.8) +
        oval(-66, -48, 3.6, 3.6, purple[2]),
    },
  );
/**
 * Flip mirrors both the shape and its offset, so the tip at x 26 lands at 56 for 1 and at -56 for
 * -1. Changing just one of the two would push the ears out of balance.
 */
const ear = (flip: 1 | -1) =>
  place(
    flip * 30,
    -48,
    0,
    [flip, 1],
    paint('M-16,12C-14,-20 4,-52 26,-60C34,-34 28,-4 12,14Z', purple, {
      outline: 5.5,
      size: 0.5,
      inside: fill('M-6,6C-4,-16 8,-36 20,-44C24,-26 18,-6 8,8Z', '#ff9ab8'),
    }),
  );
/**
 * The right slit is a touch smaller at 0.95, so the angry face gets 1.3 and 1.235.
 */
const eyes = (size: number) => () => slit(-20, -18, 1, '#ffe14a', size) + slit(26, -18, -1, '#ffe14a', 0.95 * size);

/** Five bats are five blessings. This is one of them, and it wants yours. */
export const fortuneBat: Rig<Floater> = {
  scale: 0.86,
  faces: 'left',
  bones: {
    root: [null, 0, 0],
    bone: ['root', 0, -94],
    body: ['bone', 0, 0],
    wing_r: ['body', 44, -12],
    wing_l: ['body', -42, -12],
    pupil: ['body', 0, 0],
    mouth: ['body', 4, 2],
    tail: ['body', 0, 58],
    feet: ['body', 0, 54],
  },
  parts: {
    aura: aura('body', 0, 0, 170, '#d07aff', 0.3),
    wing_r: part('wing_r', () => place(0, 0, 0, [-1, 1], wing(['#c48af0', '#7a40c0', '#3c2078'])())),
    wing_l: part('wing_l', wing(purple)),
    tail: part(
      'tail',
      () =>
        line('M0,0V14', 4, '#d93a33') +
        paint('M-9,12H9L13,46H-13Z', 'red', {
          outline: 4.5,
          size: 0.4,
          inside: line('M-4,20L-6,44M4,20L6,44', 2.6, '#8d1c37'),
        }),
    ),
    feet: part('feet', () =>
      paint('M-24,-8L-30,14L-22,8L-18,18L-12,8L-6,12L-8,-8ZM24,-8L30,14L22,8L18,18L12,8L6,12L8,-8Z', 'hair', {
        outline: 4.5,
        size: 0.3,
      }),
    ),
    ears: part('body', () => ear(-1) + ear(1)),
    body: part('body', () =>
      paint('M-52,-34C-44,-66 44,-66 54,-34C70,0 52,56 2,62C-48,56 -68,0 -52,-34Z', skin, {
        outline: 6,
        shade: [12, -12],
      }),
    ),
    luck: part('body', () =>
      place(
        2,
        36,
        45,
        1,
        paint('M-21,-21H21V21H-21Z', 'red', {
          outline: 4.5,
          size: 0.5,
          inside:
            line('M-16,-16H16V16H-16Z', 2.4, gold[1]) +
            place(0, 0, 135, 1, text('福', 0, 11, { size: 30, font: 'brush', colour: '#ffe26a', outline: 0 })),
        }),
      ),
    ),
    eye: {
      bone: 'pupil',
      show: 'open',
      pictures: {
        open: eyes(1),
        angry: eyes(1.3),
        // Two curved lids take the place of the slits. Mouth and nose are separate parts and stay
        // as they are.
        shut: () => line('M-38,-14C-30,-6 -14,-6 -6,-12M12,-12C20,-6 36,-6 44,-14', 6),
      },
    },
    mouth: part('mouth', () =>
      paint('M-20,0C-8,4 8,4 22,0C20,16 -18,18 -20,0Z', ['#c2303f', '#7a1430', '#3a0a20'], {
        outline: 4.5,
        moon: false,
        rim: false,
        inside: fill('M-14,-2L-9,11L-4,0ZM8,0L12,11L17,-2Z', '#fffbe9'),
      }),
    ),
    nose: part(
      'body',
      () =>
        paint('M-4,-8C-2,-14 8,-14 10,-8C8,-2 -2,-2 -4,-8Z', 'pink', { outline: 3.5, size: 0.2 }) +
        oval(1, -8, 1.5, 2, ink) +
        oval(5, -8, 1.5, 2, ink),
    ),
  },
  order: 'aura wing_r wing_l tail feet ears body luck eye mouth nose',
  controls: floaterControls,
  solve: solveFloater,
  springs: {
    tail: { hz: 2.2, damp: 0.2, tip: [0, 44], hang: 1, air: 2, limit: [-190, 190] },
    feet: { hz: 3, damp: 0.25, tip: [0, 20], hang: 0.6, air: 1, limit: [-40, 40] },
  },
  motions,
};
