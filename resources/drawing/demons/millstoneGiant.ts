/*
 * Draws a giant built of four millstones threaded on an axle, with stone arms and short legs, on
 * top of the shared biped plan. The plan supplies the limb bones and the basic pose; this rig adds
 * a bone for each stone, for the rope and for a stone in the right hand. Its solve runs the plan's
 * first and then slides the stones apart by the twist control. The face hangs on the middle stone
 * and goes with it.
 */
import { glow, line, type Material, materials, oval, paint } from '#drawing/paint';
import { type Biped, biped } from '#drawing/rig/plans/biped';
import { type Part, part, type Rig } from '#drawing/rig/Rig';
import { lowerLink, slit, talisman } from './marks';
import { motions, SCALE, WAIST } from './motions/millstoneGiant';

/**
 * Measures for the plan, which returns bones and a solve function. The limb drawings below are cut
 * to fit these lengths, so change them together: a thigh of 28 is drawn to y 32 and a shin of 24
 * to y 26, and the surplus covers the joint.
 */
const body = biped({
  waist: WAIST,
  hips: [-34, 36],
  thigh: 28,
  shin: 24,
  ankle: 16,
  ball: 28,
  heel: -24,
  shoulders: [
    [-92, -88],
    [94, -90],
  ],
  arm: 58,
  fore: 62,
  neck: [0, -60],
});
const { rock } = materials;
const pale: Material = ['#b8bcf0', '#7f84c4', '#44487f'];
/**
 * For the right arm, which is painted first and lies behind the stones. The legs use pale on both
 * sides.
 */
const shaded: Material = ['#6a6eb0', '#484c8a', '#282a5c'];
const chip = (path: string) => line(path, 4, '#30346e', 0.7);

/**
 * Reaches y 64 for an arm length of 58, so its end lies under the forearm, which is painted later.
 */
const upper = (of: Material) => () =>
  paint('M-22,-16L-4,-24L20,-18L26,2L22,34L16,64L-16,64L-26,34L-28,4Z', of, {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.8,
    inside: chip('M-10,0L2,14M6,30L-6,44'),
  });
/**
 * lowerLink puts the base colour in place of the light one, so the highlight is not repeated below
 * the elbow. The cord is one curve stroked twice, 9 wide and then 5, which leaves a dark edge of 2
 * on either side.
 */
const fore = (of: Material) => () =>
  paint('M-22,-12L0,-18L22,-10L32,22L30,50L-30,50L-34,20Z', lowerLink(of), {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.8,
    inside: line('M-40,36C-10,46 10,46 40,34', 9, '#8d1c37') + line('M-40,36C-10,46 10,46 40,34', 5, '#e8483a'),
  });
/**
 * Starts 20 above its own origin. With a forearm length of 62 that is y 42, while the forearm is
 * drawn down to 50, so the wrist stays closed.
 */
const fist = (of: Material) => () =>
  paint('M-34,-10L-8,-20L24,-16L38,4L36,30L18,46L-16,46L-38,28Z', of, {
    outline: 6,
    size: 0.8,
    inside: line('M-14,20V42M4,20V44M20,16V40', 4.5, '#1a1230', 0.8),
  });
const leg = (length: number) => () =>
  paint(`M-26,-14L0,-20L26,-14L24,${length}H-24Z`, lowerLink(pale), {
    outline: 6,
    joined: true,
    rim: false,
    size: 0.7,
  });
const foot = () =>
  paint('M-28,-12L24,-12L44,4L44,16H-34L-36,0Z', pale, {
    outline: 6,
    joined: true,
    size: 0.7,
    inside: chip('M14,2V14M28,4V14'),
  });
/**
 * Each key serves as part name and bone name at once, and order spells out the same names.
 * Renaming one means renaming it in all three places.
 */
const legs = (side: 'l' | 'r'): Record<string, Part> => ({
  [`thigh_${side}`]: part(`thigh_${side}`, leg(32)),
  [`shin_${side}`]: part(`shin_${side}`, leg(26)),
  [`foot_${side}`]: part(`foot_${side}`, foot),
});

/** A millstone seen a little from above, its middle at 0,0. */
export const stone = (wide: number, high: number, of: Material) =>
  paint(
    `M${-wide},${-high / 2}C${-wide},${-high / 2 - 26} ${wide},${-high / 2 - 26} ${wide},${-high / 2}V${high / 2}C${wide},${high / 2 + 22} ${-wide},${high / 2 + 22} ${-wide},${high / 2}Z`,
    of,
    {
      outline: 6.5,
      shade: [14, -10],
      inside:
        line(
          `M${-wide},${-high / 2 + 2}C${-wide * 0.6},${-high / 2 + 20} ${wide * 0.6},${-high / 2 + 20} ${wide},${-high / 2 + 2}`,
          4.5,
          of[2],
        ) +
        [-0.7, -0.4, -0.1, 0.2, 0.5, 0.78]
          .map(x => line(`M${x * wide},${-high / 2 + 24}L${x * wide + 8},${high / 2 + 4}`, 3.5, of[2], 0.5))
          .join(''),
    },
  );
/**
 * A size above 1 also lights a glow behind the eyes, so of the two faces made here the angry one
 * alone has it. The second eye is flipped, which brings both low corners to the middle as a frown.
 * At 1.3 the eye shapes end near x 6 and begin again near 9; a larger size would make them
 * overlap.
 */
const face = (size: number, mouth: string) => () =>
  (size > 1 ? glow(4, 0, 80, '#ff8a4a', 0.4) : '') +
  slit(-24, -6, 1, '#ff9a3a', 1.1 * size, false) +
  slit(38, -6, -1, '#ff9a3a', 1.05 * size, false) +
  paint(mouth, ['#30346e', '#1c1e48', '#100e2c'], { outline: 4.5, moon: false, rim: false });

/** Three stones on an axle. He stops when the hill does. */
export const millstoneGiant: Rig<Biped> = {
  ...body,
  scale: SCALE,
  faces: 'left',
  bones: {
    ...body.bones,
    low: ['body', 0, -14],
    middle: ['body', 0, -62],
    upper: ['body', 0, -112],
    top: ['body', 0, -156],
    carried: ['hand_r', -14, 46],
    rope: ['body', 62, -30],
  },
  parts: {
    arm_r: part('arm_r', upper(shaded)),
    fore_r: part('fore_r', fore(shaded)),
    hand_r: part('hand_r', fist(shaded)),
    ...legs('r'),
    ...legs('l'),
    axle: part('body', () => paint('M-10,-196H10V10H-10Z', 'iron', { outline: 5.5, size: 0.4 })),
    low: part('low', () => stone(76, 26, rock)),
    middle: part('middle', () => stone(96, 30, pale)),
    upper: part(
      'upper',
      () =>
        stone(104, 30, rock) +
        line('M-104,6C-60,26 60,26 104,6', 14) +
        line('M-104,6C-60,26 60,26 104,6', 8, '#e8483a') +
        line(
          'M-96,10L-88,16M-70,16L-62,21M-42,20L-34,24M-12,22L-4,25M18,23L26,24M48,20L56,21M78,14L86,13',
          3,
          '#ffb08a',
        ),
    ),
    top: {
      bone: 'top',
      show: 'is',
      pictures: {
        // Shaft and gold cap belong to this picture and disappear with the stone, leaving the bare
        // axle, which reaches y -196 on the body. The carried part draws the same stone in the
        // hand, so a motion that shows it has to set top to null, or the stone is seen twice.
        is: () =>
          stone(82, 20, pale) +
          oval(0, -20, 20, 7, '#1a1230') +
          paint('M-9,-22H9V-46H-9Z', 'iron', { outline: 5, size: 0.4 }) +
          paint('M-14,-44H14L10,-56H-10Z', 'gold', { outline: 5, size: 0.4 }),
      },
    },
    rope: part('rope', () => talisman(0.66)),
    face: {
      bone: 'middle',
      show: 'open',
      pictures: {
        open: face(1, 'M-18,26L-6,20L8,26L22,20L34,26L22,34L8,30L-6,34Z'),
        angry: face(1.3, 'M-26,22L-10,16L8,22L26,16L42,22L28,42L8,36L-12,42Z'),
        shut: () => line('M-42,-2C-32,6 -16,6 -8,0M20,0C28,6 44,6 54,-2', 7) + line('M-12,28H30', 6),
      },
    },
    arm_l: part('arm_l', upper(pale)),
    fore_l: part('fore_l', fore(pale)),
    hand_l: part('hand_l', fist(pale)),
    carried: {
      bone: 'carried',
      show: null,
      pictures: { is: () => stone(82, 20, pale) + oval(0, -20, 20, 7, '#1a1230') },
    },
  },
  order: `~arm_r ~fore_r arm_r fore_r hand_r ~thigh_r ~shin_r ~foot_r foot_r shin_r thigh_r
    ~thigh_l ~shin_l ~foot_l foot_l shin_l thigh_l axle low middle face rope upper top carried ~arm_l ~fore_l arm_l fore_l hand_l`,
  // This replaces the solve that came in with the spread of body, so the plan's own must be called
  // here or the limbs would not be posed.
  solve(bones, c) {
    body.solve(bones, c);
    // each stone turns a little farther than the one below it
    bones.shift('low', -c.twist * 0.5, 0);
    // Signs alternate from stone to stone, so neighbours slide in opposite directions. With twist
    // 10 the shifts are -5, 4, -7 and 9.
    bones.shift('middle', c.twist * 0.4, 0);
    bones.shift('upper', -c.twist * 0.7, 0);
    // The stones are all children of body, so these shifts do not add up along the stack. Between
    // upper and top the offset is 16 at twist 10.
    bones.shift('top', c.twist * 0.9, 0);
  },
  springs: {
    rope: { hz: 2.4, damp: 0.2, tip: [0, 58], hang: 0.9, air: 2, limit: [-60, 60] },
    top: { hz: 4, damp: 0.2, tip: [0, -40], air: 1, limit: [-7, 7] },
    upper: { hz: 4.4, damp: 0.24, tip: [0, -40], air: 1, limit: [-5, 5] },
  },
  motions,
};
