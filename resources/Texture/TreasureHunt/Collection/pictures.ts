import { set } from '#drawing/emblems';
import type { Picture, Pictures } from '#drawing/Picture';
import { fill, glow, ink, line, oval, paint, place } from '#drawing/paint';
import { tassel } from '#drawing/weapons/Weapon';
import { weaponIcon } from '#drawing/weapons/weapons';

/** The four treasures of the tomb. */
const treasure = (light: string, svg: string): Picture => ({
  width: 130,
  height: 130,
  box: [-60, -60, 120, 120],
  svg: glow(0, 0, 60, light, 0.75) + svg,
});

const stars = [
  [-30, 30],
  [-19, 17],
  [-7, 8],
  [4, -4],
  [14, -16],
  [26, -24],
  [36, -38],
];

const sword = () =>
  set(weaponIcon(3, 5), 1.14) +
  stars.map(([x, y]) => place(x, y, 0, 0.62, fill('M0,-12L3,-3L12,0L3,3L0,12L-3,3L-12,0L-3,-3Z', '#fff6b0'))).join('');

const mirror = () =>
  paint('M-7,34H7V56H-7Z', 'wood', { size: 0.3, moon: false }) +
  paint(
    'M0,-54L10,-46L24,-48L30,-36L43,-31L42,-17L50,-6L42,5L42,19L29,24L21,36L8,34L0,42L-8,34L-21,36L-29,24L-42,19L-42,5L-50,-6L-42,-17L-43,-31L-30,-36L-24,-48L-10,-46Z',
    'gold',
    { size: 0.5, moon: false },
  ) +
  paint('M0,-38a32,32 0 1 0 .1,0Z', ['#eaffff', '#8fd0f0', '#3a6ab8'], {
    size: 0.4,
    moon: false,
    inside:
      fill('M-34,22L-18,-4L-8,6L4,-18L18,4L24,-2L36,22Z', '#3a5aa8', 0.75) +
      fill('M-30,-20L-6,-40L2,-40L-30,-10Z', '#fff', 0.65),
  });

const banner = () =>
  line('M-34,-50V56', 11, ink) +
  line('M-34,-50V56', 5, '#b9774a') +
  paint('M-34,-46H36C30,-30 42,-14 36,2C30,16 40,28 34,44L18,34L4,48L-10,36L-24,46L-34,38Z', 'purple', {
    size: 0.6,
    moon: false,
    inside: line('M-34,-38H40', 5, '#f0b940'),
  }) +
  oval(2, -6, 17, 18, '#f2fffb') +
  fill('M-15,-6C-15,20 -19,26 -13,26L-6,18L2,26L10,18L17,26C21,24 19,10 19,-6Z', '#f2fffb') +
  oval(-4, -8, 3.6, 5, ink) +
  oval(9, -8, 3.6, 5, ink);

export default {
  cp_icon_1: () => treasure('#8fd0ff', sword()),
  cp_icon_2: () => treasure('#ffe58a', mirror()),
  cp_icon_3: () => treasure('#c9a6ff', banner()),
  cp_icon_4: () => treasure('#ffb06a', set(weaponIcon(14, 5), 1.1) + place(-34, 20, 14, 0.8, tassel())),
} as Pictures;
