import type { Weapon } from '#frame/types/GameItemData';
import { WeaponCategory } from '#frame/types/WeaponData';
import { RoleEquipDataManager } from './RoleEquipDataManager';

/** What the hero fights with: his melee weapon and his artifact. */
export function wornWeapons(): readonly [melee: Weapon | null, artifact: Weapon | null] {
  const gear = RoleEquipDataManager.getInstance();
  return [gear.GetCurrentWeaponByType(WeaponCategory.Common), gear.GetCurrentWeaponByType(WeaponCategory.Magic)];
}
