/*
 * Builds an outfit from the shared robe, with long loose hair in place of bare tails. Hair colour,
 * strand and lock depend on each other in that order: the strand takes its tones from the hair,
 * and lock paints a tail with the strand and a light stroke in the hair's streak. The dress then
 * spreads robe and bare head and sets its own entries last, so that they win. The gourd takes the
 * place of the robe's hanging sash.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, type HairColour, shine } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { fill, line, type Material, materials, paint, place } from '#drawing/paint';

const ash: HairColour = { hair: ['#7a8fb0', '#465a86', '#263258'], streak: '#b8d0ee' };
/**
 * The middle tone stands in for the lightest as well, so the loose locks come out darker and
 * flatter than the hair on the head.
 */
const strand: Material = [ash.hair[1], ash.hair[1], ash.hair[2]];
/**
 * The path gives the outline of the lock and `light` the single stroke that runs down inside it;
 * both start near 0,0, so they have to be moved together.
 */
const lock = (path: string, light: string) => () =>
  paint(path, strand, { joined: true, size: 0.6, moon: false, shade: false, inside: line(light, 3, ash.streak, 0.6) });

/** The ferry doctor: white with a teal hem, a soft cap, long loose hair, a gourd, half asleep. */
export const kan: Dress = {
  ...robe(
    {
      robe: materials.white,
      trim: materials.teal,
      thread: '#8ff3e6',
      lining: materials.teal,
      sash: materials.teal,
      trousers: materials.ghost,
      boots: materials.leather,
    },
    [0, 1, 0],
  ),
  ...bareHead,
  faces: faces({ eyes: ['#2f7fb3', '#a8ecff'], brows: '#36486e', bold: 4.5, lids: 1 }),
  tail1: lock('M20,-16C-6,-30 -40,-18 -56,0C-70,16 -66,42 -50,50C-30,46 -10,36 20,26Z', 'M4,-8C-20,-12 -44,4 -50,26'),
  tail2: lock(
    'M-26,-12C-16,-28 20,-28 28,-8C32,14 24,38 14,56C0,64 -28,62 -38,50C-32,30 -30,8 -26,-12Z',
    'M-6,-10C-8,12 -12,30 -18,46',
  ),
  tail3: lock(
    'M-24,-10C-16,-26 18,-26 25,-6C24,22 14,46 -8,68C-4,56 -6,48 -8,42C-18,58 -34,66 -50,64C-32,48 -26,20 -24,-10Z',
    'M-2,-8C-4,16 -12,36 -24,52',
  ),
  // Falls to y 40 on the left, where a pinned-up style such as the cook's ends near -12. The right
  // edge, from 40,-30 to 56,-110, is the one several partners share.
  hairBack: () =>
    paint('M-40,-126C-84,-110 -82,-44 -70,-4C-70,14 -62,30 -50,40C-46,18 -34,4 -16,-2L40,-30L56,-110Z', ash.hair),
  fringe: () =>
    paint(
      'M-58,-34C-76,-112 -34,-154 18,-152C66,-150 90,-112 84,-30C76,-40 74,-62 66,-82C58,-92 44,-100 30,-102C34,-94 34,-86 30,-78C20,-92 4,-98 -10,-96C-24,-88 -32,-64 -34,-20C-46,-20 -54,-24 -58,-34Z',
      ash.hair,
      { shade: [5, -10], inside: shine(ash) },
    ),
  away: behind(ash),
  // The pale band is filled far past the cap, down to y -94, and relies on paint cutting `inside`
  // off at the outline. The dark seam runs 1 or 2 units below the band's upper edge and follows
  // the same curve, so move both together. The jade is added after the cap to lie on top of it.
  headgear: () =>
    paint(
      'M-62,-98C-92,-120 -92,-160 -56,-172C-30,-186 46,-186 74,-158C90,-142 92,-120 84,-102C46,-124 -20,-124 -62,-98Z',
      'teal',
      {
        inside:
          fill('M-80,-108C-20,-140 50,-140 92,-114V-94H-80Z', '#f3efff') +
          line('M-78,-107C-20,-138 50,-138 88,-112', 3, '#14606f') +
          line('M-56,-170C-40,-160 -34,-146 -36,-132M30,-178C34,-164 42,-152 54,-146', 3, '#14606f', 0.9),
      },
    ) + place(22, -122, -2, 1, paint('M-9,-6L0,-13L9,-6V6L0,13L-9,6Z', 'jade', { outline: 4, size: 0.3 })),
  // a gourd of medicine
  sash: () =>
    line('M0,-8V8', 5) +
    line('M0,-8V8', 2.4, '#d93a33') +
    paint('M-4,4H4V10C14,14 13,24 8,28C20,34 20,54 0,55C-20,54 -20,34 -8,28C-13,24 -14,14 -4,10Z', 'gold', {
      outline: 4,
      size: 0.5,
    }) +
    line('M-9,28C-3,31 3,31 9,28', 4, '#d93a33'),
};
