/*
 * Puts together an outfit of purple cloth, bone buttons and a tall hat from the shared robe and a
 * few drawings of its own. The robe is kept under a name because the torso calls it again and sews
 * the buttons on. Spreads come first and single entries after them, so the bob, the hat and the
 * cloth tails win over whatever the spreads bring under those names. The talisman is an entry
 * apart from the hat, so the two are placed and turned separately.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, type HairColour, shine } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { fill, line, materials, oval, paint, place } from '#drawing/paint';

const plum: HairColour = { hair: ['#5c3f7c', '#352350', '#1e1433'], streak: '#a57ad0' };
const clothes = robe(
  {
    robe: materials.purple,
    trim: materials.dark,
    thread: '#e8dcc0',
    lining: materials.dark,
    sash: materials.bone,
    trousers: materials.dark,
    boots: materials.purple,
  },
  [0, 0, 0],
);
/**
 * The dark oval is 2 wider all round and must come first, as it forms the rim.
 */
const button = (x: number, y: number) => oval(x, y, 6, 6, '#1a1230') + oval(x, y, 4, 4, '#fffbe9');

/** The corpse driver's daughter: purple with bone buttons, a bob, a tall black hat with a talisman. */
export const kun: Dress = {
  ...clothes,
  ...bareHead,
  faces: faces({ eyes: ['#9a4fd6', '#f3d2ff'], brows: '#352350', bold: 4.5, lashes: true, lips: '#a8324a' }),
  // The buttons go on after the robe, each 10 further right and 16 lower than the last. That keeps
  // them on the trim, 8 to 10 left of the front seam: at y -36 the seam is at about x 15 and the
  // button at 6.
  torso: () => clothes.torso() + button(-4, -52) + button(6, -36) + button(16, -20),
  hairBack: () => paint('M-40,-126C-80,-112 -86,-50 -82,-8C-62,2 -36,2 -14,-2L50,-8L56,-110Z', plum.hair),
  // The lower edge over the face is a straight cut from 70,-82 to -32,-78. The three short strokes
  // begin exactly on it, at y -79, -80 and -81, so they must follow if the cut is moved.
  fringe: () =>
    paint(
      'M-64,-6C-78,-76 -66,-152 18,-152C86,-152 94,-84 86,-14C80,-12 74,-14 70,-18C72,-42 72,-62 70,-82L-32,-78C-36,-52 -36,-28 -34,-4C-44,-1 -56,-1 -64,-6Z',
      plum.hair,
      { shade: [5, -10], inside: shine(plum) + line('M-6,-79V-92M16,-80V-94M38,-81V-95', 3, '#1e1433') },
    ),
  away: behind(plum),
  // The crown is painted before the brim, which hides its open foot around y 2. The purple band
  // overshoots the crown on both sides and below, and is meant to be cut off by its outline.
  headgear: () =>
    place(
      8,
      -134,
      -3,
      1,
      paint('M-56,2L-44,-112C-16,-122 24,-122 50,-112L60,2C24,14 -22,14 -56,2Z', 'dark', {
        inside:
          fill('M-70,-22C-20,-8 24,-8 70,-22V30H-70Z', '#8c4fd6') +
          line('M-56,-20C-20,-8 24,-8 60,-20', 3, '#e8dcc0') +
          line('M-46,-96C-16,-104 24,-104 52,-96', 3, '#5a4a78'),
      }) + paint('M-78,8C-60,-8 -40,-4 2,-1C44,-4 66,-8 84,6C62,22 -54,24 -78,8Z', 'dark', { size: 0.5 }),
    ),
  // the talisman that keeps her father's customers walking
  crestFront: () =>
    place(
      -8,
      -66,
      4,
      1,
      paint('M-15,-2H15V60L7,54L0,60L-8,54L-15,60Z', 'paper', {
        outline: 4,
        size: 0.4,
        inside:
          fill('M-16,-4H16V6H-16Z', '#d93a33') +
          line('M0,12V22M-8,22C8,18 8,30 -4,32C-10,36 8,36 6,46', 3.2, '#d93a33'),
      }),
    ),
  tail1: () =>
    paint('M10,-8C-10,-18 -34,-12 -48,2C-56,12 -54,24 -46,28C-32,18 -10,12 10,10Z', 'purple', {
      joined: true,
      size: 0.5,
      moon: false,
    }),
  tail2: () =>
    paint('M10,-10C-6,-12 -14,-4 -16,10C-20,26 -26,38 -34,48L-12,56C0,40 10,20 12,4Z', 'purple', {
      joined: true,
      size: 0.5,
      moon: false,
    }),
  // The three cloth tails start near x 10 and reach lower one after the other, to about y 28, 56
  // and 60.
  tail3: () =>
    paint('M10,-8C-8,-8 -14,4 -20,18C-28,34 -38,44 -50,52L-24,60C-8,50 6,30 12,8Z', 'purple', {
      joined: true,
      size: 0.5,
      moon: false,
    }),
};
