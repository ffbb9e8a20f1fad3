/*
 * Draws a black ink wolf and says how it is posed: a tree of bones, pictures hung on them, a
 * back-to-front order, and springs for tail and ears. For a pose, solve lets the shared quadruped
 * plan place the bones, then adds the tail's turn and the melt, which flattens the wolf while the
 * blot spreads. The blot hangs from root and every other part from somewhere below bone, so
 * squashing bone leaves the blot whole. Names tie the pieces together: a part must name an
 * existing bone, and order must name existing parts.
 */
import { fill, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { solveQuadruped } from '#drawing/rig/plans/quadruped';
import { part, type Rig } from '#drawing/rig/Rig';
import { text } from '#drawing/text';
import { slit } from './marks';
import { frame, SCALE } from './motions/hounds';
import { inkControls, motions } from './motions/inkWolf';

/**
 * Light, base and shade in that order, which is how lowerLink in marks.ts takes a material apart.
 */
const wash: Material = ['#7a84d8', '#34346e', '#16143a'];
/**
 * A darker set for the right legs and right ear. These are painted before the body, so the lower
 * tone keeps them apart from the near limbs.
 */
const far: Material = ['#4a5094', '#24244f', '#100e2c'];
/** The cut edge of the paper round the ink: without it a black wolf is lost at night. */
const edge = { rimColour: '#e8ecff', rimOpacity: 0.95 };
/** Where the brush was running dry. */
const dry = (path: string, width = 3.4) => line(path, width, '#c4ccff', 0.75);

/**
 * Returns a drawing function, not a drawing, because part takes a callback. All four legs share
 * this path and differ in material alone, so a change to the outline shows in each of them. It
 * starts round the joint at 0,0 and reaches down to y 80 in one piece, with no knee to bend.
 */
const leg = (of: Material) => () =>
  paint(
    'M-20,-18C-6,-28 16,-22 18,-8C20,10 8,22 10,40L14,60C24,64 28,72 24,78L2,76L-10,80C-14,66 -4,52 -8,38C-20,22 -26,2 -20,-18Z',
    of,
    {
      size: 0.6,
      ...edge,
      inside: dry('M-8,-8C-12,8 -4,24 0,36M4,-8C4,8 2,20 4,30', 3),
    },
  );

/** A wolf in one stroke of the brush, by somebody who was in a hurry. */
export const inkWolf: Rig<typeof inkControls> = {
  scale: SCALE,
  faces: 'left',
  bones: {
    root: [null, 0, 0],
    bone: ['root', 0, 0],
    body: ['bone', 0, -86],
    tail: ['body', -74, -12],
    tail2: ['tail', -50, -10],
    tail3: ['tail2', -40, 16],
    fore_r: ['body', 44, 12],
    hind_r: ['body', -64, 12],
    fore_l: ['body', 58, 12],
    hind_l: ['body', -50, 12],
    head: ['body', 84, -40],
    ear_l: ['head', -14, -30],
    ear_r: ['head', 16, -34],
    blot: ['root', 0, 0],
  },
  parts: {
    blot: {
      bone: 'blot',
      show: null,
      pictures: {
        // The two ovals repeat the colour of the wolf's eyes, so the puddle still looks back. The
        // last path is a separate drop: its arc ends 0.1 beside its start, because an SVG arc that
        // ends exactly where it began draws nothing.
        is: () =>
          paint(
            'M-104,-4C-96,-22 -60,-16 -44,-26C-20,-36 6,-22 28,-28C56,-34 78,-16 108,-8C120,2 96,12 66,10C40,18 -10,16 -44,12C-74,16 -114,10 -104,-4Z',
            wash,
            { size: 0.5, ...edge },
          ) +
          oval(46, -14, 6, 3.4, '#ff5a3c') +
          oval(66, -13, 5, 3, '#ff5a3c') +
          paint('M128,-10a8,5 0 1 0 .1,0Z', wash, { outline: 4, size: 0.2 }),
      },
    },
    tail3: part('tail3', () =>
      paint(
        'M18,-8C-2,-18 -30,-8 -46,10C-56,24 -48,32 -40,28C-40,40 -30,42 -28,30C-18,26 -16,34 -10,36C-6,22 10,18 20,10Z',
        wash,
        { joined: true, ...edge, inside: dry('M8,-4C-10,-6 -28,4 -38,16M10,4C-6,4 -18,12 -26,20') },
      ),
    ),
    tail2: part('tail2', () =>
      paint('M18,-14C-6,-22 -34,-10 -52,6C-50,26 -34,30 -26,28C-10,14 4,14 20,12Z', wash, {
        joined: true,
        ...edge,
        inside: dry('M10,-6C-10,-8 -26,2 -38,14'),
      }),
    ),
    tail: part('tail', () =>
      paint('M24,-12C-4,-24 -40,-26 -62,-14C-64,6 -48,10 -40,8C-20,2 4,10 24,18Z', wash, {
        joined: true,
        ...edge,
        inside: dry('M16,-4C-8,-12 -32,-14 -50,-8'),
      }),
    ),
    fore_r: part('fore_r', leg(far)),
    hind_r: part('hind_r', leg(far)),
    hind_l: part('hind_l', leg(wash)),
    body: part('body', () =>
      paint(
        'M-92,-16C-84,-42 -48,-38 -20,-44L-14,-56L4,-46L14,-62L30,-50L46,-66L58,-52C84,-54 104,-34 102,-8C98,22 76,40 52,40C28,36 8,22 -14,20C-44,20 -88,22 -92,-16Z',
        wash,
        {
          outline: 5.5,
          ...edge,
          shade: [8, -12],
          inside: dry(
            'M-78,-18C-40,-30 0,-28 40,-40M-70,-6C-30,-14 10,-8 54,-22M-50,6C-16,2 20,10 60,0M84,-30C92,-20 92,-8 88,4',
            4,
          ),
        },
      ),
    ),
    seal: part('body', () =>
      place(
        6,
        -12,
        -6,
        1,
        paint('M-15,-15H15V15H-15Z', 'red', {
          outline: 3.5,
          size: 0.3,
          inside: text('狼', 0, 9, { size: 24, font: 'brush', colour: '#ffe9c8', outline: 0 }),
        }),
      ),
    ),
    fore_l: part('fore_l', leg(wash)),
    ear_r: part('ear_r', () => paint('M-12,8C-10,-18 6,-42 22,-52C26,-28 22,-2 10,12Z', far, { size: 0.5, ...edge })),
    ear_l: part('ear_l', () =>
      paint('M-16,10C-24,-18 -18,-46 -6,-58C10,-36 14,-8 12,14Z', wash, {
        size: 0.5,
        ...edge,
        inside: dry('M-8,0C-12,-16 -8,-30 -4,-40', 3),
      }),
    ),
    head: part('head', () =>
      paint(
        'M-40,-8C-42,-38 -10,-48 18,-44C42,-40 54,-22 70,-12C92,-10 98,4 88,14C66,22 44,28 20,28L4,42L-6,28L-24,38L-26,20L-44,22Z',
        wash,
        {
          outline: 5.5,
          ...edge,
          shade: [6, -10],
          inside: dry('M-28,-12C-16,-30 4,-34 22,-32M34,-22C48,-14 60,-6 74,-4'),
        },
      ),
    ),
    face: {
      bone: 'head',
      show: 'calm',
      pictures: {
        // The strings are painted in the order they are joined, later ones on top. The mouth is a
        // pale line because a dark one would vanish on this fur.
        calm: () =>
          slit(20, -14, 1, '#ff5a3c', 0.85) + oval(84, 2, 7, 6, ink) + line('M32,18C50,20 66,18 80,12', 4.5, '#c4ccff'),
        // Leaving out slit also removes the glow it carries, so a closed eye gives no light. Nose
        // and mouth are the same as in calm, so a blink changes the eye alone.
        shut: () =>
          line('M6,-12C14,-4 26,-4 34,-10', 5.5, '#c4ccff') +
          oval(84, 2, 7, 6, ink) +
          line('M32,18C50,20 66,18 80,12', 4.5, '#c4ccff'),
        // The nose comes last here: the open mouth reaches up to 90,4 and would otherwise cover
        // its lower part. The eye grows from 0.85 to 1.15, about 36 to 48 units wide.
        bite: () =>
          slit(20, -16, 1, '#ff5a3c', 1.15) +
          paint('M24,10C48,16 72,12 90,4C88,38 56,52 34,40C24,34 20,22 24,10Z', ['#e8483a', '#9a1c38', '#3a0a20'], {
            outline: 5,
            moon: false,
            rim: false,
            inside: fill('M30,8L38,26L46,10ZM56,10L64,26L74,6ZM38,46L46,30L56,46Z', '#fffbe9'),
          }) +
          oval(86, 0, 7, 6, ink),
      },
    },
  },
  order: 'blot ~tail3 ~tail2 ~tail tail3 tail2 tail fore_r hind_r ear_r body seal hind_l fore_l ear_l head face',
  controls: inkControls,
  // Height shrinks over the whole of melt, but width first grows and collapses only after 0.6. At
  // melt 0.6 the wolf is 1.12 wide and 0.41 high; at 1 it is 0.024 wide and 0.02 high. The floor
  // of 0.02 keeps either factor from reaching zero or turning negative, which would flip the
  // drawing.
  solve(bones, c) {
    solveQuadruped(bones, c, frame);
    bones.turn('tail', c.tail);
    // it becomes as flat as the blot and is gone in it
    bones.stretch(
      'bone',
      Math.max(0.02, 1 - 0.98 * Math.max(0, c.melt - 0.6) * 2.5) * (1 + 0.2 * c.melt),
      Math.max(0.02, 1 - 0.98 * c.melt),
    );
    // Runs the other way: from 0.3 by 0.6 at melt 0 to full size at 1. It scales the puddle but
    // does not show it; the part starts with show null, so a motion has to name its picture.
    bones.stretch('blot', 0.3 + 0.7 * c.melt, 0.6 + 0.4 * c.melt);
  },
  springs: {
    tail: { hz: 2.4, damp: 0.28, tip: [-50, -10], air: 3, limit: [-40, 40] },
    tail2: { hz: 2.2, damp: 0.24, tip: [-40, 16], hang: 0.2, air: 4, limit: [-46, 46] },
    tail3: { hz: 2.4, damp: 0.2, tip: [-40, 24], hang: 0.3, air: 4, limit: [-60, 60] },
    ear_l: { hz: 4, damp: 0.3, tip: [-4, -54], air: 1, limit: [-30, 30] },
    ear_r: { hz: 4, damp: 0.3, tip: [18, -50], air: 1, limit: [-30, 30] },
  },
  motions,
};
