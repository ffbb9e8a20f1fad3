import { type Ground, roundEmblem, set } from '#drawing/emblems';
import { gear } from '#drawing/gear';
import { iconPicture } from '#drawing/iconPicture';
import { icon } from '#drawing/icons';
import { chest, egg, peach, spade, vipPoint } from '#drawing/items';
import { cash, lotus, person, spiritFlame, sun, taiji, talisman } from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { line, paint } from '#drawing/paint';
import { weaponIcon } from '#drawing/weapons/weapons';

const calendar = () =>
  paint('M-38,-32H38V42H-38Z', 'paper', {
    size: 0.6,
    moon: false,
    inside:
      `<path d="M-40,-34H40V-12H-40Z" fill="#d93a33"/>` +
      line('M-22,4H-12M-5,4H5M12,4H22M-22,18H-12M-5,18H5M12,18H22M-22,32H-12M-5,32H5', 6, '#c98a3a'),
  }) + paint('M-24,-44H-14V-22H-24ZM14,-44H24V-22H14Z', 'gold', { outline: 4, size: 0.3, moon: false });

/** A brass wheel with eight teeth. */
function wheel(): string {
  const points = Array.from({ length: 32 }, (_, i) => {
    const angle = ((i + 0.5) / 32) * 2 * Math.PI;
    const radius = i % 4 < 2 ? 46 : 34;
    return `${(Math.cos(angle) * radius).toFixed(1)},${(Math.sin(angle) * radius).toFixed(1)}`;
  });
  return (
    paint(`M${points.join('L')}Z`, 'steel', { size: 0.7 }) +
    paint('M-15,0a15,15 0 1 0 30,0a15,15 0 1 0 -30,0Z', 'indigo', { outline: 4, size: 0.3 })
  );
}

/** The features as they are announced, `function_<number>`, and as they stand in the hub. */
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

/** Entries of the hub that are open from the beginning. */
const entries = { stamina: peach, honours: vipPoint, settings: wheel };

/** The five pages of the hub. */
const pages = [() => chest('golden'), () => gear(1, 8), () => weaponIcon(3, 3), taiji, lotus];

export default {
  ...Object.fromEntries(
    features.map(([ground, art], i) => [`function_${i + 1}`, () => iconPicture(roundEmblem(ground, art()))]),
  ),
  ...Object.fromEntries(
    Object.entries(entries).map(([name, art]) => [`entry_${name}`, () => iconPicture(roundEmblem('violet', art()))]),
  ),
  ...Object.fromEntries(pages.map((art, i) => [`page_${i + 1}`, () => iconPicture(art())])),
} as Pictures;
