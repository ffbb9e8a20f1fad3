import { refuse } from '#frame/screens/notices';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment, Weapon } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { RoleEquipDataManager } from './RoleEquipDataManager';
import { refundOf } from './refunds';

/** Breaking equipment and weapons down. */

/** Breaks pieces down that the hero really has; false when there are none among them. */
export function decomposeEquips(pieces: readonly Equipment[]): boolean {
  const store = RoleEquipDataManager.getInstance();
  const owned = pieces.filter(piece => store.HasEquip(piece));
  if (owned.length === 0) return false;
  const refund = refundOf(owned);
  store.RemoveRoleEquips(owned);
  GameItemManager.instance.AddGameItems(refund, true);
  return true;
}

/** What may go when many pieces are broken down at once: nothing that is locked or worn. */
export const isExpendable = (piece: Equipment) =>
  !piece.equipData.isApparel && !RoleEquipDataManager.getInstance().IsEquipLocked(piece);

/** Breaks down everything in the bag that is worse than what the hero wears. */
export function decomposeWorseEquips(): boolean {
  const store = RoleEquipDataManager.getInstance();
  const worse = store.GetAllEquips().filter(piece => isExpendable(piece) && store.CompareWithWorn(piece) < 0);
  return decomposeEquips(worse) || refuse('UIRoleEquip_n_2');
}

/** Breaks down what the player picked, as far as it may still go. */
export function decomposeBatch(picked: readonly Equipment[]): boolean {
  return decomposeEquips(picked.filter(isExpendable)) || refuse('UIRoleEquip_n_6');
}

/** Breaks a weapon down into weapons of the quality below. */
export function decomposeWeapon(weapon: Weapon): boolean {
  const store = RoleEquipDataManager.getInstance();
  if (weapon.weaponData.isPutOn) return refuse('WeaponInfoItem_t_1');
  if (weapon.quality <= 1) return refuse('WeaponInfoItem_t_2');
  const owned = store.FindUnwornWeapon(weapon);
  if (!owned) return false;
  const parts = store.GetDecomposedWeapons(owned);
  store.RemoveRoleWeaponNoPutOn(owned);
  GameItemManager.instance.AddGameItems(parts, true);
  vell.message.dispatchEvent(GameEvent.Event_WeaponChange);
  return true;
}
