/*
 * Describes a squat one-eyed jar on two feet, built on the stubby plan. The extra bones hang from
 * core, directly or through the eye, so moving core carries the cover, ribbon and eye along. No
 * solve is defined here, so the plan's own is kept through the spread of body. The eye switches
 * between three pictures, while the splash shows none until one is chosen.
 */
import { fill, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { type Stubby, stubby } from '#drawing/rig/plans/stubby';
import { part, type Rig } from '#drawing/rig/Rig';
import { text } from '#drawing/text';
import { motions, SCALE } from './motions/vinegarJar';

const clay: Material = ['#ffc27a', '#d9733c', '#7a2f44'];
/**
 * Covers the jar's upper part: glaze[1] fills it and glaze[0] draws the wavy lower edge, so the
 * two paths must keep the same waves. The shut eye is painted in it too, which makes the eyelid
 * look like part of the jar.
 */
const glaze: Material = ['#9a5fd0', '#54307e', '#2c1650'];
const white: Material = ['#fffdf0', '#ffeeb0', '#e0a060'];
/**
 * Outline of the eye, shared by its open and shut pictures so the shape does not jump between
 * them. It has nothing to do with the part and bone called lid, which are the red cover over the
 * jar's mouth.
 */
const lid = 'M-34,0C-24,-24 26,-24 36,2C26,26 -24,26 -34,0Z';

/**
 * The sole lies near y 0 and the toes reach x 34, against about -22 at the heel. One picture
 * serves both feet.
 */
const foot = () =>
  paint('M-18,-22H16C20,-12 32,-8 34,2H-20C-22,-6 -22,-14 -18,-22Z', clay, {
    size: 0.5,
    inside: line('M10,-2V-8M20,-1V-6', 3, ink),
  });

const body = stubby({ seat: 16, middle: 66, feet: [-28, 30] });

/** Sour means jealous. It is very sour. */
export const vinegarJar: Rig<Stubby> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    eye: ['core', 14, -18],
    pupil: ['eye', 4, 0],
    lid: ['core', -44, -74],
    ribbon: ['core', -46, -64],
    splash: ['core', 30, -86],
  },
  parts: {
    foot_r: part('foot_r', foot),
    foot_l: part('foot_l', foot),
    neck: part('core', () => oval(0, -74, 48, 13, ink) + oval(0, -73, 40, 9, '#7a1430')),
    splash: {
      bone: 'splash',
      show: null,
      pictures: {
        // One picture holds all four drops, so they appear and vanish together. Each row is x, y
        // and size, from 1 down to 0.6, and all lean by the same 20 degrees. They are placed round
        // the splash bone, just above the jar's mouth.
        is: () =>
          [
            [0, -10, 1],
            [26, -26, 0.8],
            [-24, -30, 0.7],
            [48, -4, 0.6],
          ]
            .map(([x, y, size]) =>
              place(
                x,
                y,
                20,
                size,
                paint('M0,-18C12,-4 12,12 0,14C-12,12 -12,-4 0,-18Z', ['#fff0b0', '#d8a02c', '#7a3f1c'], {
                  outline: 4.5,
                  size: 0.3,
                }),
              ),
            )
            .join(''),
      },
    },
    ears: part('core', () =>
      [-1, 1]
        .map(side =>
          place(
            side * 70,
            -34,
            0,
            [side, 1],
            line('M0,-14C30,-26 34,14 6,16', 20) + line('M0,-14C30,-26 34,14 6,16', 10, glaze[1]),
          ),
        )
        .join(''),
    ),
    jar: part('core', () =>
      paint(
        'M-50,-72C-20,-62 20,-62 50,-72C54,-58 88,-40 88,4C88,44 62,66 44,68H-44C-62,66 -88,44 -88,4C-88,-40 -54,-58 -50,-72Z',
        clay,
        {
          outline: 6,
          shade: [16, -14],
          deep: true,
          inside:
            fill(
              'M-100,-80H100V-26C80,-14 64,-40 48,-24C34,-8 20,-34 4,-24C-12,-12 -26,-38 -44,-24C-60,-12 -76,-34 -100,-22Z',
              glaze[1],
            ) +
            line(
              'M-96,-24C-76,-34 -60,-12 -44,-24C-26,-38 -12,-12 4,-24C20,-34 34,-8 48,-24C64,-40 80,-14 96,-26',
              4,
              glaze[0],
            ) +
            oval(48, -42, 14, 6, '#f7d9a0', 0.55),
        },
      ),
    ),
    label: part('core', () =>
      place(
        -30,
        36,
        45,
        1,
        paint('M-26,-26H26V26H-26Z', 'red', {
          outline: 4.5,
          size: 0.5,
          inside: place(0, 0, -45, 1, text('醋', 0, 14, { size: 40, font: 'brush', colour: '#ffdf7a', outline: 0 })),
        }),
      ),
    ),
    eye: {
      bone: 'eye',
      show: 'open',
      pictures: {
        // Only the white of the eye. The pupil is a part of its own on a bone under the eye, so it
        // can look about without this being redrawn.
        open: () => paint(lid, white, { shade: [0, 6], moon: false }),
        // Keeps the lower edge of the shared outline and presses the upper one down: halfway along
        // it lies at about y -11 instead of -18, which gives the scowl.
        angry: () => paint('M-34,-4C-14,-8 18,-20 36,-2C26,26 -24,26 -34,-4Z', white, { shade: [0, 6], moon: false }),
        // The same outline filled with glaze replaces the white, and the curve is the closed seam.
        // The pupil comes later in the order, so this picture does not paint over it.
        shut: () => paint(lid, glaze, { moon: false }) + line('M-30,6C-16,16 18,16 32,6', 5.5),
      },
    },
    pupil: part('pupil', () => oval(0, 1, 11, 14, ink) + oval(0, 4, 6, 8, '#8a5a1c') + oval(5, -5, 4, 4, '#fff')),
    brow: part('eye', () => line('M-40,-20C-22,-30 18,-34 42,-18', 7)),
    mouth: part('core', () => line('M0,28C10,20 20,20 26,26C32,32 40,30 44,24', 7)),
    ribbon: part('ribbon', () => paint('M-6,-6L8,-6L16,36L4,30L-4,38Z', 'gold', { outline: 4, size: 0.4 })),
    lid: part(
      'lid',
      () =>
        paint(
          'M-18,10C-20,-4 -8,-12 0,-16C20,-44 66,-44 88,-16C98,-12 108,-4 106,10C92,20 74,6 60,14C50,22 38,22 28,14C14,6 -6,20 -18,10Z',
          'red',
          {
            outline: 6,
            inside: line('M-2,-4C24,6 64,6 92,-4', 6, '#f0b940'),
          },
        ) + paint('M44,-48a10,10 0 1 0 .1,0Z', 'gold', { outline: 5, size: 0.4 }),
    ),
  },
  order: 'foot_r foot_l neck splash ears jar label mouth eye pupil brow ribbon lid',
  springs: { ribbon: { hz: 2.6, damp: 0.22, tip: [4, 36], hang: 0.9, air: 2, limit: [-70, 70] } },
  motions,
};
