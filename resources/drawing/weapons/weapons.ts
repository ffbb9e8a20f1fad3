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
