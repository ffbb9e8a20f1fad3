import type { GameItemData } from '#frame/types/GameItemData';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';

/** Hands the player what a battle has brought. */
export function grantLoot(items: readonly GameItemData[], experience: GameItemData | null): void {
  GameItemManager.instance.AddGameItems(items);
  if (experience && experience.count > 0) RoleDataManager.getInstance().AddRoleExp(experience.count);
}
