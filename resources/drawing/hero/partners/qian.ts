/*
 * Puts the hero's outfit together from the shared robe, the bare head, a black ponytail and four
 * hair and headgear entries of its own. It takes the face with no options at all, so a change to
 * the defaults of faces shows here directly. The single entries stand after the spreads in order
 * to win over them.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, black, ponytail, shine } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { line, materials, oval, paint, place } from '#drawing/paint';

/** The hero: saffron and indigo, a jade pin, a small gold crown, a high ponytail. */
export const qian: Dress = {
  ...robe(
    {
      robe: materials.saffron,
      trim: materials.indigo,
      thread: '#ffdf7a',
      lining: materials.cream,
      sash: materials.red,
      trousers: materials.cream,
      boots: materials.dark,
    },
    [1, 1, 1],
  ),
  ...bareHead,
  faces: faces(),
  ...ponytail(black),
  hairBack: () =>
    paint(
      'M-40,-126 C-84,-110 -80,-44 -62,-20 C-70,-14 -78,-14 -84,-16 C-72,4 -42,8 -22,-2 L40,-30 L56,-110Z',
      black.hair,
    ),
  // The lower edge goes up and down between five tips, at x 76, 56, 20, -24 and -36; the gaps
  // between them rise to about y -90 to -100 and let the forehead show.
  fringe: () =>
    paint(
      'M-56,-62 C-74,-118 -30,-160 18,-156 C66,-154 86,-118 76,-66 C72,-76 68,-84 62,-92 C62,-84 60,-78 56,-72 C52,-84 46,-94 38,-100 C34,-90 28,-82 20,-76 C20,-86 18,-94 14,-100 C4,-82 -12,-72 -24,-70 C-22,-78 -22,-84 -24,-90 C-34,-80 -38,-60 -36,-34 C-46,-40 -54,-50 -56,-62Z',
      black.hair,
      { shade: [5, -10], inside: shine(black) },
    ),
  away: behind(black),
  // Bun, pin and crown are stacked in that order. The crown covers the middle of the pin, which
  // runs from x -50 to 58 and so sticks out on both sides of a crown 52 wide. The bun rises to
  // about y -42, well above the crown's middle point at -18.
  headgear: () =>
    place(
      4,
      -150,
      -6,
      1,
      paint('M-20,6 C-34,-14 -24,-42 2,-42 C28,-42 36,-14 22,6Z', black.hair, {
        inside: line('M-12,-8 C-12,-26 0,-34 12,-32', 3.5, black.streak, 0.8),
      }) +
        paint('M-44,-2 L-50,-12 L52,-22 L58,-14 L54,-10Z', 'jade', { outline: 4, size: 0.4 }) +
        paint('M-24,10 L-26,-8 L-14,-2 L0,-18 L14,-4 L26,-12 L24,8 C8,14 -10,14 -24,10Z', 'gold', {
          outline: 4.5,
          size: 0.6,
          inside: oval(0, 0, 5, 5, '#d93a33'),
        }),
    ),
};
