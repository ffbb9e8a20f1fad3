import { set } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import {
  bell,
  boot,
  burst,
  cash,
  drop,
  fist,
  flame,
  heart,
  leaf,
  mountain,
  shield,
  talisman,
  wave,
} from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { glow, paint } from '#drawing/paint';
import { weaponIcon } from '#drawing/weapons/weapons';

/** The spirits that live in equipment: a wisp that carries the sign of what it gives. `fl_icon_<key>`. */
type Colours = [light: string, base: string, shade: string];

const wisp = ([light, base, shade]: Colours, sign: string, strong = false) =>
  glow(0, 6, 56, base, 0.7) +
  paint(
    'M0,48C-30,46 -42,22 -34,0C-30,-12 -32,-20 -38,-28C-24,-28 -16,-22 -14,-14C-12,-30 -4,-42 12,-50C8,-36 16,-30 24,-22C30,-26 32,-32 32,-38C44,-20 42,4 38,16C34,36 22,48 0,48Z',
    [light, base, shade],
    { size: 0.6, moon: false },
  ) +
  (strong
    ? paint('M-24,-24L-20,-44L-9,-34L0,-50L9,-34L20,-44L24,-24C10,-18 -10,-18 -24,-24Z', 'gold', {
        outline: 4,
        size: 0.3,
        moon: false,
      })
    : '') +
  set(sign, 0.58, 0, 12);

const stats: [Colours, () => string][] = [
  [['#ffc0a8', '#e8453a', '#7a1238'], () => weaponIcon(3)], // attack
  [['#c8d4ff', '#6a7ae0', '#2a2f7e'], () => shield()], // defence
  [['#ffe2ee', '#ff8fae', '#a63262'], () => heart()], // HP
  [['#f0b0a0', '#a8485a', '#4a1440'], () => fist()], // melee
  [['#fff0a8', '#eeb02e', '#8a4a22'], () => bell()], // artifacts
  [['#e0d0ff', '#9a6ae8', '#43249a'], () => talisman()], // spells
  [['#ffffff', '#b4c6e8', '#5d6ca4'], () => cash()], // the five elements
  [['#d0ffd8', '#3fbf8a', '#125e5e'], () => leaf()],
  [['#c0e4ff', '#3f82e8', '#1a2f8a'], () => wave()],
  [['#ffe09a', '#ff8a36', '#a02c30'], () => flame()],
  [['#f0d4a8', '#b07a48', '#553038'], () => mountain()],
  [['#c0fff0', '#2fb8b0', '#125a6a'], () => drop('teal')], // charge
  [['#e8ffb8', '#8acb4a', '#2f6a50'], () => boot()], // speed
];

/** Spirits 14 to 29: for three kinds of damage and five elements, a plain one and a crowned one. */
const masters = [3, 4, 5, 6, 7, 8, 9, 10];

const pictures: Pictures = Object.fromEntries(
  stats.map(([colours, sign], i) => [`fl_icon_${i + 1}`, () => iconPicture(wisp(colours, sign()))]),
);
masters.forEach((stat, i) => {
  const [colours, sign] = stats[stat];
  const marked = () => set(burst('paper', 10, 0.66), 1.25) + set(sign(), 0.86);
  pictures[`fl_icon_${14 + 2 * i}`] = () => iconPicture(wisp(colours, marked()));
  pictures[`fl_icon_${15 + 2 * i}`] = () => iconPicture(wisp(colours, marked(), true));
});

export default pictures;
