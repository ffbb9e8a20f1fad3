import type { Weapon } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { held } from '#items/props';
import { starsOf } from './tables';

/**
 * How weapons become better: up to quality 5 with any two weapons of the same quality, at 6 and 7 with two of their twins, and
 * from 8 on with one twin that has stars, and some orbs of fusing.
 */

/** The best quality of a weapon; the first with stars; the last at which any three weapons make a better one. */
export const TOP_WEAPON = 17;
export const FIRST_STARRED = 8;
export const LAST_COMMON = 5;

/** So many weapons without stars become one. */
export const TRIPLE = 3;

export const isGoodEnough = ({ quality }: Weapon, main: Weapon) =>
  quality === main.quality || (quality >= FIRST_STARRED && quality <= main.quality);

export const isRightKind = ({ id, weaponData }: Weapon, main: Weapon) =>
  main.quality <= LAST_COMMON || (id === main.id && weaponData.WeaponType === main.weaponData.WeaponType);

/** Whether a weapon could be made better with the stones that the player has, and with these weapons. */
export function canFuse(main: Weapon, others: readonly Weapon[]): boolean {
  if (main.quality >= TOP_WEAPON) return false;
  const materials = others.filter(other => other !== main && isGoodEnough(other, main) && isRightKind(other, main));
  const needed = main.quality >= FIRST_STARRED ? 1 : TRIPLE - 1;
  return materials.length >= needed && held(PropId.FusionOrb) >= starsOf(main.quality);
}
