import { VIPPrivilegeDataManager } from '#features/VIPPrivilegeDataManager';
import { GameEvent } from '#frame/types/GameEvent';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { VIPPrivilegeType } from '#frame/types/VIPPrivilegeType';
import { vell } from '#frame/vell';
import { GameItemManager } from '#hub/GameItemManager';
import { refuse } from '#hub/notices';
import { equip_fl_info } from '#tables/equip_fl_info';
import { equip_info } from '#tables/equip_info';
import { equip_qh_info } from '#tables/equip_qh_info';
import { tierOf } from './gear/tables';
import { RoleEquipDataManager } from './RoleEquipDataManager';

/** Breaking equipment and weapons down. */

/** The share of the gold that comes back; VIP levels add to it. */
const RETURNED = 0.7;

const vipBonus = () =>
  VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByType(VIPPrivilegeType.EquipDecomposeMaterial)?.value ?? 0;

const gold = (amount: number) => (amount > 0 ? [GameItemData.of(GameItemType.Gold, 0, amount)] : []);

/** What was put into a piece and comes back: its gems, and most of the gold for strengthening and for spirits. */
export function investedIn({ equipData }: GameItemData): GameItemData[] {
  const { equipSlotList, equipEnhanceLevel, equipSpiritDataList } = equipData!;
  const gems = equipSlotList.flatMap(({ gemData }) => gemData ?? []);
  const spirits = equipSpiritDataList.filter(spirit => spirit?.spiritId > 0).length;
  const returned = RETURNED + vipBonus();
  const strengthening = equip_qh_info.getAll().filter(row => row.ID <= equipEnhanceLevel);
  const infusing = equip_fl_info.getAll().filter(row => row.ID <= spirits);
  return [
    ...gems,
    ...gold(Math.ceil(strengthening.reduce((sum, row) => sum + row.Money, 0) * returned)),
    ...gold(Math.ceil(infusing.reduce((sum, row) => sum + row.Money_UP, 0) * returned)),
  ];
}

/** All that breaking down some pieces gives, ready to be shown. */
export function refundOf(pieces: readonly GameItemData[]): GameItemData[] {
  const bonus = vipBonus();
  const base = pieces.map(({ equipData }) => {
    const { Money } = tierOf(equip_info.getAll(), equipData!.equipStage, equipData!.equipLevel);
    return Math.ceil(Money * (1 + bonus));
  });
  const sum = base.reduce((all, one) => all + one, 0);
  return GameItemManager.instance.MergeAwardListSingle([...pieces.flatMap(investedIn), ...gold(sum)]);
}

/** Breaks pieces down that the hero really has; false when there are none among them. */
export function decomposeEquips(pieces: readonly GameItemData[]): boolean {
  const store = RoleEquipDataManager.getInstance();
  const owned = pieces.filter(piece => store.HasEquip(piece));
  if (owned.length === 0) return false;
  const refund = refundOf(owned);
  store.RemoveRoleEquips(owned);
  GameItemManager.instance.AddGameItems(refund, true);
  return true;
}

/** What may go when many pieces are broken down at once: nothing that is locked or worn. */
export const isExpendable = (piece: GameItemData) =>
  !piece.equipData!.isApparel && !RoleEquipDataManager.getInstance().IsEquipLocked(piece);

/** Breaks down everything in the bag that is worse than what the hero wears. */
export function decomposeWorseEquips(): boolean {
  const store = RoleEquipDataManager.getInstance();
  const worse = store.GetAllEquips().filter(piece => isExpendable(piece) && store.CompareWithWorn(piece) < 0);
  return decomposeEquips(worse) || refuse('UIRoleEquip_n_2');
}

/** Breaks down what the player picked, as far as it may still go. */
export function decomposeBatch(picked: readonly GameItemData[]): boolean {
  return decomposeEquips(picked.filter(isExpendable)) || refuse('UIRoleEquip_n_6');
}

/** Breaks a weapon down into weapons of the quality below. */
export function decomposeWeapon(weapon: GameItemData): boolean {
  const store = RoleEquipDataManager.getInstance();
  if (weapon.weaponData!.isPutOn) return refuse('WeaponInfoItem_t_1');
  if (weapon.quality <= 1) return refuse('WeaponInfoItem_t_2');
  const owned = store.FindUnwornWeapon(weapon);
  if (!owned) return false;
  const parts = store.GetDecomposedWeapons(owned);
  store.RemoveRoleWeaponNoPutOn(owned);
  GameItemManager.instance.AddGameItems(parts, true);
  vell.message.dispatchEvent(GameEvent.Event_WeaponChange);
  return true;
}
