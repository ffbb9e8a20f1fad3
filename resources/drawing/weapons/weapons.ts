import { place } from '#drawing/paint';
import { axes } from './axes';
import { bells } from './bells';
import { orbs } from './orbs';
import { spears } from './spears';
import { swords } from './swords';
import { talismans } from './talismans';
import type { Weapon } from './Weapon';

/** The eighteen weapons by their key in the table `weapon`. */
export const weapons: Record<number, Weapon> = {
  1: swords.coinSword,
  2: swords.peachwoodSword,
  3: swords.springSword,
  4: spears.bambooSpear,
  5: spears.mountainSpear,
  6: spears.tasselSpear,
  7: axes.stoveAxe,
  8: axes.hillAxe,
  9: axes.crescentAxe,
  10: talismans.emberTalisman,
  11: talismans.rainTalisman,
  12: talismans.vineTalisman,
  13: bells.heartBell,
  14: bells.copperBell,
  15: bells.corpseBell,
  16: orbs.quicksilverOrb,
  17: orbs.droolOrb,
  18: orbs.agarwoodOrb,
};

/** A weapon as it lies in a slot, 100 across around 0,0: blades lean from corner to corner. */
export function weaponIcon(key: number, quality = 1): string {
  const { reach, draw } = weapons[key];
  const [left, top, right, bottom] = reach;
  const [width, height] = [right - left, bottom - top];
  const isBlade = key < 10;
  const lean = isBlade ? 45 : 8;
  const scale = isBlade ? 100 / ((width * 0.45 + height) / Math.SQRT2) : 98 / Math.max(width, height);
  // A blade is shown a little broader than in the hand, or it would be a line at this size.
  const broad = isBlade ? 1.25 : 1;
  return place(
    0,
    0,
    lean,
    [scale * broad, scale],
    place(-(left + right) / 2, -(top + bottom) / 2, 0, 1, draw(quality, true)),
  );
}
