/*
 * Draws a floating bailiff with a tall hat, a paper list in one hand and a chain in the other. The
 * drifter skeleton gives body, arms and hover, and the rig adds hanging things to it. Hat, list
 * and chain are each split into two bones, the second a child of the first, so they can bend in
 * the middle as springs act on them. The pose is the drifter's with one change to the held bone,
 * and the finished rig is handed to withTrails for a trail on the chain during the attack.
 */
import { fill, ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Drifter, drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { text } from '#drawing/text';
import { aura, lowerLink, slit } from './marks';
import { motions } from './motions/hatBailiff';

/**
 * These points place the joints that the arm shapes are drawn for. The neck at -46 is above the
 * shoulders at -28 and -30, since negative y is up.
 */
const body = drifter({
  hover: 112,
  shoulders: [
    [-44, -28],
    [46, -30],
  ],
  arm: 42,
  fore: 46,
  neck: [4, -46],
});
/**
 * The middle steel colour is the metal of the chain. In links all the dark ellipses are drawn
 * first at width 10 and all the steel ones after at 4.6, so the dark edge of one link does not
 * cover the metal of its neighbour.
 */
const { ghost, steel } = materials;
/**
 * Robe, hem and left arm share this set.
 */
const robe: Material = ['#6a74c8', '#34366e', '#1a173f'];
/**
 * Only for the right arm and its sleeve, which are listed before the robe.
 */
const shaded: Material = ['#484e94', '#262852', '#12102e'];

/**
 * Ends at about y=48 for an arm of 42, so some cloth stays under the sleeve when the elbow bends.
 */
const upper = (of: Material) => () =>
  paint('M-18,-10C-12,-22 12,-22 18,-10C22,8 22,28 20,44C10,50 -10,50 -20,44C-22,28 -22,8 -18,-10Z', of, {
    joined: true,
    rim: false,
    size: 0.6,
  });
/**
 * The cuff is slightly lopsided, from x=-36 to 42, and the pale trim is drawn from -48 to 50 to be
 * sure of reaching both sides.
 */
const sleeve = (of: Material) => () =>
  paint('M-20,-6C-12,-16 12,-16 20,-6C26,14 34,32 42,54C16,64 -16,64 -36,52C-28,32 -26,12 -20,-6Z', lowerLink(of), {
    joined: true,
    rim: false,
    size: 0.6,
    inside: line('M-48,40C-16,54 16,54 50,42', 7, '#bfe6ea'),
  });
/**
 * The same outline serves left and right, so the two hands are copies and not mirror images.
 */
const hand = () =>
  paint('M-10,-4H12C18,8 18,20 13,26L18,40L7,28L2,42L-5,28L-13,38L-12,22C-17,14 -16,4 -10,-4Z', ghost, {
    outline: 4.5,
    size: 0.4,
  });

/** Links hanging from 0,0. */
const links = (count: number, weight = '') =>
  Array.from(
    { length: count },
    (_, i) =>
      `<ellipse cx="0" cy="${8 + i * 15}" rx="${i % 2 ? 4 : 8}" ry="10" fill="none" stroke="${ink}" stroke-width="10"/>`,
  ).join('') +
  Array.from(
    { length: count },
    (_, i) =>
      `<ellipse cx="0" cy="${8 + i * 15}" rx="${i % 2 ? 4 : 8}" ry="10" fill="none" stroke="${steel[1]}" stroke-width="4.6"/>`,
  ).join('') +
  weight;
/**
 * Above size 1 the brows change as well as the slits: the left one drops 14 units towards the nose
 * instead of 2. All mouths are centred on x=10, which is where the tongue bone hangs, so the
 * tongue stays in the middle when the face changes. The order string lists the tongue before the
 * face, so the mouth line crosses its root.
 */
const face = (size: number, mouth: string) => () =>
  slit(-18, -20, 1, '#ffe14a', 0.95 * size) +
  slit(34, -20, -1, '#ffe14a', 0.9 * size) +
  line(size > 1 ? 'M-42,-44L-4,-30M54,-44L20,-30' : 'M-40,-38L-4,-36M54,-38L20,-36', 6) +
  line(mouth, 5);

/**
 * The split pieces overlap so that no gap opens when they bend. The upper hat starts at y=14 on a
 * bone 66 above the lower one, which is 52 up, while the lower block reaches 70. The second sheet
 * begins at 58 - 6 = 52, and the first runs to 62. The chain keeps its rhythm over the joint: the
 * links are 15 apart, the last of the first piece is centred at 38, and the next at 44 + 8 = 52.
 */
const bailiff: Rig<Drifter> = {
  ...body,
  scale: 0.84,
  faces: 'left',
  bones: {
    ...body.bones,
    hem: ['body', 0, 20],
    hat: ['head', 4, -44],
    hat2: ['hat', 0, -66],
    list: ['hand_l', 0, 12],
    list2: ['list', 0, 58],
    chain: ['held_r', 0, 14],
    chain2: ['chain', 0, 44],
    tongue: ['face', 10, 6],
  },
  parts: {
    aura: aura('body', 0, -30, 190, '#8f9aff', 0.35),
    chain2: part('chain2', () =>
      links(3, place(0, 54, 0, 1, paint('M-15,-8H15L20,14H-20Z', steel, { outline: 5, size: 0.4 }))),
    ),
    chain: part('chain', () => links(3)),
    hand_r: part('hand_r', hand),
    arm_r: part('arm_r', upper(shaded)),
    sleeve_r: part('fore_r', sleeve(shaded)),
    hem: part('hem', () =>
      paint(
        'M-60,-24C-66,10 -74,36 -90,66L-62,56L-50,86L-24,62L-4,96L18,60L42,84L54,54L84,64C70,34 64,6 62,-26Z',
        lowerLink(robe),
        {
          joined: true,
          deep: true,
          rim: false,
          inside: line('M-34,-6C-38,20 -42,38 -48,56M4,-6C4,20 2,40 -2,62M38,-8C42,18 44,36 50,52', 4, '#7d86d6', 0.6),
        },
      ),
    ),
    robe: part('body', () =>
      paint('M-50,-58C-20,-70 28,-70 56,-58C70,-30 68,2 68,26C32,40 -32,40 -66,26C-66,0 -64,-32 -50,-58Z', robe, {
        joined: true,
        shade: [11, 0],
        rim: false,
        inside:
          fill('M-16,-76L10,-14L38,-76Z', '#e8f6f8') +
          line('M-22,-74L10,-8L44,-74M10,-8V44', 7, '#bfe6ea') +
          line('M-76,14C-32,28 32,28 76,14', 9, '#d93a33'),
      }),
    ),
    head: part('head', () =>
      paint('M-46,-46C-50,0 -24,24 8,24C44,24 66,0 60,-46C44,-72 -32,-72 -46,-46Z', ghost, {
        shade: [9, -9],
        inside: fill('M-60,-30C-40,-36 -40,-10 -46,8L-70,4ZM74,-30C54,-36 54,-10 60,8L82,4Z', '#6a8fbd', 0.5),
      }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: face(1, 'M-4,6H24'),
        angry: face(1.3, 'M-8,10C0,2 20,2 28,10'),
        // Brows are part of this picture, nearly level, so the frown goes when the eyes close. The
        // mouth is a straight line like the open one, a little shorter and lower.
        shut: () =>
          line('M-38,-16C-28,-8 -12,-8 -4,-14M20,-14C28,-8 44,-8 52,-16M-40,-36L-6,-32M52,-36L20,-32', 6) +
          line('M-2,8H22', 5),
      },
    },
    tongue: part('tongue', () =>
      paint('M-9,-2H9C12,14 10,30 0,38C-10,30 -12,14 -9,-2Z', 'red', {
        outline: 4.5,
        size: 0.3,
        inside: line('M0,4V28', 3, '#8d1c37'),
      }),
    ),
    hat2: part('hat2', () =>
      paint('M-32,14L-26,-104C-18,-116 18,-116 26,-104L32,14Z', ['#fffdf2', '#f2ead8', '#b8a6c4'], {
        joined: true,
        outline: 6,
        rim: false,
        shade: [9, 0],
        inside:
          text('見', 0, -48, { size: 42, font: 'brush', colour: '#c42a35', outline: 0 }) +
          text('生', 0, -2, { size: 42, font: 'brush', colour: '#c42a35', outline: 0 }),
      }),
    ),
    hat: part('hat', () =>
      paint('M-44,8L-32,-70H32L44,8C20,18 -20,18 -44,8Z', ['#f2ead8', '#f2ead8', '#b8a6c4'], {
        joined: true,
        outline: 6,
        rim: false,
        shade: [9, 0],
        inside:
          text('財', 0, -20, { size: 42, font: 'brush', colour: '#c42a35', outline: 0 }) +
          line('M-50,0C-20,12 20,12 50,0', 8, '#d93a33'),
      }),
    ),
    list2: part('list2', () =>
      paint('M-24,-6H24V30C24,42 4,42 4,32H-24Z', 'paper', {
        outline: 4.5,
        size: 0.5,
        inside: line('M-14,2V24M-2,2V22M10,2V26', 3.4, '#8a4a3c'),
      }),
    ),
    list: part(
      'list',
      () =>
        paint('M-24,-4H24V62H-24Z', 'paper', {
          outline: 4.5,
          size: 0.5,
          inside: line('M-14,10V56M-2,10V50M10,10V58', 3.4, '#8a4a3c') + oval(12, 50, 7, 7, '#d93a33'),
        }) + paint('M-32,-12H32V2H-32Z', 'wood', { outline: 4.5, size: 0.3 }),
    ),
    hand_l: part('hand_l', hand),
    arm_l: part('arm_l', upper(robe)),
    sleeve_l: part('fore_l', sleeve(robe)),
  },
  order: `aura chain2 chain hand_r ~arm_r ~sleeve_r arm_r sleeve_r ~hem ~robe hem robe head tongue face ~hat2 ~hat hat2 hat
    list2 list hand_l ~arm_l ~sleeve_l arm_l sleeve_l`,
  // The controls are only passed on: the half turn is the same whatever the pose. The chain bones
  // are children of held_r, so both pieces turn over with it.
  solve(bones, c) {
    // This method replaces the one spread in from body, and without the call the drifter's pose
    // would be lost. It comes before the turn so that the turn follows the drifter's own work on
    // the bones.
    body.solve(bones, c);
    // a chain hangs where a blade would stand
    bones.turn('held_r', 180);
  },
  springs: {
    hem: { hz: 1.8, damp: 0.3, tip: [0, 80], hang: 0.5, air: 3, limit: [-34, 34] },
    hat: { hz: 3.6, damp: 0.3, tip: [0, -66], air: 1, limit: [-9, 9] },
    hat2: { hz: 2.8, damp: 0.24, tip: [0, -110], air: 1.4, limit: [-20, 20] },
    list: { hz: 2.6, damp: 0.2, tip: [0, 60], hang: 1, air: 3, limit: [-120, 120] },
    list2: { hz: 2.6, damp: 0.2, tip: [0, 50], hang: 0.2, air: 4, limit: [-60, 60] },
    chain2: { hz: 4, damp: 0.2, tip: [0, 50], hang: 0.5, limit: [-60, 60] },
    tongue: { hz: 3, damp: 0.24, tip: [0, 36], hang: 0.8, air: 1, limit: [-60, 60] },
  },
  motions,
};

/** Comes from below with a list, and is never in a hurry. The hat says: see me once and be rich. */
export const hatBailiff = withTrails(bailiff, {
  attack: [{ from: 658, to: 760, inner: 0, outer: -104, bone: 'chain', colours: ['#ffffff', '#a8b8ff', '#4a50a8'] }],
});
