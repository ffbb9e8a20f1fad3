/*
 * Describes a lacquered tube of burning sticks with a face, arms and feet, built on the stubby
 * plan. Fire, lots and the single chosen lot come before tube in the order, so the tube hides
 * their lower ends and they seem to stand in it. The fire bone hangs from lots, so the flames
 * follow the sticks besides swaying on their own spring. The chosen lot is on the lid bone, absent
 * at rest, and solve moves it by the lid control.
 */
import { fill, line, type Material, oval, paint, place } from '#drawing/paint';
import { type Stubby, stubby } from '#drawing/rig/plans/stubby';
import { part, type Rig } from '#drawing/rig/Rig';
import { text } from '#drawing/text';
import { aura, slit } from './marks';
import { motions, SCALE } from './motions/worstFortune';

const body = stubby({ seat: 20, middle: 88, feet: [-28, 30] });
const lacquer: Material = ['#ff8a5a', '#cf3038', '#7a1638'];
/**
 * Used for the lots and also for the left arm. The right arm, behind everything but the aura, gets
 * darker colours of its own.
 */
const stick: Material = ['#ffe9b0', '#e0b060', '#9a5f3c'];

/** A lot with a red end, its foot at 0,0. */
const lot = (x: number, turn: number, length: number) =>
  place(
    x,
    0,
    turn,
    1,
    paint(`M-6,0V${-length}L0,${-length - 8}L6,${-length}V0Z`, stick, {
      outline: 4.5,
      size: 0.3,
      inside: fill(`M-10,${-length + 16}H10V${-length - 20}H-10Z`, '#d93a33'),
    }),
  );
/**
 * The outline is divided by size because place scales strokes along with the shape: at 0.5 it is
 * set to 10 and comes out as 5, so small and large flames have equal edges. The size must
 * therefore not be 0. The flame's foot is near 0,0.
 */
const flame = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    0,
    size,
    paint(
      'M0,10C-22,6 -26,-14 -14,-30C-12,-20 -8,-20 -4,-24C-12,-42 0,-58 10,-66C8,-50 22,-44 24,-26C32,-10 20,8 0,10Z',
      ['#ffb04a', '#f0582e', '#b0203c'],
      {
        outline: 5 / size,
        size: 0.4,
        moon: false,
      },
    ) + fill('M2,4C-10,0 -10,-14 0,-28C4,-18 14,-14 12,-4C10,2 6,4 2,4Z', '#ffe26a'),
  );
/**
 * The shoulder is at 0,0 and the fingers reach y 72. The arm is one curve drawn 16 wide and again
 * 8 wide in the middle colour, leaving 4 of outline on each side. The hand goes on last and covers
 * the end of that curve at y 50.
 */
const arm = (of: Material) => () =>
  line('M0,0C-6,20 6,30 0,50', 16) +
  line('M0,0C-6,20 6,30 0,50', 8, of[1]) +
  paint('M-12,44L0,40L14,46L18,62L8,60L4,72L-4,60L-14,66Z', of, { outline: 5, size: 0.4 });
const foot = () =>
  paint('M-20,-24H18C24,-12 36,-8 36,4H-22C-24,-6 -24,-16 -20,-24Z', 'gold', {
    size: 0.5,
    inside: line('M12,0V-8M22,0V-6', 3.5, '#a65a22'),
  });
/**
 * Size acts on the eyes alone, so a larger mouth needs its own path and teeth that fit it. For
 * angry, 1.3 gives eyes of 1.43 and 1.3. The teeth reach past the corners of the mouth, from x -26
 * to 54 for a mouth from -22 to 50, so no gap shows at the sides.
 */
const face = (size: number, mouth: string, teeth: string) => () =>
  slit(-20, -22, 1, '#ffe26a', 1.1 * size) +
  slit(40, -22, -1, '#ffe26a', size) +
  paint(mouth, ['#7a1430', '#4a1030', '#240820'], {
    outline: 5,
    moon: false,
    rim: false,
    inside: fill(teeth, '#fffbe9'),
  });

/** Shaken in front of a god for two hundred years, and not one good answer. */
export const worstFortune: Rig<Stubby> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    lots: ['core', 2, -74],
    fire: ['lots', 0, 0],
    lid: ['core', 10, -70],
    pupil: ['core', 0, 0],
    arm_r: ['core', 62, -8],
    arm_l: ['core', -62, -4],
    ring: ['core', -46, 74],
  },
  parts: {
    aura: aura('core', 0, -90, 170, '#ff7a2a', 0.5),
    arm_r: part('arm_r', arm(['#e0b060', '#a0603c', '#542a34'])),
    foot_r: part('foot_r', foot),
    foot_l: part('foot_l', foot),
    mouth: part('core', () => oval(0, -80, 62, 17, '#1a1230') + oval(0, -79, 54, 12, '#4a1030')),
    lot: { bone: 'lid', show: null, pictures: { is: () => lot(0, 0, 96) + flame(0, -98, 0.5) } },
    lots: part('lots', () =>
      [lot(-34, -22, 62), lot(-16, -10, 80), lot(38, 24, 58), lot(20, 12, 78), lot(2, 2, 70)].join(''),
    ),
    fire: part(
      'fire',
      () =>
        flame(-58, -58, 0.62) + flame(60, -54, 0.6) + flame(-30, -82, 0.8) + flame(36, -80, 0.78) + flame(4, -74, 1.05),
    ),
    tube: part(
      'core',
      () =>
        paint(
          'M-62,-80C-30,-62 30,-62 62,-80C70,-30 70,30 64,76C30,92 -30,92 -64,76C-70,30 -70,-30 -62,-80Z',
          lacquer,
          {
            outline: 6,
            shade: [16, -12],
            deep: true,
            inside: line('M-40,-70V84M-14,-66V88', 3.5, '#7a1638', 0.5),
          },
        ) +
        paint('M-68,-84C-30,-64 30,-64 68,-84L70,-62C30,-44 -30,-44 -70,-62Z', 'gold', { outline: 5.5, size: 0.6 }) +
        paint('M-72,46C-30,62 30,62 72,46L70,64C30,80 -30,80 -70,64Z', 'gold', { outline: 5.5, size: 0.6 }),
    ),
    label: part('core', () =>
      place(
        -40,
        14,
        0,
        1,
        paint('M-15,-34H15V36H-15Z', 'paper', {
          outline: 4.5,
          size: 0.4,
          inside:
            text('下', 0, -6, { size: 28, font: 'brush', colour: '#c42a35', outline: 0 }) +
            text('下', 0, 24, { size: 28, font: 'brush', colour: '#c42a35', outline: 0 }),
        }),
      ),
    ),
    eye: {
      bone: 'pupil',
      show: 'open',
      pictures: {
        open: face(1, 'M-16,14C0,20 24,20 44,12C42,34 -10,38 -16,14Z', 'M-20,10L-8,26L4,12L14,27L24,12L34,24L46,6Z'),
        angry: face(1.3, 'M-22,8C0,18 28,18 50,6C52,52 -16,54 -22,8Z', 'M-26,4L-12,26L2,12L14,28L26,12L38,24L54,0Z'),
        // Written out apart from face, since a closed mouth is a plain line with no teeth to fill.
        // The eye curves lie where the slits are in the other two pictures.
        shut: () =>
          line('M-36,-20C-26,-12 -12,-12 -4,-18M24,-18C32,-12 46,-12 56,-20', 6.5) +
          line('M-10,22C4,16 24,16 38,24', 6),
      },
    },
    ring: part(
      'ring',
      () => line('M0,0V8M0,8a14,14 0 1 0 .1,0', 12) + line('M0,0V8M0,8a14,14 0 1 0 .1,0', 6, '#f0b940'),
    ),
    arm_l: part('arm_l', arm(stick)),
  },
  order: 'aura arm_r foot_r foot_l mouth fire lots lot tube label eye ring arm_l',
  // Replaces the solve that came with the spread of body, and adds the movement of the chosen lot
  // to it.
  solve(bones, c) {
    // The plan's own posing still has to run; without it only the lid bone would be set here.
    body.solve(bones, c);
    // here "lid" is how far the chosen lot has come out
    bones.turn('lid', c.lid);
    // Up is negative y. With lid at 50 the lot is turned by 50 and moved 10 sideways and 60 up; at
    // 0 it adds nothing to the bone's place at core 10,-70.
    bones.shift('lid', c.lid * 0.2, -c.lid * 1.2);
  },
  springs: {
    lots: { hz: 4, damp: 0.2, tip: [0, -70], air: 1, limit: [-14, 14] },
    fire: { hz: 2.4, damp: 0.3, tip: [0, -90], hang: 0.6, air: 3, limit: [-16, 16] },
    ring: { hz: 2.4, damp: 0.16, tip: [0, 24], hang: 1, air: 1, limit: [-100, 100] },
  },
  motions,
};
