/*
 * Describes two woks laid rim to rim on two feet, with glowing eyes in the gap. The order stacks
 * the dark inside, eyes, lower wok, cloth and upper wok, so the woks cover whatever part of the
 * eyes passes their rims. The upper wok turns about the lid bone at the left rim; its drawing is
 * shifted by 84,2 to undo that bone's offset of -84,-2 from core, so the two must change as a
 * pair. The cloth hangs from lid and follows it.
 */
import { fill, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { type Stubby, stubby } from '#drawing/rig/plans/stubby';
import { part, type Rig } from '#drawing/rig/Rig';
import { slit } from './marks';
import { motions, SCALE } from './motions/wokCarrier';

const body = stubby({ seat: 20, middle: 58, feet: [-30, 32] });
/**
 * For the rims of both woks; the darker soot paints the bowls, so the edges stand out.
 */
const iron: Material = ['#b4c4f0', '#6a78b4', '#2c3266'];
const soot: Material = ['#6a6fa6', '#3a3d72', '#1c1a42'];

const foot = () =>
  paint('M-20,-24H18C22,-14 34,-10 36,2H-22C-24,-6 -24,-16 -20,-24Z', 'red', {
    size: 0.5,
    inside: line('M-26,-14H24', 5, '#ffdf7a'),
  });
/**
 * The same curve is drawn twice, 14 wide and then 7 wide in light blue, which leaves 3.5 of the
 * first on each side as an outline. A flip of -1 mirrors it from left to right.
 */
const ear = (x: number, flip: 1 | -1) =>
  place(x, -4, 0, [flip, 1], line('M0,-8C22,-20 30,6 2,10', 14) + line('M0,-8C22,-20 30,6 2,10', 7, '#8fa0d8'));
/**
 * The second eye is a little smaller than the first: angry passes 1.3 and gets 1.17 and 1.105.
 * Both are on the pupil bone, so a glance moves them together.
 */
const eyes = (size: number) => () => slit(0, -22, 1, '#ffd23c', 0.9 * size) + slit(50, -22, -1, '#ffd23c', 0.85 * size);

/** Two woks, and something between them that wasn't it. */
export const wokCarrier: Rig<Stubby> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    pupil: ['core', 0, 0],
    lid: ['core', -84, -2],
    cloth: ['lid', 30, -44],
    clang: ['core', 104, -10],
  },
  parts: {
    foot_r: part('foot_r', foot),
    foot_l: part('foot_l', foot),
    inside: part(
      'core',
      () => fill('M-80,2C-60,-56 60,-76 84,-14L82,12H-78Z', '#1d1440') + line('M-80,2C-60,-56 60,-76 84,-14', 5),
    ),
    eye: {
      bone: 'pupil',
      show: 'open',
      pictures: { open: eyes(1), angry: eyes(1.3), shut: () => line('M-18,-16H16M34,-16H66', 6, '#ffd23c') },
    },
    lower: part(
      'core',
      () =>
        paint('M-92,-4C-84,44 -40,62 0,62C40,62 84,44 92,-4C40,12 -40,12 -92,-4Z', soot, {
          outline: 6,
          shade: [10, -14],
          inside: line('M-60,34C-30,48 20,50 50,38', 4, '#8fa0d8', 0.6),
        }) +
        paint('M-98,-12C-40,8 40,8 98,-12L100,0C40,20 -40,20 -100,0Z', iron, { outline: 5.5, size: 0.5 }) +
        ear(96, 1),
    ),
    upper: part('lid', () =>
      place(
        84,
        2,
        0,
        1,
        paint('M-92,-8C-80,-62 -40,-84 0,-84C40,-84 80,-62 92,-8C40,8 -40,8 -92,-8Z', soot, {
          outline: 6,
          shade: [12, -12],
          inside: oval(34, -54, 22, 9, '#c8d4ff', 0.55) + line('M-66,-34C-50,-54 -30,-66 -10,-70', 4, '#8fa0d8', 0.6),
        }) +
          paint('M-98,-14C-40,6 40,6 98,-14L98,-4C40,16 -40,16 -98,-4Z', iron, { outline: 5.5, size: 0.5 }) +
          line('M-12,-82C-12,-100 14,-100 14,-82', 13) +
          line('M-12,-82C-12,-100 14,-100 14,-82', 6, '#8fa0d8'),
      ),
    ),
    cloth: part('cloth', () =>
      paint('M-8,-6C-30,-14 -44,0 -62,-6C-62,10 -58,18 -52,26C-38,20 -22,22 -4,10Z', 'red', {
        size: 0.5,
        inside: line('M-14,0C-26,-2 -38,8 -52,6', 3, '#ff9a7a'),
      }),
    ),
    clang: {
      bone: 'clang',
      show: null,
      pictures: {
        // Absent at rest, as show is null. Its bone lies at core 104,-10, by the rim on the side
        // away from the hinge, and the three strokes fly outward from there.
        is: () =>
          paint(
            'M0,-44L10,-14L40,-24L20,0L44,20L12,14L2,44L-8,14L-38,22L-18,-2L-38,-26L-10,-14Z',
            ['#fffbe0', '#ffe26a', '#ff9a3a'],
            {
              outline: 5,
              size: 0.4,
              moon: false,
            },
          ) + line('M44,-44L60,-60M56,0H78M44,40L60,54', 6, ink),
      },
    },
  },
  order: 'foot_r foot_l inside eye lower cloth upper clang',
  springs: { cloth: { hz: 2.4, damp: 0.24, tip: [-54, 8], hang: 0.4, air: 4, limit: [-60, 60] } },
  motions,
};
