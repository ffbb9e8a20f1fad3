/*
 * Builds an outfit from the shared robe with short windblown hair, a headband and a straw hat
 * carried as the pack. The headband is drawn as headgear, while its long ends are the three tails,
 * made by the ribbon helper in the same red. As elsewhere, the spreads come first so that the
 * single entries after them win.
 */
import type { Dress } from '#drawing/hero/Dress';
import { faces } from '#drawing/hero/faces';
import { bareHead, behind, type HairColour, shine } from '#drawing/hero/hair';
import { robe } from '#drawing/hero/robe';
import { line, type Material, materials, paint, place } from '#drawing/paint';

const chestnut: HairColour = { hair: ['#9a6a4a', '#5e3a36', '#33202e'], streak: '#d9a070' };
/**
 * Light, middle and dark tone of the hat. It is a material of its own, passed to paint directly
 * where other parts give a name such as 'red' or 'jade'.
 */
const straw: Material = ['#fff0b0', '#e2b45c', '#8a5a34'];

/** A headband with long ends. */
const ribbon = (path: string) => () =>
  paint(path, 'red', { joined: true, size: 0.5, moon: false, inside: line('M0,2L-60,6', 2, '#ffb08a', 0.5) });

/** The border guard on leave: jade, dark leggings, short hair in the wind, a straw hat on the back. */
export const xun: Dress = {
  ...robe(
    {
      robe: materials.jade,
      trim: materials.dark,
      thread: '#fff0a8',
      lining: materials.cream,
      sash: materials.leather,
      trousers: materials.dark,
      boots: materials.leather,
    },
    [1, 1, 0],
  ),
  ...bareHead,
  faces: faces({ eyes: ['#1f8a5a', '#b4ffd9'], brows: '#4a2c30', bold: 6.5 }),
  tail1: ribbon('M6,-8C-12,-14 -34,-10 -48,2C-54,10 -52,20 -46,24C-32,14 -12,10 8,8Z'),
  tail2: ribbon('M8,-10C-4,-12 -12,-4 -14,8C-18,24 -26,36 -34,46L-14,54C-2,38 6,20 10,4Z'),
  tail3: ribbon('M8,-8C-8,-6 -14,4 -20,18C-28,34 -42,44 -56,48L-34,58C-14,50 0,32 10,8Z'),
  // The brim is a disc of about 66 around 0,0, and the straw is drawn as seven rays from the
  // centre with an arc of 36 on the left. The red piece is added last and covers the hub where the
  // rays meet. The whole hat is placed and tilted as one, so new strokes should be laid out around
  // 0,0.
  pack: () =>
    place(
      -8,
      10,
      -14,
      1,
      paint('M-66,0C-64,-40 -30,-64 2,-64C38,-64 66,-38 68,0C66,40 36,64 2,64C-32,64 -64,40 -66,0Z', straw, {
        inside: line(
          'M0,0L-62,-20M0,0L-48,-44M0,0L-16,-62M0,0L22,-60M0,0L-64,12M0,0L-50,42M0,0L-20,62 M-36,0C-36,-20 -18,-36 2,-36 M-36,0C-36,20 -18,36 2,36',
          3,
          '#a8713c',
          0.8,
        ),
      }) + paint('M-10,-2C-8,-14 8,-14 10,-2C10,10 -8,12 -10,-2Z', 'red', { outline: 4, size: 0.3 }),
    ),
  // Three locks are blown out to the left, with tips at -108,-92, at -100,-52 and at -78,-18. The
  // edge is drawn back to about x -75 to -82 between them, which keeps them apart.
  hairBack: () =>
    paint(
      'M-36,-130C-70,-128 -98,-112 -108,-92C-96,-95 -88,-93 -82,-88C-94,-78 -100,-66 -100,-52C-90,-59 -82,-60 -74,-56C-81,-44 -82,-32 -78,-18C-62,-32 -42,-24 -20,-14L40,-40L50,-110Z',
      chestnut.hair,
    ),
  fringe: () =>
    paint(
      'M-60,-70C-74,-122 -30,-160 18,-157C60,-157 84,-130 84,-84C76,-94 68,-99 58,-102C63,-93 63,-84 60,-74C48,-90 34,-99 18,-102C23,-93 23,-84 20,-75C8,-89 -6,-94 -18,-92C-13,-83 -15,-75 -20,-68C-31,-75 -36,-68 -37,-42C-50,-48 -58,-58 -60,-70Z',
      chestnut.hair,
      { shade: [5, -10], inside: shine(chestnut) },
    ),
  away: behind(chestnut),
  // The jade sits at 38,-107 because the band runs from about y -113 to -100 there, so it is
  // centred on the cloth. It is 30 high and overlaps both edges of the band, which is why it is
  // painted after it.
  headgear: () =>
    paint('M-62,-88C-34,-114 44,-122 85,-104L84,-91C44,-108 -30,-100 -60,-74Z', 'red', { outline: 4.5, size: 0.4 }) +
    place(
      38,
      -107,
      8,
      1,
      paint('M0,-14C14,-8 16,8 0,16C-16,8 -14,-8 0,-14Z', 'jade', { outline: 4, size: 0.3 }) +
        line('M0,-8V12', 2, '#14766f'),
    ),
};
