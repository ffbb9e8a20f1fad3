import { type Ground, roundEmblem, set } from '../../drawing/emblems';
import { iconPicture } from '../../drawing/iconPicture';
import { icon } from '../../drawing/icons';
import { chest, egg, spade } from '../../drawing/items';
import { cash, person, spiritFlame, sun, taiji, talisman } from '../../drawing/motifs';
import type { Pictures } from '../../drawing/Picture';
import { line, paint } from '../../drawing/paint';

/** The features as they are announced, `function_<number>`, and as they stand in the hub. */
const calendar = () =>
  paint('M-38,-32H38V42H-38Z', 'paper', {
    size: 0.6,
    moon: false,
    inside:
      `<path d="M-40,-34H40V-12H-40Z" fill="#d93a33"/>` +
      line('M-22,4H-12M-5,4H5M12,4H22M-22,18H-12M-5,18H5M12,18H22M-22,32H-12M-5,32H5', 6, '#c98a3a'),
  }) + paint('M-24,-44H-14V-22H-24ZM14,-44H24V-22H14Z', 'gold', { outline: 4, size: 0.3, moon: false });

const features: [ground: Ground, art: () => string][] = [
  ['red', () => set(chest('golden'), 1)], // the shop
  ['violet', () => set(chest('magnificent'), 0.94, 0, 8) + set(talisman(), 0.5, 0, -24)], // the spell box
  ['earth', () => set(icon('tombstone', 'rock'), 0.92, -8, 0) + set(spade(), 0.7, 20, 10)], // the tomb
  ['night', () => set(icon('pagoda', 'teal'), 1, 0, -2, 180) + set(cash(), 0.36, 28, 28)], // the Abyss, roof first
  ['steel', () => icon('pagoda', 'white') + set(spiritFlame(), 0.4, 0, 26)], // the tower
  ['gold', () => calendar()], // check-in
  ['jade', () => icon('scroll-unfurled', 'paper')], // tasks
  ['blue', () => set(chest('silver'), 1)], // the online chest
  [
    'ember',
    () => set(person('teal'), 0.78, -22, 2) + set(person('purple'), 0.78, 22, 2) + set(person('saffron'), 0.96, 0, 4),
  ], // partners
  ['violet', () => set(sun('gold'), 1) + set(taiji(), 0.5)], // talents
  ['jade', () => set(egg(2), 0.94) + set(icon('paw-print', 'cream'), 0.5, 24, 24)], // pets
];

export default Object.fromEntries(
  features.map(([ground, art], i) => [`function_${i + 1}`, () => iconPicture(roundEmblem(ground, art()))]),
) as Pictures;
