/*
 * Builds one partner's outfit as a set of drawing functions: the shared robe in its own colours
 * first, then the bare head, then this partner's face, tails, hair and headgear. The order of the
 * spreads matters, since a later key replaces an earlier one of the same name. The drawings are
 * pieces of SVG text joined with +, so whatever is added later lies on top. Small helpers hold
 * what repeats: gauze for the three tails, pearl for the net and the crown.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, type HairColour, shine } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { line, type Material, materials, oval, paint, place } from '#drawing/paint';

const snow: HairColour = { hair: ['#ffffff', '#dfe4f6', '#8f94c8'], streak: '#ffffff' };
const steelBlue: Material = ['#cfe4ff', '#6a92d0', '#2f4488'];
const veil: Material = ['#f2fffb', '#cdeef2', '#7ba6cc'];
/**
 * Gives back a function, not a drawing, because the tails of a dress are called later. The fold
 * has the same blue as the veil's darkest tone, so change the two together.
 */
const gauze = (path: string, fold: string) => () =>
  paint(path, veil, { joined: true, size: 0.6, moon: false, inside: line(fold, 2.5, '#7ba6cc', 0.8) });
/**
 * A dark disc 2 wider than the pearl leaves a ring around it: size 5 lies on 7. The highlight
 * keeps its size and offset whatever the size, so a much smaller pearl would be swallowed by it.
 */
const pearl = (x: number, y: number, size = 5) =>
  oval(x, y, size + 2, size + 2, '#1a1230') +
  oval(x, y, size, size, '#fffaf0') +
  oval(x + 1.4, y - 1.6, 1.6, 1.4, '#fff');

/** The pearl diver: steel blue under a ghostly veil, white hair in a net of pearls, a crescent for a crown. */
export const dui: Dress = {
  ...robe(
    {
      robe: steelBlue,
      trim: materials.white,
      thread: '#2f4488',
      lining: materials.ghost,
      sash: materials.indigo,
      trousers: materials.ghost,
      boots: materials.indigo,
    },
    [0, 1, 1],
  ),
  ...bareHead,
  faces: faces({ eyes: ['#3f8ad6', '#d4f4ff'], brows: '#7a80b8', bold: 4, lashes: true, lids: 0.5, lips: '#a85a86' }),
  tail1: gauze('M14,-14C-8,-28 -40,-20 -58,-2C-70,14 -66,36 -50,42C-30,36 -8,24 14,18Z', 'M4,-2C-20,-8 -42,6 -50,26'),
  tail2: gauze(
    'M-24,-10C-14,-26 18,-26 26,-8C30,14 26,38 18,58C2,66 -26,62 -38,50C-32,30 -28,10 -24,-10Z',
    'M0,-8C-2,14 -6,34 -12,50',
  ),
  tail3: gauze(
    'M-24,-8C-14,-26 20,-26 26,-6C28,24 22,50 6,72C-14,66 -38,66 -54,52C-34,40 -26,16 -24,-8Z',
    'M0,-8C0,18 -8,42 -20,58',
  ),
  hairBack: () => paint('M-40,-126C-80,-112 -80,-52 -64,-26C-54,-16 -36,-12 -20,-14L40,-30L56,-110Z', snow.hair),
  fringe: () =>
    paint(
      'M-58,-46C-76,-112 -34,-160 18,-157C66,-155 88,-118 80,-58C74,-72 68,-82 58,-92C40,-104 20,-110 4,-110C0,-94 -14,-80 -28,-72C-34,-60 -36,-44 -38,-30C-50,-34 -56,-40 -58,-46Z',
      snow.hair,
      {
        shade: [5, -10],
        inside:
          shine(snow) + line('M4,-110C26,-124 48,-124 66,-112M-30,-100C-20,-116 -8,-126 8,-132', 3, '#8f94c8', 0.8),
      },
    ),
  away: behind(snow),
  // The net is three strokes and their mirror images about x 0, and the pearls come after the hair
  // so that they cover it. Bun and crescent have a place of their own each, so one can be turned
  // without the other.
  headgear: () =>
    place(
      -22,
      -152,
      -14,
      1,
      paint('M-34,10C-52,-16 -36,-52 0,-52C36,-52 52,-16 34,10C14,20 -16,20 -34,10Z', snow.hair, {
        inside: line(
          'M-40,-24L0,14M-24,-44L26,10M4,-52L44,-12M40,-24L0,14M24,-44L-26,10M-4,-52L-44,-12',
          2.4,
          '#6d7fae',
        ),
      }) +
        pearl(-20, -20) +
        pearl(0, -38) +
        pearl(20, -20) +
        pearl(0, -2),
    ) +
    place(
      34,
      -138,
      10,
      1,
      paint(
        'M-34,-2C-30,16 24,18 34,-6C40,-22 34,-40 22,-50C30,-30 20,-12 0,-11C-20,-12 -30,-26 -26,-46C-38,-34 -42,-18 -34,-2Z',
        'steel',
        {
          outline: 4.5,
          size: 0.5,
        },
      ) + pearl(0, 2, 6),
    ),
};
