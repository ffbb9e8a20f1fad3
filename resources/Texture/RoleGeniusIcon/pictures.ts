import { type Ground, roundEmblem, set, withMark } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import {
  arrowDown,
  arrowUp,
  bell,
  bolt,
  boot,
  brokenShield,
  burst,
  drop,
  feather,
  flame,
  gourd,
  heart,
  hourglass,
  moon,
  palm,
  plus,
  shield,
  skull,
  speedLines,
  spiritFlame,
  swirl,
  taiji,
  talisman,
} from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { weaponIcon } from '#drawing/weapons/weapons';

/** The talents, `icon_genius_<key>`. Taiji is the dodging step, the bell the Golden Bell Array, the blue flame Spirit. */
const sword = () => weaponIcon(3);

const talents: [ground: Ground, art: () => string][] = [
  ['gold', () => set(sword(), 1.15) + set(burst(), 0.45, -24, -24)], // the weapon wakes
  ['red', () => withMark(talisman(), burst('orange'))], // releases hurt more
  ['red', () => set(burst('red', 8, 0.45), 1.1) + set(sword(), 0.95)], // releases find the weak spot
  ['blue', () => set(speedLines(), 0.8, -26, 4) + set(taiji(), 0.88, 10, 0)], // Taiji Step
  ['gold', () => set(burst('paper', 12, 0.72), 1.15) + set(bell('gold'), 0.8)], // Golden Bell Array
  ['blue', () => withMark(taiji(), arrowDown('jade'))],
  ['teal', () => withMark(spiritFlame(), arrowUp())],
  ['ember', () => withMark(bell(), burst('red'))],
  ['violet', () => withMark(taiji(), hourglass())],
  ['teal', () => set(gourd('blue'), 1.02, -4, 0) + set(spiritFlame(), 0.55, 24, 22)],
  ['violet', () => withMark(bell(), talisman())],
  [
    'violet',
    () =>
      set(weaponIcon(10), 0.72, -22, 4, -14) + set(weaponIcon(13), 0.8, 20, -4, 10) + set(weaponIcon(17), 0.5, 2, 32),
  ], // artifacts
  ['red', () => set(weaponIcon(1), 1.02) + set(weaponIcon(9), 1, 0, 0, -88)], // blades
  ['jade', () => set(speedLines('#e2ffb8'), 0.8, -26, 10) + set(feather(), 0.95, 6, -2)],
  ['teal', () => set(swirl('#7fd0ff'), 1.05) + set(spiritFlame(), 0.6, 2, 0)],
  ['steel', () => withMark(shield('iron'), plus())],
  ['blue', () => set(speedLines(), 0.85, -22, 0) + set(weaponIcon(17), 0.9, 12, 2)],
  ['blue', () => set(spiritFlame(), 1.05, -6, -4) + set(sword(), 1, 4, 2)],
  ['night', () => set(sword(), 1.12) + set(skull(), 0.7, 0, 4)],
  ['ember', () => set(burst('red', 10, 0.6), 1.12) + set(spiritFlame(), 0.8, 0, -2)],
  ['steel', () => withMark(brokenShield('iron'), hourglass())],
  ['red', () => withMark(sword(), arrowUp('gold'))],
  ['jade', () => withMark(shield('teal'), arrowUp('gold'))],
  ['gold', () => set(shield('gold', 'gold'), 1.1) + set(heart(), 0.6, 0, -2)],
  ['teal', () => set(shield('steel'), 1.1) + set(spiritFlame(), 0.72, 0, -2)],
  ['jade', () => set(shield('green'), 0.92, -8, 2) + set(feather(), 0.78, 20, -6)],
  ['ember', () => set(flame(), 1.12, 0, -10) + set(palm('gold'), 0.84, 0, 12)], // Acala Guard
  ['teal', () => set(drop('teal'), 1.08, -8, 0) + set(bolt(), 0.68, 20, 8)],
  [
    'night',
    () => set(moon(), 0.9, 14, -8) + set(speedLines('#d7a3ff'), 0.7, -26, 16) + set(boot('purple'), 0.72, 6, 10),
  ], // Deadly Raid
];

export default Object.fromEntries(
  talents.map(([ground, art], i) => [`icon_genius_${i + 1}`, () => iconPicture(roundEmblem(ground, art()))]),
) as Pictures;
