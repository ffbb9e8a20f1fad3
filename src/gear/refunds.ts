import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { VIPPrivilegeType } from '#features/vip/VIPPrivilegeType';
import { type Equipment, GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { GameItemManager } from '#items/GameItemManager';
import { equip_fl_info } from '#tables/equip_fl_info';
import { equip_info } from '#tables/equip_info';
import { equip_qh_info } from '#tables/equip_qh_info';
import { tierOf } from './tables';

/** What equipment gives back when it is broken down. */

/** The share of the gold that comes back; VIP levels add to it. */
const RETURNED = 0.7;

const vipBonus = () =>
  VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByType(VIPPrivilegeType.EquipDecomposeMaterial)?.value ?? 0;

const gold = (amount: number) => (amount > 0 ? [GameItemData.of(GameItemType.Gold, 0, amount)] : []);

/** What was put into a piece and comes back: its gems, and most of the gold for strengthening and for spirits. */
export function investedIn({ equipData }: Equipment): GameItemData[] {
  const { equipSlotList, equipEnhanceLevel, equipSpiritDataList } = equipData;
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
export function refundOf(pieces: readonly Equipment[]): GameItemData[] {
  const bonus = vipBonus();
  const base = pieces.map(({ equipData }) => {
    const { Money } = tierOf(equip_info.getAll(), equipData.equipStage, equipData.equipLevel);
    return Math.ceil(Money * (1 + bonus));
  });
  const sum = base.reduce((all, one) => all + one, 0);
  return GameItemManager.instance.MergeAwardListSingle([...pieces.flatMap(investedIn), ...gold(sum)]);
}
