/*
 * Builds an outfit in which jagged straight strokes carry the theme: spiky hair, zigzags on the
 * cloth, and cap wings like bolts. The robe is kept under a name because skirt and sleeve call it
 * again before laying their zigzag on top. One wing helper serves both sides; its path points
 * left, and a flip of -1 mirrors it to the right. The wings are entries apart from the cap.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, type HairColour, shine } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { fill, line, materials, paint, place } from '#drawing/paint';

const bristle: HairColour = { hair: ['#f4d98a', '#c98a3a', '#6e3a34'], streak: '#fff3bd' };
const clothes = robe(
  {
    robe: materials.indigo,
    trim: materials.gold,
    thread: '#1e2659',
    lining: materials.cream,
    sash: materials.gold,
    trousers: materials.dark,
    boots: materials.dark,
  },
  [0, 0, 1],
);
/**
 * The same path is stroked twice, dark and wide below, gold and narrow above, which leaves an edge
 * of about 1.5 on each side. The order must stay, or the dark stroke hides the gold.
 */
const flash = (path: string) => line(path, 6.5, '#1e2659') + line(path, 3.4, '#ffdf7a');

/** The wings of an official's cap, as lightning strikes them. */
const wing = (turn: number, flip: 1 | -1) => () =>
  place(
    0,
    0,
    turn,
    [flip, 1],
    paint('M-4,6L-36,-14L-28,-24L-66,-42L-58,-56L-14,-34L-22,-24L8,-8Z', 'gold', { outline: 4.5, size: 0.4 }),
  );

/** The clerk of thunder: indigo with gold zigzags, hair on end, a cap whose wings never come to rest. */
export const zhen: Dress = {
  ...clothes,
  ...bareHead,
  faces: faces({ eyes: ['#e0902a', '#fff3bd'], brows: '#8a4a30', bold: 7.5 }),
  // The zigzag is added after the finished skirt, so the skirt's outline does not cut it and its
  // points have to stay within the cloth. It starts at x -38, where the cloth's edge is at about
  // -43, and its lowest point, y 29, stays clear of the hem.
  skirt: () => clothes.skirt() + flash('M-38,26L-30,14L-24,28L-14,15L-8,29L2,16L8,28'),
  sleeve: () => clothes.sleeve() + flash('M-20,20L-11,10L-4,23L5,11L12,23L20,13'),
  // Straight segments in place of curves make the spikes; tips lie near x -110 and the notches
  // between them near -70.
  hairBack: () =>
    paint(
      'M-30,-128L-84,-150L-66,-122L-112,-118L-80,-96L-116,-74L-78,-68L-104,-36L-66,-44L-70,-12L-38,-26L40,-34L54,-110Z',
      bristle.hair,
    ),
  fringe: () =>
    paint(
      'M-58,-62C-74,-118 -30,-156 18,-154C66,-152 90,-116 84,-60L70,-86L62,-68L50,-98L36,-76L24,-102L8,-78L-2,-102L-20,-72L-28,-92L-40,-34C-50,-42 -56,-52 -58,-62Z',
      bristle.hair,
      { shade: [5, -10], inside: shine(bristle) },
    ),
  away: behind(bristle),
  crestBack: wing(4, 1),
  crestFront: wing(-4, -1),
  // The blue band is filled down to y -104, past the cap's lower edge, and relies on being cut off
  // there. What remains is about 11 high in the middle, from -140 to -129. The gold line follows
  // the band's upper edge and has to move with it.
  headgear: () =>
    paint(
      'M-62,-112C-64,-140 -48,-158 -24,-160C-20,-190 58,-192 62,-160C80,-154 90,-136 88,-114C46,-134 -18,-134 -62,-112Z',
      'dark',
      {
        inside:
          fill('M-70,-120C-20,-146 50,-146 96,-122V-104H-70Z', '#33458e') +
          line('M-64,-119C-20,-143 50,-143 90,-121', 3, '#f0b940'),
      },
    ),
};
