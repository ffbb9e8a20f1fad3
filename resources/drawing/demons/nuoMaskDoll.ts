/*
 * Draws a doll with a small face and a big horned mask and hangs the pieces on a biped skeleton.
 * Small functions build the drawings as strings, part ties each one to a bone, and order has to
 * name every part by its key. Spreading body into the rig brings in what the biped plan supplies,
 * and the bones for bell, mask, lost mask and tuft are added to its own. Mask and lost start with
 * no picture and appear when their picture is switched to the one called is.
 */
import { fill, ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { lowerLink } from './marks';
import { motions, SCALE, WAIST } from './motions/nuoMaskDoll';

/**
 * The waist comes from the motions module, so drawing and motions share one height. The lengths
 * here are matched by numbers in the paths below, such as the sole at y 12 for the ankle of 12;
 * change them together.
 */
const body = biped({
  waist: WAIST,
  hips: [-16, 16],
  thigh: 24,
  shin: 22,
  ankle: 12,
  ball: 20,
  heel: -12,
  shoulders: [
    [-28, -48],
    [28, -50],
  ],
  arm: 30,
  fore: 38,
  neck: [2, -56],
});
/**
 * Paint also accepts a material by name, as in 'red'. These are taken out because single tones are
 * needed too, such as red[1] for trimmings.
 */
const { ghost, gold, red } = materials;
/**
 * For the torso and the left arm.
 */
const jacket: Material = ['#ffc25a', '#e8822e', '#8f3440'];
/**
 * The same cloth in darker tones for the right arm, which sets it apart from the body.
 */
const shaded: Material = ['#d8863a', '#b0582e', '#6a283a'];

/**
 * Takes the material first and returns the drawing function that part wants, so one shape serves
 * both arms. The path runs from about -14 to 36, past both ends of the 30 long arm, and so
 * overlaps the sleeve at the elbow. Pieces painted as joined are the ones that order names twice,
 * with and without the ~.
 */
const upper = (of: Material) => () =>
  paint('M-14,-8C-8,-16 8,-16 14,-8C16,8 16,20 15,32C8,38 -8,38 -15,32C-16,20 -16,8 -14,-8Z', of, {
    joined: true,
    rim: false,
    size: 0.5,
  });
/**
 * Widens from 14 to each side at the elbow to 22 at the hem. The red band is wider still, 30 to
 * each side, and goes in through inside.
 */
const sleeve = (of: Material) => () =>
  paint('M-14,-6C-8,-12 8,-12 14,-6C17,8 20,20 22,30C10,38 -10,38 -22,30C-20,20 -17,8 -14,-6Z', lowerLink(of), {
    joined: true,
    rim: false,
    size: 0.5,
    inside: fill('M-30,20C-10,30 10,30 30,20V44H-30Z', red[1]),
  });
/**
 * Needs no argument, so it is handed to part as it is, for both hands.
 */
const hand = () =>
  paint('M-12,-10H12C18,0 18,14 12,20C4,26 -6,26 -12,20C-18,12 -18,0 -12,-10Z', ghost, {
    outline: 4.5,
    size: 0.4,
    inside: line('M-4,12V22M4,12V22', 2.6, '#6a8fbd'),
  });
/**
 * The length is the lower edge of the path. The thigh is 24 long but gets 28, which leaves 4 to
 * cover the knee; the shin gets just its own 22.
 */
const trouser = (length: number) => () =>
  paint(`M-12,-8C-6,-14 6,-14 12,-8L12,${length}H-12Z`, 'red', { joined: true, rim: false, size: 0.4 });
/**
 * Longer towards the toe, about 27 against 17 at the back, in keeping with ball 20 and heel -12 in
 * body.
 */
const shoe = () =>
  paint('M-13,-8H11C22,-4 28,4 27,12H-16C-17,4 -16,-4 -13,-8Z', 'hair', {
    joined: true,
    size: 0.4,
    inside: fill('M-20,7H32V16H-20Z', gold[1]),
  });
/**
 * Uses the same text as part key and bone name. Order relies on these keys, so a renamed bone has
 * to be changed there as well.
 */
const leg = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, trouser(28)),
  [`shin_${side}`]: part(`shin_${side}`, trouser(22)),
  [`foot_${side}`]: part(`foot_${side}`, shoe),
});

/** The small face that nobody should see. */
const face = (eyes: string, mouth: string) => () =>
  eyes + oval(-24, -20, 9, 6, '#ff8fae', 0.8) + oval(40, -20, 8, 6, '#ff8fae', 0.8) + line(mouth, 4);
/**
 * Tall stretches the dark and the coloured oval but not the highlight: at 1.15 the heights are
 * 12.65 and 6.9, and the highlight stays 3.4.
 */
const wet = (x: number, tall: number) =>
  oval(x, -34, 9, 11 * tall, ink) + oval(x + 1, -30, 5.5, 6 * tall, '#4ad0e8') + oval(x + 3, -40, 3.4, 3.4, '#c8ffff');

/**
 * Flip both chooses the side, x 52 or -52, and mirrors the path, so one drawing serves for two
 * horns. It returns the string at once, unlike the sleeves.
 */
const horn = (flip: 1 | -1) =>
  place(
    flip * 52,
    -44,
    0,
    [flip, 1],
    paint('M-20,14C4,8 18,-14 14,-52C40,-36 48,2 24,28C8,38 -14,34 -20,14Z', 'gold', {
      size: 0.6,
      inside: line('M-4,22L14,-2M10,26L28,2', 4, '#a65a22'),
    }),
  );
/**
 * The horns come first so that the red face covers their roots. The eyes are drawn once and
 * mirrored, which also sends each pupil 2 outwards from its centre. Joining with an empty string
 * matters, as an array turned into text would put commas into the drawing. The result is used
 * twice: upright on the head, and turned by 130 at .96 of its size for the lost mask lying by the
 * root.
 */
const mask = () =>
  horn(-1) +
  horn(1) +
  paint('M-70,-50C-40,-78 40,-78 70,-50C84,-14 74,34 40,56C20,66 -20,66 -40,56C-74,34 -84,-14 -70,-50Z', 'red', {
    outline: 6,
    shade: [12, -12],
    inside:
      fill('M-14,-80L0,-44L14,-80Z', gold[1]) +
      line('M-64,10C-50,20 -46,34 -40,48M64,10C50,20 46,34 40,48', 5, red[2], 0.8),
  }) +
  [-1, 1]
    .map(side =>
      place(
        0,
        0,
        0,
        [side, 1],
        paint('M8,-30C22,-48 48,-52 66,-40C54,-36 50,-28 46,-20C34,-30 20,-32 8,-30Z', 'gold', {
          outline: 4.5,
          size: 0.4,
        }) +
          oval(32, -12, 18, 16, ink) +
          oval(32, -12, 13, 12, '#ffe26a') +
          oval(34, -11, 5, 7, ink),
      ),
    )
    .join('') +
  paint('M-12,-8C-6,-14 6,-14 12,-8C20,4 14,14 0,14C-14,14 -20,4 -12,-8Z', 'gold', { outline: 4.5, size: 0.4 }) +
  paint('M-42,22C-20,14 20,14 42,22C40,46 20,54 0,54C-20,54 -40,46 -42,22Z', ['#5a1030', '#3a0a26', '#1c0618'], {
    outline: 4.5,
    moon: false,
    rim: false,
    inside: fill(
      'M-40,16L-32,40L-24,16ZM40,16L32,40L24,16ZM-20,14V26H-4V14ZM4,14V26H20V14ZM-12,58V44H12V58Z',
      '#fffbe9',
    ),
  });

/** The mask was made to frighten demons. It works best on its owner. */
export const nuoMaskDoll: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    bell: ['bone2', -18, 6],
    mask: ['head', 14, -30],
    lost: ['root', 100, -60],
    tuft: ['head', 0, -72],
  },
  parts: {
    arm_r: part('arm_r', upper(shaded)),
    fore_r: part('fore_r', sleeve(shaded)),
    ...leg('r'),
    ...leg('l'),
    torso: part('body', () =>
      paint('M-30,-58C-12,-66 16,-66 34,-58C42,-30 44,-4 46,14C20,24 -20,24 -42,14C-40,-6 -38,-32 -30,-58Z', jacket, {
        inside:
          fill('M-12,-70L4,-34L22,-70Z', '#fff3bd') +
          line('M4,-36V20', 4.5, red[1]) +
          line('M-50,4C-20,14 20,14 54,4', 6, red[1]) +
          oval(-18, -18, 7, 7, red[1]) +
          oval(26, -18, 7, 7, red[1]),
      }),
    ),
    bell: part(
      'bell',
      () =>
        line('M0,-8V2', 4, '#8d1c37') +
        paint('M0,2a11,11 0 1 0 .1,0Z', ['#ffc08a', '#d0703c', '#7a3038'], {
          outline: 4.5,
          size: 0.4,
          inside: line('M-9,14H9M0,14V22', 3, ink),
        }),
    ),
    tuft: part('tuft', () =>
      paint('M-12,10C-20,-8 -10,-26 4,-34C2,-22 14,-16 14,0C12,10 -4,14 -12,10Z', 'hair', { outline: 4.5, size: 0.4 }),
    ),
    head: part('head', () =>
      paint('M-42,-40C-44,-74 46,-78 52,-42C56,-14 34,6 6,6C-24,6 -42,-12 -42,-40Z', ghost, {
        shade: [9, -9],
        inside: fill(
          'M-60,-90H70V-56C50,-50 40,-62 28,-56C18,-50 8,-62 -4,-54C-18,-46 -30,-58 -60,-46Z',
          materials.hair[1],
        ),
      }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(wet(-8, 1) + wet(28, 1) + line('M-20,-52L-4,-56M24,-56L40,-52', 4), 'M4,-12C8,-16 14,-16 18,-12'),
        angry: face(
          wet(-8, 1.15) + wet(28, 1.15) + line('M-20,-52L-4,-58M24,-58L40,-52', 4),
          'M2,-8C6,-18 16,-18 20,-8',
        ),
        shut: face(line('M-18,-34C-12,-28 -4,-28 2,-34M20,-34C26,-28 34,-28 40,-34', 5), 'M4,-12C8,-16 14,-16 18,-12'),
      },
    },
    mask: { bone: 'mask', show: null, pictures: { is: mask } },
    arm_l: part('arm_l', upper(jacket)),
    fore_l: part('fore_l', sleeve(jacket)),
    hand_r: part('hand_r', hand),
    hand_l: part('hand_l', hand),
    lost: { bone: 'lost', show: null, pictures: { is: () => place(0, 0, 130, 0.96, mask()) } },
  },
  order: `~arm_r ~fore_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l
    torso bell tuft head face hand_r arm_r fore_r ~arm_l ~fore_l hand_l arm_l fore_l mask lost`,
  springs: {
    bell: { hz: 2.6, damp: 0.16, tip: [0, 22], hang: 1, air: 1, limit: [-100, 100] },
    tuft: { hz: 3, damp: 0.24, tip: [4, -36], air: 3, limit: [-34, 34] },
    mask: { hz: 4, damp: 0.3, tip: [0, 60], limit: [-9, 9], air: 1 },
  },
  motions,
};
