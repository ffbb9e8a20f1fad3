/*
 * Builds the rig of a four-legged demon as one data object that a few drawing helpers feed. Each
 * bone gives its parent and an offset from it, each part names the bone it is drawn on, and order
 * lists the parts by key from back to front. Drawing functions return markup strings, so pieces
 * are stacked with + and the later one lies on top. The two tail pieces, painted as joined, are
 * listed twice in order, the tilde entries first. Springs refer to bones by name as well, so a
 * renamed bone must be followed through parts, springs and solve.
 */
import { fill, glow, ink, line, type Material, materials, oval, paint } from '#drawing/paint';
import { type Quadruped, quadrupedControls, solveQuadruped } from '#drawing/rig/plans/quadruped';
import { part, type Rig } from '#drawing/rig/Rig';
import { aura, slit } from './marks';
import { frame, SCALE } from './motions/hounds';
import { motions } from './motions/soulHound';

/**
 * Used in two ways: whole, as the material of the near parts, and by index for the ribs over the
 * lamp, where hide[1] at width 9 is covered by hide[0] at width 3 along the same path.
 */
const { hide } = materials;
/**
 * Light, base and shade tones for the legs and ear on the far side. Those parts also come before
 * body in order, so the torso covers their tops.
 */
const far: Material = ['#8e4468', '#5a2449', '#301238'];
/**
 * Spread into the paint options of the legs, body and head, so one edit changes the rim on all of
 * them together.
 */
const ember = { rimColour: '#ffb07a' };

/**
 * The first call picks the material and the second draws, so four legs share one shape. A leg is a
 * single stiff piece without a knee. Its bone sits at -86 + 12 = -74 from the root and the paw
 * ends at y 76, which puts the sole at 2. Change the body height or the leg length alone and the
 * paws sink or float.
 */
const leg = (of: Material) => () =>
  paint(
    'M-15,-14C-6,-22 10,-20 15,-10C16,8 8,24 8,38L10,62C20,64 24,70 22,76H-10C-12,66 -6,52 -8,38C-16,20 -20,4 -15,-14Z',
    of,
    {
      size: 0.6,
      ...ember,
      inside: line('M8,70V76M15,70V76', 3, ink),
    },
  );
/**
 * The nose goes between eyes and mouth, so each expression keeps it in the same place and an open
 * mouth can overlap it.
 */
const face = (eyes: string, mouth: string) => () => eyes + oval(74, 4, 8, 7, ink) + mouth;
/**
 * A finished string, not a function, because it is added to the mouth line of both happy and
 * blink. It starts at y 20, just under that line; bite leaves it out.
 */
const tongue = paint(
  'M40,24C50,20 58,22 60,28C62,42 56,54 48,56C40,52 36,36 40,24Z',
  ['#ff9a90', '#e83a4a', '#8d1c47'],
  { outline: 4, size: 0.3 },
);

/** He was called Lucky. He still comes when somebody whistles. */
export const soulHound: Rig<Quadruped> = {
  scale: SCALE,
  faces: 'left',
  bones: {
    root: [null, 0, 0],
    bone: ['root', 0, 0],
    body: ['bone', 0, -86],
    lamp: ['body', 14, 4],
    tail: ['body', -70, -14],
    tail2: ['tail', -42, -26],
    fore_r: ['body', 44, 12],
    hind_r: ['body', -64, 12],
    fore_l: ['body', 58, 12],
    hind_l: ['body', -50, 12],
    head: ['body', 78, -36],
    ear_l: ['head', -14, -30],
    ear_r: ['head', 16, -34],
    tag: ['body', 74, 8],
  },
  parts: {
    aura: aura('body', 0, 0, 150, '#ff7a3a', 0.35),
    tail2: part('tail2', () =>
      paint(
        'M14,8C-4,6 -26,-4 -30,-26C-30,-40 -20,-44 -24,-58C-6,-50 -2,-38 0,-28C8,-30 6,-38 10,-44C22,-28 26,-8 14,8Z',
        ['#ffd08a', '#ff7a3a', '#a8283c'],
        { joined: true, rim: false, moon: false },
      ),
    ),
    tail: part('tail', () =>
      paint('M16,16C-14,16 -44,0 -52,-24C-46,-38 -32,-38 -26,-32C-14,-18 4,-10 22,-8Z', hide, {
        joined: true,
        rim: false,
      }),
    ),
    fore_r: part('fore_r', leg(far)),
    hind_r: part('hind_r', leg(far)),
    hind_l: part('hind_l', leg(hide)),
    body: part('body', () =>
      paint(
        'M-80,-10C-74,-34 -40,-34 -6,-38C30,-46 70,-48 88,-30C96,-4 84,24 60,36C36,42 16,30 -6,20C-30,14 -70,22 -80,-10Z',
        hide,
        { outline: 5.5, ...ember, shade: [8, -12] },
      ),
    ),
    lamp: part(
      'lamp',
      () =>
        glow(10, 0, 62, '#ffb03a', 0.95) +
        fill('M-24,-22C-6,-30 34,-34 52,-22C58,0 46,22 28,26C8,24 -18,10 -24,-22Z', '#ffce5e', 0.95) +
        fill('M-8,-14C6,-20 28,-20 38,-12C40,2 32,14 22,16C8,14 -4,4 -8,-14Z', '#fff6c8') +
        line(
          'M-16,-28C-20,-8 -16,6 -8,14M4,-32C0,-8 4,10 12,24M24,-34C22,-10 24,8 30,26M44,-30C42,-10 42,4 44,14',
          9,
          hide[1],
        ) +
        line(
          'M-16,-28C-20,-8 -16,6 -8,14M4,-32C0,-8 4,10 12,24M24,-34C22,-10 24,8 30,26M44,-30C42,-10 42,4 44,14',
          3,
          hide[0],
        ),
    ),
    fore_l: part('fore_l', leg(hide)),
    ear_r: part('ear_r', () => paint('M-12,8C-10,-14 4,-34 18,-40C24,-22 20,0 10,12Z', far, { size: 0.5 })),
    ear_l: part('ear_l', () =>
      paint('M-14,10C-20,-14 -14,-38 -4,-46C10,-30 14,-6 10,14Z', hide, {
        size: 0.5,
        inside: fill('M-8,4C-12,-12 -8,-26 -4,-32C4,-20 6,-6 4,6Z', '#ff8a5a'),
      }),
    ),
    head: part('head', () =>
      paint(
        'M-34,-8C-36,-36 -8,-46 16,-42C40,-38 50,-22 62,-12C82,-10 88,4 80,14C60,22 40,26 18,26C-10,28 -32,16 -34,-8Z',
        hide,
        { outline: 5.5, ...ember, shade: [6, -10] },
      ),
    ),
    face: {
      bone: 'head',
      show: 'happy',
      pictures: {
        happy: face(slit(18, -14, 1, '#ffd23c', 0.8), line('M28,16C44,20 60,18 72,12', 4.5) + tongue),
        blink: face(line('M6,-12C12,-4 24,-4 32,-10', 5.5), line('M28,16C44,20 60,18 72,12', 4.5) + tongue),
        bite: face(
          slit(18, -16, 1, '#ff5a3c', 1.05),
          paint('M22,10C44,16 66,12 82,4C80,34 50,46 30,36C22,30 20,20 22,10Z', ['#c2303f', '#7a1430', '#3a0a20'], {
            outline: 5,
            moon: false,
            rim: false,
            inside: fill('M28,8L36,24L44,10ZM52,10L60,24L68,6ZM34,42L42,28L50,42Z', '#fffbe9'),
          }),
        ),
      },
    },
    collar: part('body', () => line('M62,-46C52,-24 58,0 74,10', 15) + line('M62,-46C52,-24 58,0 74,10', 8, '#d93a33')),
    tag: part('tag', () =>
      paint(
        'M-10,-2C-18,-2 -18,10 -10,12L-10,22C-18,24 -14,36 -4,32C0,36 8,34 8,26L8,8C14,0 4,-8 0,-4C-4,-8 -10,-6 -10,-2Z',
        'gold',
        { outline: 4.5, size: 0.4 },
      ),
    ),
  },
  order: 'aura ~tail2 ~tail tail2 tail fore_r hind_r ear_r body lamp hind_l fore_l collar tag ear_l head face',
  controls: quadrupedControls,
  // Written out here because the rig lists its own bones and does not spread a ready-made body
  // with a solver in it.
  solve(bones, c) {
    // Poses the shared quadruped bones from the controls, using the same hound frame module that
    // supplies SCALE.
    solveQuadruped(bones, c, frame);
    // The tail is the one bone turned here directly. tail2 is its child, so a turn at the base
    // carries the tip along, and the springs of both are declared separately below.
    bones.turn('tail', c.tail);
  },
  springs: {
    tail: { hz: 3, damp: 0.3, tip: [-42, -26], air: 2, limit: [-50, 50] },
    tail2: { hz: 2.4, damp: 0.24, tip: [-10, -50], hang: 0.3, air: 4, limit: [-60, 60] },
    tag: { hz: 2.6, damp: 0.16, tip: [0, 26], hang: 1, air: 1, limit: [-100, 100] },
    ear_l: { hz: 4, damp: 0.3, tip: [-4, -44], air: 1, limit: [-40, 34] },
    ear_r: { hz: 4, damp: 0.3, tip: [16, -40], air: 1, limit: [-40, 34] },
  },
  motions,
};
