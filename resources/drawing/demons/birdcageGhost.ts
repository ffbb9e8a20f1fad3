/*
 * Draws a ghost shut in a brass cage as parts that each hang from a bone. The limb helpers take a
 * material and return a drawing function, so one path serves the lit left arm and the shaded right
 * one. The cage comes in layers: some bars go behind the ghost, while others, with the door and
 * floor, go in front, and the left forearm and hand follow them all. The drifter plan sets the
 * base pose, solve moves ghost and door on top of it, and springs swing the loose pieces.
 */
import { fill, ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { drifter } from '#drawing/rig/plans/drifter';
import { part, type Rig } from '#drawing/rig/Rig';
import { withTrails } from '#drawing/rig/withTrails';
import { aura, coin, lowerLink, slit } from './marks';
import { cageControls, motions } from './motions/birdcageGhost';

const body = drifter({
  hover: 150,
  shoulders: [
    [-50, 16],
    [50, 10],
  ],
  arm: 48,
  fore: 50,
  neck: [4, -24],
});

const { ghost } = materials;
const shaded: Material = ['#bfe6ea', '#88b3d6', '#4d6aa8'];
const hollow: Material = ['#3b2c66', '#1d1440', '#0e0826'];

/** A bent brass bar with its light. */
const bar = (path: string, dim = false) =>
  line(path, 12) + line(path, 6, dim ? '#a6682e' : '#f0b940') + (dim ? '' : line(path, 2, '#fff0a8', 0.9));
/** From the ring at the top down to the floor of the cage. */
const bars = (...feet: number[]) => feet.map(x => `M${x * 0.16},-128C${x * 1.1},-112 ${x},-70 ${x},-30L${x},72`);

/**
 * Serves both links of an arm. The shape ends near y 56, past the 48 of the arm bone and the 50 of
 * the fore bone, so the links overlap and a bent elbow shows no gap.
 */
const upper = (of: Material) => () =>
  paint('M-13,-8C-8,-16 8,-16 13,-8C16,12 15,32 13,52C6,58 -6,58 -13,52C-16,32 -16,12 -13,-8Z', of, {
    joined: true,
    rim: false,
    size: 0.5,
  });
/**
 * The four dark wedges colour the fingertips, and each reaches a little past its tip, as (38,52)
 * does past (34,46). If a finger moves, its wedge has to move too.
 */
const hand = (of: Material) => () =>
  paint(
    'M-16,-10C-8,-18 10,-18 18,-8C24,2 24,10 22,16L34,46L14,28L10,54L-2,28L-14,50L-14,24L-30,34C-26,18 -22,4 -16,-10Z',
    of,
    {
      size: 0.5,
      inside: fill('M18,28L38,52L28,22ZM-2,34L10,60L12,34ZM-14,32L-14,56L-4,34ZM-32,38L-16,26L-22,18Z', '#4a4a8a'),
    },
  );
/**
 * Only the glowing slits follow size: 1.4 gives them 0.868 where 1.1 gives 0.682. The sockets stay
 * as they are and are painted first, so that the slits lie on top.
 */
const eyes = (size: number, mouth: string) => () =>
  paint('M-40,-32C-32,-40 -12,-34 -6,-18C-6,0 -36,2 -40,-14Z', hollow, { outline: 3, rim: false, moon: false }) +
  paint('M44,-32C36,-40 16,-34 10,-18C10,0 40,2 44,-14Z', hollow, { outline: 3, rim: false, moon: false }) +
  slit(-22, -20, 1, '#7dfff0', 0.62 * size, false) +
  slit(26, -20, -1, '#7dfff0', 0.62 * size, false) +
  paint(mouth, hollow, { outline: 3.5, rim: false, moon: false });

/**
 * The floor part is drawn after the bars because its gold pieces cover their ends: the cap hides
 * the tops at y -128, the base hides the feet at y 72. The front bars leave a gap from x -34 to
 * 34, which the door fills. Its bone sits on the left edge of that gap, and place(34, -22) cancels
 * the bone's offset.
 */
const cage: Rig<typeof cageControls> = {
  ...body,
  scale: 0.84,
  faces: 'left',
  bones: {
    ...body.bones,
    tail: ['body', 0, 80],
    ghost: ['body', 0, 0],
    door: ['body', -34, 22],
    ring: ['body', 0, -128],
    tag: ['body', 52, 88],
  },
  parts: {
    aura: aura('body', 0, -20, 190, '#7de8ff', 0.4),
    arm_r: part('arm_r', upper(shaded)),
    fore_r: part('fore_r', upper(lowerLink(shaded))),
    hand_r: part('hand_r', hand(shaded)),
    ring: part(
      'ring',
      () => line('M0,0V-10M0,-10a15,15 0 1 1 .1,0', 13) + line('M0,0V-10M0,-10a15,15 0 1 1 .1,0', 6, '#f0b940'),
    ),
    back: part('body', () =>
      bars(-74, -46, 0, 46, 74)
        .map(path => bar(path, true))
        .join(''),
    ),
    tail: part('tail', () =>
      paint(
        'M-52,-16L52,-16C54,10 44,24 48,48L28,32L18,66L0,36L-16,58L-24,30L-44,42C-42,20 -54,8 -52,-16Z',
        lowerLink(ghost),
        {
          deep: true,
          shade: false,
          rim: false,
        },
      ),
    ),
    ghost: part('ghost', () =>
      paint('M-58,74C-70,20 -66,-30 -44,-62C-20,-92 26,-94 50,-62C70,-30 72,20 60,74Z', 'ghost', {
        shade: [12, -6],
        inside: line('M-30,10C-34,30 -32,50 -30,70M34,10C38,30 36,50 34,70', 4, ghost[2], 0.6),
      }),
    ),
    face: {
      bone: 'face',
      show: 'open',
      pictures: {
        open: eyes(1.1, 'M-8,18C0,12 12,12 20,18C20,30 -6,30 -8,18Z'),
        angry: eyes(1.4, 'M-20,16C-4,6 16,6 32,16C38,54 -24,54 -20,16Z'),
        // Crossed lines stand in for the eyes, with no sockets under them, so this picture does
        // not go through eyes.
        shut: () =>
          line('M-38,-22L-12,-4M-12,-22L-38,-4M12,-22L38,-4M38,-22L12,-4', 6, '#36486e') + oval(4, 22, 9, 7, '#1d1440'),
      },
    },
    front: part('body', () =>
      bars(-82, -34, 34, 82)
        .map(path => bar(path))
        .join(''),
    ),
    door: part('door', () =>
      place(
        34,
        -22,
        0,
        1,
        bar('M-34,-60V68M34,-60V68M-34,22H34M-34,66H34M0,22V66') +
          oval(34, 10, 11, 11, ink) +
          oval(34, 10, 7, 7, '#d93a33'),
      ),
    ),
    floor: part(
      'body',
      () =>
        paint('M-94,66C-40,78 40,78 94,66L90,88C40,100 -40,100 -90,88Z', 'gold', {
          inside: line('M-76,80L-60,84M-40,87L-24,88M-4,89H12M32,88L48,86M68,82L80,79', 4, '#a65a22'),
        }) +
        paint('M-88,-72C-40,-62 40,-62 88,-72L90,-60C40,-50 -40,-50 -90,-60Z', 'gold', { outline: 4.5, size: 0.4 }) +
        paint('M-26,-118C-10,-132 10,-132 26,-118C16,-110 -16,-110 -26,-118Z', 'gold', { outline: 5, size: 0.5 }),
    ),
    tag: part('tag', () => line('M0,-8V8', 7) + line('M0,-8V8', 3, '#f0b940') + coin(0, 20, 14)),
    // it comes out between the bars
    arm_l: part('arm_l', upper(ghost)),
    fore_l: part('fore_l', upper(lowerLink(ghost))),
    hand_l: part('hand_l', hand(ghost)),
  },
  order: `aura ring back tail ghost face ~arm_r ~fore_r arm_r fore_r hand_r arm_l front door floor tag ~fore_l fore_l hand_l`,
  controls: cageControls,
  // The plan's pose comes first and the rest is added to it. With out at [50, 20] the ghost moves
  // by (50, -20) and the head by (55, -20), so the head leads a little. The second number is
  // negated because y grows downwards. With door at 0 nothing changes; at 1 the door shrinks to
  // 0.2 of its width about its left edge, which looks like swinging open.
  solve(bones, c) {
    body.solve(bones, c);
    bones.shift('ghost', c.out[0], -c.out[1]);
    bones.shift('head', c.out[0] * 1.1, -c.out[1]);
    bones.shift('arm_r', c.out[0] * 0.6, 0);
    bones.turn('ghost', c.out[0] * 0.2);
    bones.stretch('door', 1 - 0.8 * c.door, 1 + 0.1 * c.door);
    bones.turn('door', -8 * c.door);
  },
  springs: {
    tail: { hz: 1.8, damp: 0.3, tip: [0, 60], hang: 0.8, air: 3, limit: [-50, 50] },
    ring: { hz: 3, damp: 0.2, tip: [0, -30], hang: 0.4, air: 1, limit: [-50, 50] },
    tag: { hz: 2.4, damp: 0.16, tip: [0, 30], hang: 1, air: 1, limit: [-110, 110] },
  },
  motions,
};

/** It was offered a home with room for one more. The hands are always outside. */
export const birdcageGhost = withTrails(cage, {
  attack: [{ from: 564, to: 650, inner: 14, outer: -40, bone: 'hand_r', colours: ['#f2fffb', '#7dfff0', '#2f7fc0'] }],
});
