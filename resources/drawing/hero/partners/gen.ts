/*
 * Dresses the cook by adding to the shared robe instead of drawing everything anew. The robe is
 * built once and spread into the dress; torso and arm call its versions first and lay bib and
 * shoulder piece on top, while the front skirt and the sleeve replace the robe's drawings
 * outright. The scarf is spread over several entries, fringe, away, headgear and the two tails,
 * and holds together by sharing one red.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, type HairColour } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { fill, line, materials, paint, place } from '#drawing/paint';

const brown: HairColour = { hair: ['#6e5260', '#3b2a3c', '#20162a'], streak: '#a07a80' };
/**
 * Kept under a name because torso and arm below still need the robe's own drawings, which their
 * entries replace in the dress.
 */
const clothes = robe(
  {
    robe: materials.wood,
    trim: materials.dark,
    thread: '#e9ad74',
    lining: materials.cream,
    sash: materials.red,
    trousers: materials.iron,
    boots: materials.dark,
  },
  [1, 0, 0],
);

/** The temple's cook: brown and steel, an apron, rolled sleeves, a red headscarf and a short beard. */
export const gen: Dress = {
  ...clothes,
  ...bareHead,
  faces: faces({
    eyes: ['#7a4a2a', '#ffcf8a'],
    brows: '#3b2a3c',
    bold: 9,
    lips: '#ffc2a8',
    // The beard takes the hair's tones, and its strokes the streak, so a new hair colour carries
    // over to it. The brows are a separate value and have to be changed by hand.
    under: () =>
      paint(
        'M-46,-56C-48,-22 -30,8 12,7C50,6 70,-18 69,-54C65,-42 60,-32 50,-28C42,-33 26,-33 16,-27C-2,-20 -30,-28 -46,-56Z',
        brown.hair,
        { size: 0.5, rim: false, inside: line('M-20,-14L-12,0M4,-8L8,6M26,-8L26,6M46,-14L42,0', 3, brown.streak, 0.6) },
      ),
  }),
  hairBack: () => paint('M-40,-126C-72,-112 -70,-54 -60,-30C-52,-18 -36,-12 -20,-14L40,-30L56,-110Z', brown.hair),
  // the scarf is tied over forehead and temples
  fringe: () =>
    paint('M-62,-72C-74,-126 -32,-160 18,-158C66,-157 90,-122 82,-78C48,-101 -18,-102 -62,-72Z', 'red', {
      shade: [5, -10],
      inside:
        fill('M-70,-84C-20,-116 50,-114 90,-90V-70H-70Z', '#8d1c37', 0.55) +
        line('M-40,-128C-10,-112 30,-118 60,-136M-54,-104C-30,-98 -10,-100 10,-104', 3, '#ffb08a', 0.6),
    }),
  // Here behind(brown) is called at once, as its text is needed to put the scarf over it. The dome
  // is the same curve as in the fringe, but the lower edge sags instead of arching: its middle
  // lies at about y -64, against -95 in front, where the face has to stay free. Change the dome in
  // both places.
  away: () =>
    behind(brown)() +
    paint('M-62,-72C-74,-126 -32,-160 18,-158C66,-157 90,-122 82,-78C48,-62 -18,-58 -62,-72Z', 'red', {
      shade: [5, -10],
      inside: line('M-40,-128C-10,-112 30,-118 60,-136', 3, '#ffb08a', 0.6),
    }),
  // The red band comes second and is a little wider than the foot of the bun, -27 to 29 against
  // -22 to 24, so it hides the hair's lower edge. One place around both keeps them tilted
  // together.
  headgear: () =>
    place(
      0,
      -154,
      -8,
      1,
      paint('M-22,8C-36,-14 -24,-40 2,-40C28,-40 38,-14 24,8Z', brown.hair, {
        inside: line('M-12,-8C-12,-24 0,-32 12,-30', 3.5, brown.streak, 0.8),
      }) + paint('M-27,10C-14,16 16,16 29,8L27,-4C12,4 -12,5 -25,-2Z', 'red', { outline: 4.5, size: 0.4 }),
    ),
  tail1: () =>
    paint('M10,-10C-8,-20 -30,-14 -44,0C-52,12 -46,24 -40,26C-26,18 -8,12 10,10Z', 'red', {
      joined: true,
      size: 0.5,
      moon: false,
    }),
  // Starts at the same point as the piece before, 10,-10, but hangs down to y 52 where that one
  // runs sideways to about x -48.
  tail2: () =>
    paint('M10,-10C-6,-12 -14,-2 -18,12C-24,28 -32,36 -42,42L-22,52C-6,40 8,22 12,4Z', 'red', {
      joined: true,
      size: 0.5,
      moon: false,
    }),
  // The bib must follow the robe's torso or it would vanish under it. Its lower edge ends at about
  // y -5 in the middle and the belt begins at about -2, so nearly the whole belt stays in view.
  torso: () =>
    clothes.torso() +
    paint('M-6,-52L30,-54L38,-10C24,-4 2,-4 -14,-8Z', 'cream', {
      outline: 4.5,
      size: 0.6,
      inside: line('M2,-38H24M2,-30H20', 2.5, '#bba59c'),
    }),
  // Replaces the robe's front skirt, so its outline is a little wider at the hem, 34 against 31,
  // and it brings a border of its own. The patch is placed within `inside`, which makes it part of
  // the apron's cloth.
  skirtFront: () =>
    paint('M-28,-8L14,-8C26,10 34,30 34,48C18,58 -14,58 -32,50C-25,30 -25,10 -28,-8Z', 'cream', {
      inside:
        line('M-30,42C-10,49 14,48 32,38', 3, '#d93a33') +
        place(
          6,
          18,
          8,
          1,
          paint('M-9,-8H9V9H-9Z', 'red', { outline: 3, size: 0.2 }) + line('M-5,-3H5M-5,3H5', 2, '#ffdf7a'),
        ),
    }),
  // The iron piece reaches from x -24 to 24 and so overlaps the robe's arm, -18 to 20 at the
  // shoulder, on both sides.
  arm: () =>
    clothes.arm() +
    paint('M-24,-2C-26,-26 -2,-34 16,-24C28,-16 28,2 24,12C8,4 -10,4 -24,12Z', 'iron', {
      size: 0.6,
      inside: line('M-22,2C-8,-6 10,-6 24,2', 3, '#3f4a80'),
    }),
  // rolled up: the forearm is bare
  sleeve: () =>
    paint('M-15,-10C-6,-16 8,-16 15,-10C20,6 18,26 13,46C6,52 -8,52 -14,46C-19,26 -20,6 -15,-10Z', 'skin', {
      size: 0.7,
    }) +
    paint('M-21,-14C-8,-24 12,-24 22,-12L23,6C8,14 -10,14 -23,6Z', 'wood', {
      size: 0.6,
      inside: line('M-22,-2C-8,6 10,6 22,-3', 3, '#452335'),
    }),
};
