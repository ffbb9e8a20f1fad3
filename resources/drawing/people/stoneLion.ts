/*
 * Draws a statue on a plinth, with nearly all its shapes in the same stone tones and patches of
 * moss on top. The mane is one slot made of the same curl set down at nine points, and it comes
 * before jaw and head in order, so the face covers the inner side of the ring. The pupils have a
 * bone of their own and can move while the eyeballs stay in the head. The paw comes last, over the
 * ball, and the base follows the body to cover its lower edge.
 */
import { fill, ink, line, type Material, oval, paint, place } from '#drawing/paint';
import { part, type Rig } from '#drawing/rig/Rig';
import { body, idle } from './motions/stoneLion';

/**
 * Light, middle and dark tone. The dark one is written out again as the colour of most carved
 * lines below, so the carving doesn't follow a change made only here.
 */
const stone: Material = ['#c9d0f0', '#8f93c8', '#4c4f8c'];
/**
 * Uses one path twice, first as a nearly opaque fill and then as a thin darker edge. The path
 * should end in Z, or the edge stays open on one side while the fill still closes. It returns the
 * drawing itself and not a function, so it can go within a shape's inside, as on the body, or be
 * added after the shapes, as on the mane.
 */
const moss = (path: string) => fill(path, '#3f9a6a', 0.9) + line(path, 2, '#14766f', 0.6);

/** One lock of the mane, a snail of stone. */
const curl = (x: number, y: number, size = 1) =>
  place(
    x,
    y,
    0,
    size,
    paint('M0,-17a17,17 0 1 0 .1,0Z', stone, {
      outline: 4.5,
      size: 0.4,
      inside: line('M-8,4C-10,-8 8,-10 8,0C8,8 -2,8 -2,2', 3.4, '#4c4f8c'),
    }),
  );

/** Guards the tower, a paw on a stone ball. He never blinks: he's stone. */
export const stoneLion: Rig<typeof body.controls> = {
  ...body,
  scale: 0.95,
  faces: 'right',
  parts: {
    tail: part('tail', () =>
      paint('M12,20C-18,14 -34,-10 -30,-36C-40,-44 -34,-64 -18,-62C-4,-66 6,-50 0,-38C0,-18 10,-4 22,2Z', stone, {
        size: 0.6,
        inside: line('M-22,-44C-16,-54 -6,-50 -8,-40', 3, '#4c4f8c'),
      }),
    ),
    body: part(
      'body',
      () =>
        paint('M-66,4C-86,-40 -60,-104 -6,-116C40,-118 62,-80 58,-30L62,4Z', stone, {
          inside:
            line('M-30,2C-44,-24 -30,-50 -6,-46', 4, '#4c4f8c', 0.9) +
            moss('M-74,-30C-60,-38 -54,-52 -40,-50C-46,-36 -52,-20 -70,-14Z') +
            line('M20,-90L28,-70L22,-58', 3, '#4c4f8c', 0.8),
        }) +
        paint('M-74,4C-78,-14 -50,-18 -30,-12C-18,-8 -16,2 -20,4Z', stone, {
          size: 0.5,
          inside: line('M-58,4V-4M-42,4V-6', 3, '#4c4f8c'),
        }),
    ),
    ball: part('ball', () =>
      paint('M0,-27a27,27 0 1 0 .1,0Z', stone, {
        size: 0.6,
        inside:
          line('M-27,0C-10,-12 10,-12 27,0M-27,2C-10,14 10,14 27,2M0,-27V27', 3, '#4c4f8c') +
          oval(0, 0, 7, 7, '#f0b940'),
      }),
    ),
    paw: part('paw', () =>
      paint('M-34,-34C-12,-44 14,-28 22,-4C34,0 42,10 38,20C26,30 -2,26 -8,14C-20,2 -32,-14 -34,-34Z', stone, {
        size: 0.6,
        inside: line('M12,8L10,20M24,8L24,20', 3, '#4c4f8c'),
      }),
    ),
    mane: part(
      'head',
      () =>
        [
          [-52, -64],
          [-66, -36],
          [-66, -6],
          [-52, 20],
          [-26, 36],
          [-26, -84],
          [4, -92],
          [4, 42],
          [34, -86],
        ]
          .map(([x, y]) => curl(x, y, 1.15))
          .join('') + moss('M-70,-76C-50,-96 -20,-108 8,-106C-8,-94 -30,-88 -44,-70C-54,-66 -64,-68 -70,-76Z'),
    ),
    jaw: part('jaw', () =>
      paint('M-44,0C-40,26 -8,36 22,24C32,18 34,4 30,-4Z', stone, {
        size: 0.5,
        inside: fill('M-40,-6H34V5H-40Z', '#4c2a50'),
      }),
    ),
    head: part(
      'head',
      () =>
        paint('M-50,-40C-50,-78 60,-84 70,-44C86,-38 88,-8 74,2C40,14 -18,14 -44,2C-56,-10 -56,-28 -50,-40Z', stone, {
          inside:
            line('M24,-10C34,-2 46,-2 56,-10M-38,-6C-20,6 2,8 18,4', 4, '#4c4f8c') +
            line('M10,-70L16,-58L8,-50', 3, '#4c4f8c', 0.7),
        }) +
        paint('M40,-34C54,-42 74,-36 74,-24C68,-14 48,-14 40,-22Z', stone, { outline: 4.5, size: 0.4 }) +
        fill('M-2,4L4,16L10,5ZM52,3L58,14L63,1Z', '#fffbe9') +
        [-14, 26].map(x => oval(x, -38, 15, 14, ink) + oval(x, -38, 12, 11, '#eef3ff')).join(''),
    ),
    pupils: part('pupils', () => [-12, 28].map(x => oval(x, -37, 5, 6.5, ink)).join('')),
    brows: part(
      'head',
      () =>
        paint('M-36,-54C-28,-70 0,-68 6,-52C-4,-56 -22,-56 -36,-54Z', stone, { outline: 4.5, size: 0.3 }) +
        paint('M12,-53C20,-68 44,-68 50,-52C38,-57 24,-57 12,-53Z', stone, { outline: 4.5, size: 0.3 }),
    ),
    base: part('base', () =>
      paint('M-108,-38H120L128,-26V0H-116V-26Z', stone, {
        inside:
          line('M-116,-24H128', 4, '#4c4f8c') +
          line(
            'M-80,-12C-70,-20 -60,-4 -50,-12C-40,-20 -30,-4 -20,-12C-10,-20 0,-4 10,-12C20,-20 30,-4 40,-12C50,-20 60,-4 70,-12C80,-20 90,-4 100,-12',
            3,
            '#4c4f8c',
            0.8,
          ) +
          moss('M-116,-2C-100,-12 -84,-4 -70,-10C-66,-2 -70,2 -74,2H-116Z'),
      }),
    ),
  },
  order: 'tail body base ball mane jaw head pupils brows paw',
  motions: { idle },
};
