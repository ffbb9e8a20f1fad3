/*
 * Describes a floating figure with an umbrella as a rig: bones to hang things on, parts that paint
 * pictures on those bones, an order to stack them in, and springs for what swings loose. The
 * shared drifter plan supplies the limbs and basic posing, and extra bones for hem, sash, hair,
 * canopy and bats are added to it. Pictures are functions that return SVG text; the canopy and the
 * face have several to switch between. A part painted with joined appears twice in the order,
 * first with ~ and then plain, so the two places must be changed together.
 */
import { fill, glow, ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { aura, lowerLink, slit } from './marks';
import { motions, witchControls } from './motions/umbrellaWitch';

/**
 * Joint positions and link lengths for the plan, and the arm drawings are cut to fit them. With
 * arm at 46 and fore at 50, longer links here need longer shapes in upper and sleeve, or gaps open
 * at the joints.
 */
const body = drifter({
  hover: 150,
  shoulders: [
    [-34, -54],
    [36, -56],
  ],
  arm: 46,
  fore: 50,
  neck: [6, -76],
});
/**
 * Unpacked because single shades are picked by index, such as hair[0] for strands and purple[2]
 * for folds. Where no single shade is needed, paint also takes a material by name, like 'hair' or
 * 'wood'.
 */
const { bone, purple, steel, hair, gold } = materials;
/**
 * For the right arm and sleeve, which the order puts behind the torso; the left ones, in front,
 * use purple. The three colours run from light to dark.
 */
const shaded: Material = ['#9a62d0', '#6a3aa4', '#3a1f6e'];
/**
 * Shared by the umbrella, the sash and the trimmings, so they stay one red. Index 1 colours the
 * flat bands and index 2 draws the umbrella's ribs.
 */
const cinnabar: Material = ['#ff8a5a', '#d42a34', '#7a1038'];

/**
 * Returns a picture instead of drawing at once, so one shape serves both arms in different
 * materials. It starts above the shoulder and ends near y 52, a few units past the 46 of its link,
 * so it still overlaps the sleeve when the elbow bends.
 */
const upper = (of: Material) => () =>
  paint('M-15,-10C-10,-20 10,-20 15,-10C18,10 18,28 17,48C8,54 -8,54 -17,48C-18,28 -18,10 -15,-10Z', of, {
    outline: 5.5,
    joined: true,
    rim: false,
    size: 0.6,
  });
/**
 * Starts a little above the elbow and falls well past the 50 of the fore link. The order paints it
 * after the hand, so the hand comes out from under the cloth. The red band runs from x -44 to 52,
 * beyond both edges of the sleeve, so it meets the outline on either side.
 */
const sleeve = (of: Material) => () =>
  paint(
    'M-17,-6C-10,-14 10,-14 17,-6C22,14 32,44 42,82C24,76 20,92 6,84C-6,94 -22,80 -34,84C-30,50 -22,14 -17,-6Z',
    lowerLink(of),
    {
      outline: 5.5,
      joined: true,
      rim: false,
      size: 0.7,
      inside: line('M-44,68C-18,76 20,78 52,66', 7, cinnabar[1]),
    },
  );
/**
 * Used as it is for both hands, with no mirroring here. The wrist is at 0,0 and the longest finger
 * reaches y 46.
 */
const hand = () =>
  paint('M-9,-6H10C16,6 16,18 12,24L15,42L6,28L1,46L-5,28L-12,42L-11,22C-15,12 -14,2 -9,-6Z', bone, {
    outline: 5,
    size: 0.4,
  });

/** The cinnabar of three hundred years, painted on oiled paper; the middle of its hem at 0,0. */
const canopy = () =>
  paint(
    'M-206,10C-190,-70 -96,-128 0,-132C98,-128 192,-70 208,10C188,-6 158,-8 138,8C112,-10 84,-10 66,8C44,-10 20,-10 0,8C-20,-10 -44,-10 -66,8C-86,-10 -112,-10 -138,8C-158,-8 -188,-6 -206,10Z',
    cinnabar,
    {
      outline: 7,
      shade: [20, -18],
      inside:
        line(
          'M0,-130C-60,-110 -118,-60 -138,8M0,-130C-30,-100 -58,-50 -66,8M0,-130V8M0,-130C30,-100 58,-50 66,8M0,-130C60,-110 118,-60 138,8',
          5,
          cinnabar[2],
          0.75,
        ) +
        `<path d="M-168,-40C-110,-78 -40,-90 0,-90C42,-90 112,-78 170,-40" fill="none" stroke="#ffd08a" stroke-width="6" stroke-opacity=".8"/>` +
        oval(0, -132, 34, 18, purple[1]),
    },
  ) +
  [-206, -138, -66, 0, 66, 138, 208]
    .map(x => paint(`M${x - 5},6L${x},-6L${x + 5},6L${x},26Z`, steel, { outline: 4, size: 0.2 }))
    .join('') +
  paint('M-9,-130L0,-164L9,-130Z', steel, { outline: 5, size: 0.3 });
/**
 * The canopy's other picture. Its origin is at the lower edge like that of the open one, so both
 * fit the same bone at the pole's top, y -196, and can be swapped without moving it. Four rib tips
 * show instead of seven, and a gold band goes round the cloth.
 */
const folded = () =>
  paint('M-30,10C-40,-60 -20,-130 0,-176C22,-130 42,-60 32,10C22,2 14,12 2,4C-10,12 -20,2 -30,10Z', cinnabar, {
    outline: 7,
    shade: [10, -8],
    inside:
      line('M-14,8C-18,-60 -8,-120 0,-160M14,8C20,-60 10,-120 2,-160M0,8V-160', 4.5, cinnabar[2], 0.75) +
      line('M-44,-40C-14,-30 18,-30 46,-40', 7, gold[1]),
  }) + [-26, -8, 10, 28].map(x => paint(`M${x - 4},4H${x + 4}L${x},24Z`, steel, { outline: 4, size: 0.2 })).join('');

/** One of five blessings, asleep. */
const bat = (x: number, size: number) =>
  place(
    x,
    4,
    0,
    size,
    paint('M0,0C-10,-4 -18,6 -20,22C-22,40 -12,54 0,62C12,54 22,40 20,22C18,6 10,-4 0,0Z', purple, {
      outline: 5.5,
      size: 0.4,
      inside: line('M-4,6C-10,24 -8,42 0,56M6,8C12,24 10,42 2,56', 4, purple[2]),
    }) +
      paint('M-9,52L-14,66L-3,60ZM9,52L14,66L3,60Z', purple, { outline: 4, size: 0.2 }) +
      line('M-7,48H-2M3,48H8', 3.4, ink),
  );
/**
 * Builds one expression from an eye size and a lip path. The glow depends on the size: open passes
 * 1 and gets none, while angry passes 1.35 and gets it, with eyes of 0.82 * 1.35 = 1.107 and 0.78
 * * 1.35 = 1.053. The brows are the same in both.
 */
const face = (size: number, lips: string) => () =>
  (size > 1 ? glow(6, -32, 90, '#ff5a7a', 0.5) : '') +
  slit(-12, -32, 1, '#ff5a7a', 0.82 * size) +
  slit(32, -32, -1, '#ff5a7a', 0.78 * size) +
  line('M-28,-52C-20,-56 -10,-56 -4,-52M20,-52C26,-56 36,-56 42,-52', 4) +
  paint(lips, 'red', { outline: 3.5, size: 0.2 });

/** The buyer. She has a receipt for the cinnabar, and the sun was not on it. */
export const umbrellaWitch: Rig<typeof witchControls> = {
  ...body,
  scale: 0.8,
  faces: 'left',
  bones: {
    ...body.bones,
    hem: ['body', 0, 30],
    sash: ['body', -8, 10],
    hair: ['head', -28, -40],
    hair2: ['hair', -10, 64],
    canopy: ['held_r', 0, -196],
    bats: ['canopy', 0, 0],
  },
  parts: {
    aura: aura('body', 0, -60, 300, '#c23aff', 0.35),
    bats: part('bats', () => bat(-138, 0.92) + bat(-66, 1) + bat(66, 1) + bat(138, 0.92)),
    pole: part('held_r', () =>
      paint('M-5,-196H5V34C5,50 -22,50 -22,32L-13,32C-12,38 -5,38 -5,30Z', 'wood', { outline: 5.5, size: 0.4 }),
    ),
    canopy: { bone: 'canopy', show: 'open', pictures: { open: canopy, shut: folded } },
    arm_r: part('arm_r', upper(shaded)),
    sleeve_r: part('fore_r', sleeve(shaded)),
    hand_r: part('hand_r', hand),
    hair2: part('hair2', () =>
      paint('M-14,-10C4,-18 18,-8 20,4C22,40 8,68 -14,92C-22,74 -22,24 -14,-10Z', 'hair', {
        joined: true,
        rim: false,
        size: 0.6,
        inside: line('M0,0C4,30 -2,56 -10,74', 3.5, hair[0]),
      }),
    ),
    hair: part('hair', () =>
      paint('M-4,-30C-26,-10 -34,30 -28,72C-12,80 8,76 12,66C18,34 24,0 20,-30Z', 'hair', {
        joined: true,
        rim: false,
        size: 0.7,
        inside: line('M-6,-14C-16,14 -16,44 -10,66M6,-14C0,14 0,40 2,60', 3.5, hair[0]),
      }),
    ),
    hem: part('hem', () =>
      paint(
        'M-40,-30C-48,10 -58,60 -84,112L-52,104L-38,122L-12,106L8,124L30,106L52,118L62,102L88,108C64,60 52,12 44,-30Z',
        lowerLink(purple),
        {
          outline: 6,
          joined: true,
          deep: true,
          rim: false,
          inside:
            line('M-20,0C-26,40 -36,70 -46,96M4,0C4,40 0,70 -2,100M26,0C32,40 40,70 48,92', 4, purple[2], 0.7) +
            line('M-90,94C-40,102 40,104 92,92', 6, cinnabar[1]),
        },
      ),
    ),
    torso: part('body', () =>
      paint('M-34,-78C-14,-88 22,-88 42,-76C50,-40 46,0 46,34H-42C-44,0 -46,-44 -34,-78Z', purple, {
        outline: 6,
        joined: true,
        shade: [9, 0],
        rim: false,
        inside: fill('M-12,-92L8,-40L32,-92Z', bone[1]) + line('M-16,-92L8,-34L38,-92M8,-34V44', 6, cinnabar[1]),
      }),
    ),
    sash: part(
      'sash',
      () =>
        paint('M-30,-8C-10,0 26,0 50,-10L50,8C26,18 -10,18 -30,10Z', cinnabar, { outline: 5, size: 0.5 }) +
        paint('M-8,4L10,4L16,66L2,56L-10,70Z', cinnabar, {
          outline: 5,
          size: 0.5,
          inside: line('M2,10L4,52', 3, '#ffd08a'),
        }),
    ),
    head: part('head', () =>
      paint('M-36,-56C-42,-16 -20,12 8,14C38,12 54,-16 50,-56C38,-86 -22,-86 -36,-56Z', bone, {
        outline: 6,
        shade: [8, -9],
        inside: oval(-20, -12, 9, 6, '#ff8fae', 0.55) + oval(42, -12, 7, 6, '#ff8fae', 0.55),
      }),
    ),
    fringe: part(
      'head',
      () =>
        paint(
          'M-44,-22C-56,-80 -24,-104 8,-104C42,-104 66,-80 56,-24C54,-46 44,-62 26,-72C14,-62 -18,-60 -34,-46C-38,-40 -42,-32 -44,-22Z',
          'hair',
          { outline: 6, size: 0.7, inside: line('M-34,-56C-26,-80 -2,-92 16,-92', 4, '#7d86d6') },
        ) +
        paint('M-22,-98C-38,-116 -26,-140 -2,-140C24,-142 38,-118 24,-100Z', 'hair', { outline: 6, size: 0.5 }) +
        line('M-44,-134L44,-108', 10) +
        line('M-44,-134L44,-108', 5, steel[1]) +
        paint('M40,-116a9,9 0 1 0 .1,0Z', 'red', { outline: 4.5, size: 0.2 }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(1, 'M2,-10C6,-14 9,-11 11,-11C13,-11 16,-14 20,-10C16,-4 6,-4 2,-10Z'),
        angry: face(1.35, 'M-2,-8C4,-14 9,-10 11,-10C13,-10 18,-14 24,-8C18,2 4,2 -2,-8Z'),
        // Written out apart from face, since closed eyes are curves and not slits. The lips repeat
        // the path used in open, so the mouth holds still while the eyes close; change one and the
        // other must follow.
        shut: () =>
          line(
            'M-26,-30C-18,-22 -8,-22 0,-28M18,-28C24,-22 36,-22 44,-30M-28,-50C-20,-54 -10,-54 -4,-50M20,-50C26,-54 36,-54 42,-50',
            5,
          ) +
          paint('M2,-10C6,-14 9,-11 11,-11C13,-11 16,-14 20,-10C16,-4 6,-4 2,-10Z', 'red', { outline: 3.5, size: 0.2 }),
      },
    },
    hand_l: part('hand_l', hand),
    arm_l: part('arm_l', upper(purple)),
    sleeve_l: part('fore_l', sleeve(purple)),
  },
  order: `aura ~hair2 ~hair hair2 hair pole bats canopy hand_r ~arm_r ~sleeve_r arm_r sleeve_r ~hem ~torso hem torso sash
    head face fringe hand_l ~arm_l ~sleeve_l arm_l sleeve_l`,
  controls: witchControls,
  // Replaces the solve that came with the spread of body. Of the control values in c, open shapes
  // the canopy and turn moves the bats.
  solve(bones, c) {
    // The plan's own posing runs only through this call; without it just the canopy and the bats
    // would be set.
    body.solve(bones, c);
    // an umbrella that shuts gets narrow and long
    const isOpen = c.open > 0.2;
    // Above 0.2 the width grows and the height shrinks as open rises: 0.71 by 1.26 at 0.5, and
    // 1.18 by 1.12 at 1. At 0.2 or below the height stays 1 and the width goes from 1 to 1.2. The
    // two formulas do not meet at the threshold, where the width goes from 1.2 to about 0.43, so
    // moving the threshold changes the size of that step.
    bones.stretch('canopy', isOpen ? 0.24 + 0.94 * c.open : 1 + c.open, isOpen ? 1.4 - 0.28 * c.open : 1);
    // Sideways only, and at most 10 units either way because a sine stays within -1 and 1. At turn
    // 0 the bats hang in the middle.
    bones.shift('bats', Math.sin(c.turn * 1.4) * 10, 0);
  },
  springs: {
    hem: { hz: 1.8, damp: 0.3, tip: [0, 110], hang: 0.5, air: 3, limit: [-26, 26] },
    sash: { hz: 2.2, damp: 0.24, tip: [0, 60], hang: 0.6, air: 3, limit: [-20, 20] },
    hair: { hz: 2, damp: 0.3, tip: [-8, 70], hang: 0.6, air: 4, limit: [-20, 50] },
    hair2: { hz: 2.2, damp: 0.26, tip: [0, 80], hang: 0.4, air: 4, limit: [-30, 50] },
    bats: { hz: 2.2, damp: 0.2, tip: [0, 60], hang: 0.5, air: 1, limit: [-9, 9] },
  },
  motions,
};
