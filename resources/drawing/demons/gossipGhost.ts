/*
 * Draws a floating ghost with a long tongue in three links and sets up the bones that move it. A
 * drifter skeleton supplies the base bones and pose, and the rig adds bones for hem, hair lock,
 * pick and tongue. Small helpers return drawing functions instead of finished drawings, so one
 * shape can serve both arms in different colours, or the tongue links in different sizes. When a
 * pose is solved, the drifter goes first, then the root of the tongue is steered from two
 * controls, while the two links after it have springs of their own.
 */
import { fill, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { aura, lowerLink, slit } from './marks';
import { gossipControls, motions } from './motions/gossipGhost';

/**
 * The rig takes this in three ways: spread whole, its bones merged with the new ones, and its
 * solve called by hand. Y grows downwards as in SVG, so the neck at -34 sits above the shoulders
 * at -16 and -18.
 */
const body = drifter({
  hover: 138,
  shoulders: [
    [-42, -16],
    [44, -18],
  ],
  arm: 36,
  fore: 42,
  neck: [6, -34],
});
const { ghost, gold, purple } = materials;
/**
 * Colours of the right arm and sleeve, which the order string lists before the robe. The left pair
 * comes after the robe and uses the plain purple.
 */
const shaded: Material = ['#9a62d0', '#6a3aa4', '#3a1f6e'];
/**
 * The centre groove in link repeats the third colour as a literal, so a new tongue colour has to
 * be changed in both places.
 */
const flesh: Material = ['#ff9a90', '#e83a4a', '#8d1c47'];

/**
 * The bottom edge bulges to about y=40, a little past the arm length of 36 given to the drifter,
 * so the sleeve overlaps it when the elbow bends.
 */
const upper = (of: Material) => () =>
  paint('M-16,-10C-10,-20 10,-20 16,-10C20,6 20,22 18,36C8,42 -8,42 -18,36C-20,22 -20,6 -16,-10Z', of, {
    joined: true,
    rim: false,
    size: 0.5,
  });
/**
 * The pink trim runs from x=-46 to 46, wider than the cuff at -34 to 40, so it reaches both edges
 * without a gap.
 */
const sleeve = (of: Material) => () =>
  paint('M-18,-6C-10,-14 10,-14 18,-6C24,12 32,30 40,50C14,60 -14,60 -34,48C-26,28 -24,10 -18,-6Z', lowerLink(of), {
    joined: true,
    rim: false,
    size: 0.6,
    inside: line('M-46,36C-14,50 14,50 46,38', 7, '#ff9ab8'),
  });
/**
 * Both hands use this same function unmirrored, and the colour is fixed, so there is no shaded
 * version for the right side.
 */
const hand = () =>
  paint('M-10,-4H10C16,8 16,22 10,28C2,34 -6,32 -10,26C-16,18 -16,6 -10,-4Z', ghost, { outline: 4.5, size: 0.4 });
/**
 * Each link is drawn longer than the step to the next bone. With long=34 the sides run to y=38 and
 * the curve to about 43, while the next link starts at 34 and its rounded top reaches back to
 * about 22, so a bend opens no gap. With end set, the sides swell by 3 and close in a tip at
 * long+12, which is y=42 for the last link.
 */
const link =
  (long: number, wide: number, end = false) =>
  () =>
    paint(
      end
        ? `M${-wide},-5C${-wide * 0.6},-14 ${wide * 0.6},-14 ${wide},-5C${wide + 3},${long * 0.5} ${wide * 0.8},${long + 4} 0,${long + 12}C${-wide * 0.8},${long + 4} ${-wide - 3},${long * 0.5} ${-wide},-5Z`
        : `M${-wide},-5C${-wide * 0.6},-14 ${wide * 0.6},-14 ${wide},-5L${wide},${long + 4}C${wide * 0.6},${long + 11} ${-wide * 0.6},${long + 11} ${-wide},${long + 4}Z`,
      flesh,
      { joined: true, shade: false, rim: false, inside: line(`M0,-10V${long + 6}`, 3.5, '#8d1c47') },
    );
/**
 * Size does two jobs: it scales the slits and, above 1, swaps the arched brows for straight ones
 * slanting down to the nose. The angry picture passes 1.3, so the first slit gets 0.86 * 1.3 =
 * 1.118.
 */
const eyes = (size: number) => () =>
  slit(-16, -26, 1, '#ff5a7a', 0.86 * size) +
  slit(28, -26, -1, '#ff5a7a', 0.82 * size) +
  line(size > 1 ? 'M-36,-46L-4,-34M48,-46L18,-34' : 'M-34,-44C-26,-50 -14,-50 -6,-44M18,-44C26,-50 38,-50 46,-44', 4.5);

/** She only says one thing. The tongue is from all the others. */
export const gossipGhost: Rig<typeof gossipControls> = {
  ...body,
  scale: 0.62,
  faces: 'left',
  bones: {
    ...body.bones,
    hem: ['body', 0, 30],
    pick: ['head', -20, -92],
    lock: ['head', -40, -30],
    tongue1: ['head', 8, 0],
    tongue2: ['tongue1', 0, 34],
    tongue3: ['tongue2', 0, 34],
  },
  parts: {
    aura: aura('body', 0, 0, 160, '#ff7ab0', 0.3),
    arm_r: part('arm_r', upper(shaded)),
    sleeve_r: part('fore_r', sleeve(shaded)),
    lock: part('lock', () =>
      paint('M-14,-30C-28,0 -22,40 -36,78C-14,76 6,56 10,24C14,0 10,-20 6,-36Z', 'hair', {
        size: 0.6,
        inside: line('M-6,-20C-12,10 -10,40 -20,62', 3.5, materials.hair[0]),
      }),
    ),
    hem: part('hem', () =>
      paint(
        'M-52,-30C-60,0 -70,30 -84,62L-58,52L-50,80L-24,58L-4,90L16,56L40,78L50,50L78,58C66,28 60,0 56,-30Z',
        lowerLink(purple),
        {
          joined: true,
          deep: true,
          rim: false,
          inside: line(
            'M-30,-10C-34,14 -38,34 -44,50M4,-10C4,16 0,36 -2,60M36,-10C40,14 42,32 48,46',
            4,
            purple[2],
            0.7,
          ),
        },
      ),
    ),
    robe: part('body', () =>
      paint('M-48,-46C-20,-58 26,-58 54,-46C66,-20 62,10 62,34C30,46 -30,46 -60,34C-60,10 -62,-20 -48,-46Z', purple, {
        joined: true,
        shade: [10, 0],
        rim: false,
        inside:
          fill('M-14,-60L10,4L36,-60Z', '#ffe2ee') +
          line('M-20,-60L10,10L42,-60M10,10V50', 7, '#ff9ab8') +
          line('M-70,28C-30,42 30,42 70,28', 9, '#d93a33'),
      }),
    ),
    head: part('head', () =>
      paint('M-42,-46C-46,-4 -22,16 8,16C40,16 60,-4 56,-46C48,-78 -34,-78 -42,-46Z', ghost, {
        shade: [9, -9],
        inside: oval(-26, -8, 10, 7, '#ff8fae', 0.8) + oval(46, -8, 9, 7, '#ff8fae', 0.8),
      }),
    ),
    hair: part(
      'head',
      () =>
        paint(
          'M-50,-14C-66,-76 -30,-98 8,-98C48,-98 76,-72 62,-16C58,-36 50,-54 30,-62C34,-50 24,-52 14,-66C-4,-54 -34,-48 -50,-14Z',
          'hair',
          {
            size: 0.7,
            inside: line('M-40,-48C-30,-76 -4,-86 16,-86', 4, '#7d86d6'),
          },
        ) + paint('M-34,-88C-52,-104 -36,-130 -14,-126C6,-124 8,-102 -4,-90Z', 'hair', { size: 0.5 }),
    ),
    pick: part('pick', () =>
      place(
        0,
        0,
        -52,
        1,
        line('M0,34V-40M0,-40C-8,-48 -4,-58 4,-56', 9) +
          line('M0,34V-40M0,-40C-8,-48 -4,-58 4,-56', 4, gold[1]) +
          paint('M0,-26a7,7 0 1 0 .1,0Z', 'jade', { outline: 3.5, size: 0.2 }),
      ),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: eyes(1),
        angry: eyes(1.3),
        // Two sagging lines at the height of the open slits, with no brows.
        shut: () => line('M-32,-26C-24,-18 -10,-18 -2,-24M16,-24C24,-18 38,-18 44,-26', 5.5),
      },
    },
    lips: part('face', () =>
      paint('M-16,-4C-4,-12 20,-12 32,-4C30,14 -12,16 -16,-4Z', ['#7a1430', '#4a1030', '#240820'], {
        outline: 5,
        outlineColour: '#b01a3c',
        moon: false,
        rim: false,
      }),
    ),
    tongue1: part('tongue1', link(34, 13)),
    tongue2: part('tongue2', link(34, 12)),
    tongue3: part('tongue3', link(30, 12, true)),
    fan: part('held_r', () =>
      paint(
        'M0,10C-30,-4 -52,-30 -56,-58C-28,-76 28,-76 56,-58C52,-30 30,-4 0,10Z',
        ['#fff3d8', '#ffb0a0', '#c84a6a'],
        {
          size: 0.6,
          inside:
            line('M0,8L-44,-60M0,8L-22,-70M0,8V-74M0,8L22,-70M0,8L44,-60', 3, '#c84a6a', 0.8) +
            paint('M-8,-40C-8,-56 10,-56 12,-44C24,-40 18,-26 6,-28C-4,-24 -16,-30 -8,-40Z', 'red', {
              outline: 0,
              size: 0.3,
            }),
        },
      ),
    ),
    hand_r: part('hand_r', hand),
    hand_l: part('hand_l', hand),
    arm_l: part('arm_l', upper(purple)),
    sleeve_l: part('fore_l', sleeve(purple)),
  },
  order: `aura lock ~arm_r ~sleeve_r arm_r sleeve_r ~hem ~robe hem robe pick hair head face lips
    ~tongue1 ~tongue2 ~tongue3 tongue3 tongue2 tongue1 fan hand_r hand_l ~arm_l ~sleeve_l arm_l sleeve_l`,
  controls: gossipControls,
  // This replaces the solve that came in with the spread of body, so the drifter's version runs
  // only because it is called here.
  solve(bones, c) {
    body.solve(bones, c);
    // The half turn is added because the links are drawn from y=0 down towards positive y. The
    // next two bones are children of tongue1 and get no aim here.
    bones.aim('tongue1', c.tongue + 180);
    // Only the length follows reach; the width factor stays 1, so a long tongue does not grow fat.
    bones.stretch('tongue1', 1, c.reach);
  },
  springs: {
    hem: { hz: 1.8, damp: 0.3, tip: [0, 70], hang: 0.5, air: 3, limit: [-34, 34] },
    lock: { hz: 2.2, damp: 0.3, tip: [-20, 80], hang: 0.6, air: 4, limit: [-30, 50] },
    tongue2: { hz: 5, damp: 0.3, tip: [0, 34], air: 1, limit: [-50, 50] },
    tongue3: { hz: 5.4, damp: 0.24, tip: [0, 30], air: 1, limit: [-60, 60] },
  },
  motions,
};
