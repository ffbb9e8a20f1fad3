/*
 * Builds a robed two-legged figure who carries a pole with five jars across the back. The skeleton
 * comes from `biped`; the pole is a bone on the body and the jars are bones on the pole, three on
 * one side and two on the other, so whatever moves the pole carries them along. `solve` runs the
 * biped's own solver and then counters the lean for the pole. The jar springs are generated with
 * rates from 1.95 to 2.55, so the jars do not swing in step. A sixth jar, `dose`, hangs from the
 * right hand and has no picture showing by default.
 */
import { fill, glow, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { text } from '#drawing/text';
import { lowerLink, slit } from './marks';
import { motions, SCALE, WAIST } from './motions/poisonDoctor';

/**
 * Thigh and shin are drawn by `trouser`, arm and forearm by `upper` and `sleeve`, each with its
 * own fixed length, so a change here needs the matching drawing changed as well.
 */
const body = biped({
  waist: WAIST,
  hips: [-12, 14],
  thigh: 46,
  shin: 40,
  ankle: 16,
  ball: 26,
  heel: -14,
  shoulders: [
    [-26, -88],
    [26, -90],
  ],
  arm: 44,
  fore: 50,
  neck: [8, -98],
});
/**
 * Taken out as arrays because single tones are read by index below; where no tone is needed,
 * `paint` is simply given a name such as 'hair'.
 */
const { purple, jade, wood } = materials;
/**
 * A darker purple for the right arm, which `order` puts before the torso; the left arm, listed
 * last, uses the plain one.
 */
const shaded: Material = ['#a870d8', '#6a3aaa', '#371f70'];
const skin: Material = ['#e0f4d4', '#a4c8b0', '#5c7a8a'];

const upper = (of: Material) => () =>
  paint('M-15,-10C-10,-20 10,-20 15,-10C18,10 18,28 17,46C8,52 -8,52 -17,46C-18,28 -18,10 -15,-10Z', of, {
    joined: true,
    rim: false,
    size: 0.6,
  });
/**
 * Flares from 17 to 32 on each side of the bone. The trim line runs from -40 to 40, wider than the
 * cuff, so that it reaches both edges. Both hands come before their sleeve in `order`, which lets
 * the cuff cover the wrist.
 */
const sleeve = (of: Material) => () =>
  paint('M-17,-6C-10,-14 10,-14 17,-6C22,12 28,28 32,44C14,52 -14,52 -32,44C-28,28 -22,12 -17,-6Z', lowerLink(of), {
    joined: true,
    rim: false,
    size: 0.6,
    inside: line('M-40,32C-14,44 14,44 40,32', 7, jade[1]),
  });
const hand = () =>
  paint('M-10,-8H10L14,10L20,30L9,18L4,34L-3,18L-10,30L-12,14L-20,18Z', skin, { outline: 4.5, size: 0.4 });
/**
 * The rounded top rises above the joint and covers the end of the piece before it. The thigh is
 * drawn 48 long on a bone of 46, so the two still overlap when the knee bends.
 */
const trouser = (length: number) => () =>
  paint(`M-11,-10C-6,-15 6,-15 11,-10L10,${length}H-10Z`, 'hair', { joined: true, rim: false, size: 0.5 });
/**
 * The sole is a box from -24 to 38, wider than the foot, so it meets the outline at heel and toe.
 */
const sandal = () =>
  paint('M-14,-8H12C24,-4 32,4 31,14H-17C-18,4 -18,-4 -14,-8Z', skin, {
    joined: true,
    size: 0.4,
    inside: fill('M-24,9H38V20H-24Z', wood[1]) + line('M4,-10L14,10', 4, wood[1]),
  });
const leg = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, trouser(48)),
  [`shin_${side}`]: part(`shin_${side}`, trouser(40)),
  [`foot_${side}`]: part(`foot_${side}`, sandal),
});

/**
 * The Record type makes every key a plain string to the compiler, so a `jar` call has to spell one
 * of these names exactly. Yellow serves twice, for `jar4` and for the `dose` in the hand.
 */
const glazes: Record<string, Material> = {
  green: jade,
  red: ['#ff9a7a', '#d8403a', '#7a1a3c'],
  violet: purple,
  yellow: ['#fff0a8', '#e8b040', '#8f5a2a'],
  blue: ['#a8d4ff', '#3f7ad0', '#233c8a'],
};
/** A small jar on its cord, hanging from 0,0. */
const jar = (glaze: keyof typeof glazes, cord: number) => () =>
  line(`M0,0V${cord}`, 7) +
  line(`M0,0V${cord}`, 3, '#f0c070') +
  place(
    0,
    cord,
    0,
    1,
    paint('M-12,6C-32,14 -32,44 -16,52H16C32,44 32,14 12,6Z', glazes[glaze], {
      size: 0.5,
      inside: oval(12, 20, 5, 7, '#fff', 0.6),
    }) + paint('M-15,-6H15L12,8H-12Z', 'red', { outline: 4.5, size: 0.3 }),
  );
/**
 * Any size above 1 also switches on the glow and the slanted brows, so size picks the mood as well
 * as the scale. At 1.3 the slits get 1.014 and 0.962; at exactly 1 there is no glow and the brows
 * lie almost flat.
 */
const face = (size: number) => () =>
  (size > 1 ? glow(12, -36, 70, '#5affb0', 0.4) : '') +
  slit(-10, -40, 1, '#7affb0', 0.78 * size) +
  slit(32, -40, -1, '#7affb0', 0.74 * size) +
  line(size > 1 ? 'M-32,-62L4,-50M52,-62L22,-50' : 'M-30,-56L0,-54M50,-56L24,-54', 5);

/** First the poison, then the cure. Very few have asked for the second part. */
export const poisonDoctor: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    pole: ['body', -4, -112],
    jar1: ['pole', -126, 6],
    jar2: ['pole', -86, 4],
    jar3: ['pole', -46, 4],
    jar4: ['pole', 96, 4],
    jar5: ['pole', 136, 6],
    skirt: ['bone2', 0, 0],
    beard: ['head', 20, -8],
    dose: ['hand_r', 0, 6],
    licence: ['bone2', 22, 2],
  },
  parts: {
    jar4: part('jar4', jar('yellow', 22)),
    dose: { bone: 'dose', show: null, pictures: { is: jar('yellow', 12) } },
    hand_r: part('hand_r', hand),
    arm_r: part('arm_r', upper(shaded)),
    sleeve_r: part('fore_r', sleeve(shaded)),
    ...leg('r'),
    ...leg('l'),
    skirt: part('skirt', () =>
      paint('M-32,-12L32,-12C40,12 44,34 46,52L24,46L4,58L-18,46L-44,54C-42,32 -38,10 -32,-12Z', purple, {
        inside: line('M-50,40L-18,34L4,46L24,34L50,40', 5, jade[1]),
      }),
    ),
    torso: part('body', () =>
      paint('M-30,-98C-14,-108 22,-108 36,-96C42,-60 38,-20 32,6H-32C-38,-24 -38,-66 -30,-98Z', purple, {
        inside:
          fill('M-10,-112L16,-52L40,-108Z', '#f2e4c6') +
          line('M-14,-110L16,-46V10M44,-104L16,-46', 6, jade[1]) +
          line('M-40,-4H40', 8, wood[1]),
      }),
    ),
    licence: part(
      'licence',
      () =>
        line('M0,-4V8', 4, '#d93a33') +
        paint('M-13,8H13V40H-13Z', 'iron', {
          outline: 4.5,
          size: 0.4,
          inside: text('毒', 0, 32, { size: 22, font: 'brush', colour: '#1a1230', outline: 0 }),
        }),
    ),
    head: part('head', () =>
      paint('M-30,-60C-36,-20 -20,10 14,16C44,10 54,-20 50,-58C34,-80 -16,-80 -30,-60Z', skin, {
        shade: [8, -9],
        inside: line('M-22,-24L-8,-16M46,-26L34,-18', 3.5, '#5c7a8a', 0.8),
      }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(1),
        angry: face(1.3),
        // The lids sit near the height of the open slits, y -40, so the eyes stay in place through
        // a blink.
        shut: () => line('M-26,-40C-18,-32 -6,-32 2,-38M20,-38C26,-32 38,-32 46,-40', 5.5),
      },
    },
    scarf: part('face', () =>
      paint('M-34,-22C-10,-12 30,-12 54,-24C56,0 44,20 12,24C-18,20 -34,2 -34,-22Z', jade, {
        size: 0.6,
        inside: line('M-24,-6C-6,2 26,2 44,-8M-14,8C0,12 20,12 32,6', 3.5, jade[2], 0.7),
      }),
    ),
    beard: part('beard', () =>
      paint('M-12,4C-2,0 10,0 16,4C14,24 8,40 0,54C-8,38 -12,22 -12,4Z', 'hair', { outline: 4.5, size: 0.4 }),
    ),
    hat: part('head', () =>
      paint(
        'M-64,-66C-42,-86 -6,-122 10,-134C28,-122 64,-86 86,-66C48,-52 -28,-52 -64,-66Z',
        ['#f0d08a', '#c08c4a', '#6f463c'],
        {
          outline: 5.5,
          inside: line('M10,-130L-30,-60M10,-130L-4,-56M10,-130L26,-56M10,-130L54,-60', 3, '#6f463c', 0.7),
        },
      ),
    ),
    pole: part('pole', () =>
      paint('M-140,2C-60,-12 60,-12 150,2L150,12C60,0 -60,0 -140,12Z', 'wood', { outline: 5, size: 0.4 }),
    ),
    jar1: part('jar1', jar('green', 18)),
    jar2: part('jar2', jar('red', 34)),
    jar3: part('jar3', jar('violet', 16)),
    jar5: part('jar5', jar('blue', 30)),
    hand_l: part('hand_l', hand),
    arm_l: part('arm_l', upper(purple)),
    sleeve_l: part('fore_l', sleeve(purple)),
  },
  order: `jar4 dose hand_r ~arm_r ~sleeve_r arm_r sleeve_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l skirt torso licence jar3 jar2 jar1 jar5 pole beard head face scarf hat
    hand_l ~arm_l ~sleeve_l arm_l sleeve_l`,
  // The pole is a child of the body and would tip with it, so it is turned back by nine tenths of
  // the lean: a lean of 20 turns it by -18. The jars hang from the pole and take the same turn.
  solve(bones, c) {
    // This method replaces the `solve` spread in from `body`, so without this call the biped's own
    // posing would never run.
    body.solve(bones, c);
    // the pole lies level on a bent back
    bones.turn('pole', -c.lean * 0.9);
  },
  springs: {
    pole: { hz: 3, damp: 0.2, tip: [-120, 0], air: 1, limit: [-7, 7] },
    ...Object.fromEntries(
      [1, 2, 3, 4, 5].map(i => [
        `jar${i}`,
        { hz: 1.8 + i * 0.15, damp: 0.14, tip: [0, 60], hang: 1, air: 1, limit: [-90, 90] },
      ]),
    ),
    skirt: { hz: 2.8, damp: 0.35, tip: [0, 50], hang: 0.4, air: 2, limit: [-24, 24] },
    beard: { hz: 2.6, damp: 0.25, tip: [0, 50], hang: 0.7, air: 2, limit: [-50, 50] },
    licence: { hz: 2.6, damp: 0.2, tip: [0, 40], hang: 0.9, air: 1, limit: [-70, 70] },
  },
  motions,
};
