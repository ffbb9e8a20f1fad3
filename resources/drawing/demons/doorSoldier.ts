/*
 * Draws a soldier whose trunk is a red double door, with a lion knocker for a face. Limbs come
 * from helpers that bind a material and are placed on biped bones, while the door, its studs and
 * its little roof form a single part on the body. The knocker's ring hangs from the face bone, so
 * it follows the lion and swings on a spring of its own. In the order string the right arm and the
 * legs come before the door, and the left arm comes last, which puts the door between the two
 * arms.
 */
import { glow, ink, line, type Material, materials, oval, paint } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { lowerLink } from './marks';
import { motions, SCALE, WAIST } from './motions/doorSoldier';

/**
 * The shoulders lie at x -86 and 86, just outside the door panel, whose edges are at -84 and 84.
 * If the door is made wider, they have to move out with it.
 */
const body = biped({
  waist: WAIST,
  hips: [-38, 40],
  thigh: 26,
  shin: 22,
  ankle: 14,
  ball: 26,
  heel: -22,
  shoulders: [
    [-86, -112],
    [86, -116],
  ],
  arm: 50,
  fore: 56,
  neck: [0, -100],
});
const { gold, indigo, red } = materials;
const shaded: Material = ['#3f5aa8', '#28367a', '#161d4e'];

const upper = (of: Material) => () =>
  paint('M-24,-14C-14,-28 16,-28 26,-12C30,12 26,36 20,56C8,64 -10,64 -20,56C-28,36 -30,8 -24,-14Z', of, {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
    inside: line('M-30,10C-8,20 10,20 32,8M-28,30C-8,40 10,40 28,30', 4, gold[1]),
  });
/**
 * Ends at y 46, short of the 56 of the bone. The fist starts up to 14 above the wrist, at about
 * 42, so the two still overlap.
 */
const fore = (of: Material) => () =>
  paint('M-20,-10C-10,-20 12,-20 22,-10C28,10 28,30 26,46L-26,46C-28,30 -28,10 -20,-10Z', lowerLink(of), {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
  });
/**
 * The strap across the wrist uses gold[1] whatever material is passed in, so the shaded right fist
 * keeps the same bright trim as the left.
 */
const fist = (of: Material) => () =>
  paint('M-30,-12L28,-14L34,8L30,34L8,44L-20,40L-34,20Z', of, {
    outline: 6,
    size: 0.7,
    inside: line('M-12,16V38M4,16V42M18,14V36', 4.5, ink, 0.8) + line('M-40,-2H40', 7, gold[1]),
  });
/**
 * The lengths passed in run past the bones, 30 for a thigh of 26 and 24 for a shin of 22. With the
 * 12 above the joint, this keeps the knee closed when it bends.
 */
const leg = (length: number) => () =>
  paint(`M-24,-12H24V${length}H-24Z`, lowerLink(indigo), { outline: 6, joined: true, rim: false, size: 0.6 });
const boot = () =>
  paint('M-26,-14H24L42,4V14H-30V2Z', indigo, {
    outline: 6,
    joined: true,
    size: 0.6,
    inside: line('M-34,-4H30', 6, gold[1]),
  });
const legs = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, leg(30)),
  [`shin_${side}`]: part(`shin_${side}`, leg(24)),
  [`foot_${side}`]: part(`foot_${side}`, boot),
});

/**
 * Three ovals stacked from large to small: ink of radius 10, gold of radius 7, which leaves a rim
 * of 3, then a highlight up and to the right. Their order matters, as each would hide the next.
 */
const stud = (x: number, y: number) =>
  oval(x, y, 10, 10, ink) + oval(x, y, 7, 7, gold[1]) + oval(x + 2, y - 2.5, 2.6, 2.6, '#fffbe0');
/**
 * Two heights by four columns give eight studs. The columns skip the middle, where the lion's face
 * goes. These are finished strings, made once when the module loads, and the door part joins them
 * in.
 */
const rows = [-176, -24].flatMap(y => [-62, -36, 36, 62].map(x => stud(x, y)));

/** The knocker: a lion who bites on his ring. */
const lion = (eyes: string, brow: string, size: number) => () =>
  (size > 1 ? glow(0, 0, 86, '#ffb03a', 0.6) : '') +
  paint(
    'M0,-58C14,-66 26,-60 30,-50C44,-52 52,-42 50,-30C62,-22 62,-6 52,2C58,16 50,28 38,30C30,44 14,46 0,42C-14,46 -30,44 -38,30C-50,28 -58,16 -52,2C-62,-6 -62,-22 -50,-30C-52,-42 -44,-52 -30,-50C-26,-60 -14,-66 0,-58Z',
    gold,
    {
      outline: 6,
      size: 0.7,
      inside: line(
        'M-46,-20C-40,-18 -38,-12 -42,-6M46,-20C40,-18 38,-12 42,-6M-26,-48C-22,-42 -24,-36 -30,-34M26,-48C22,-42 24,-36 30,-34',
        4,
        gold[2],
        0.8,
      ),
    },
  ) +
  paint('M-34,-24C-24,-44 24,-44 34,-24C40,4 22,28 0,28C-22,28 -40,4 -34,-24Z', ['#fff6c0', '#f7cc58', '#b8702e'], {
    outline: 4.5,
    size: 0.5,
  }) +
  eyes +
  line(brow, 6) +
  paint('M-10,-8C-4,-14 4,-14 10,-8L4,2H-4Z', 'hair', { outline: 0, size: 0.2 }) +
  paint('M-18,6C-8,2 8,2 18,6C16,22 -16,22 -18,6Z', ['#7a1430', '#4a1030', '#240820'], {
    outline: 4,
    moon: false,
    rim: false,
  });
/**
 * Tall stretches the eye upwards and leaves its width alone: 1.15 turns a half height of 8 into
 * 9.2 beside a half width of 8.5. The result is a string, not a function, because lion adds it
 * straight into its picture. Lion's own size does not scale anything; above 1 it switches on the
 * glow, so 1.3 means a glowing face.
 */
const eye = (tall: number) =>
  [-17, 17]
    .map(
      x =>
        oval(x, -18, 8.5, 8 * tall, ink) +
        oval(x, -18, 5.5, 5.2 * tall, '#ff5a3c') +
        oval(x + 1.5, -20, 1.8, 1.8, '#fff'),
    )
    .join('');

/** He kept the door. The house is gone. */
export const doorSoldier: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: { ...body.bones, ring: ['face', 0, 14], bolt: ['body', 0, -62] },
  parts: {
    arm_r: part('arm_r', upper(shaded)),
    fore_r: part('fore_r', fore(shaded)),
    hand_r: part('hand_r', fist(shaded)),
    ...legs('r'),
    ...legs('l'),
    door: part(
      'body',
      () =>
        paint('M-84,-196H84V8H-84Z', red, {
          outline: 7,
          shade: [14, -12],
          deep: true,
          inside: line('M0,-200V12', 6, ink) + line('M-44,-200V12M44,-200V12', 3, red[2], 0.6),
        }) +
        rows.join('') +
        paint('M-92,2H92V20H-92Z', indigo, { outline: 6, size: 0.5 }) +
        paint('M-98,-194C-60,-206 60,-206 98,-194L112,-226C60,-214 -60,-214 -112,-226Z', indigo, {
          outline: 6.5,
          size: 0.7,
          inside: line('M-100,-206C-60,-214 60,-214 100,-206', 5, gold[1]),
        }) +
        paint('M-18,-210L0,-238L18,-210Z', gold, { outline: 5.5, size: 0.5 }),
    ),
    bolt: {
      bone: 'bolt',
      show: null,
      pictures: {
        // With show at null no picture is chosen at first, so the bolt stays away until something
        // selects this one. The beam spans -112 to 112 and sticks out 28 beyond the door on each
        // side. The iron brackets come after it and wrap it; the one at 52 runs from 39 to 65.
        is: () =>
          paint('M-112,-15H112V15H-112Z', 'wood', {
            outline: 6,
            size: 0.6,
            inside: line('M-100,-3H-40M-20,4H50M64,-4H104', 3, '#452335'),
          }) +
          [-52, 52]
            .map(x => paint(`M${x - 13},-24H${x + 13}V24H${x - 13}Z`, 'iron', { outline: 5, size: 0.4 }))
            .join(''),
      },
    },
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: lion(eye(1), 'M-28,-30L-8,-28M28,-30L8,-28', 1),
        angry: lion(eye(1.15), 'M-30,-38L-6,-26M30,-38L6,-26', 1.3),
        shut: lion(
          line('M-26,-18C-20,-12 -14,-12 -8,-18M8,-18C14,-12 20,-12 26,-18', 5),
          'M-28,-30L-8,-30M28,-30L8,-30',
          1,
        ),
      },
    },
    ring: part(
      'ring',
      () =>
        line('M-20,0C-34,40 34,40 20,0', 14) +
        line('M-20,0C-34,40 34,40 20,0', 7, gold[1]) +
        line('M-18,10C-20,26 0,30 10,28', 2.5, '#fffbe0'),
    ),
    arm_l: part('arm_l', upper(indigo)),
    fore_l: part('fore_l', fore(indigo)),
    hand_l: part('hand_l', fist(indigo)),
  },
  order: `~arm_r ~fore_r arm_r fore_r hand_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l door bolt face ring ~arm_l ~fore_l arm_l fore_l hand_l`,
  springs: { ring: { hz: 2.6, damp: 0.14, tip: [0, 34], hang: 0.9, air: 1, limit: [-60, 60] } },
  motions,
};
