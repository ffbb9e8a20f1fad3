import { tell } from '#frame/screens/notices';
import type { Equipment } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { equip_info } from '#tables/equip_info';
import { equip_qh_info } from '#tables/equip_qh_info';
import { RoleEquipDataManager } from './RoleEquipDataManager';
import { tierOf } from './tables';

/** Strengthening equipment: a level up for gold, or, with bad luck, a level down. */

export const tierOfPiece = ({ equipData }: Equipment): equip_info =>
  tierOf(equip_info.getAll(), equipData.equipStage, equipData.equipLevel);

export const isFullyStrengthened = (piece: Equipment) => piece.equipData.equipEnhanceLevel >= tierOfPiece(piece).LV_max;

/** Price and chance of the next level. */
export function nextStrengthening({ equipData }: Equipment): equip_qh_info | null {
  const next = equipData.equipEnhanceLevel + 1;
  const row = equip_qh_info.get(next);
  if (!row) vell.log.error(`equip_qh_info 表中没有找到强化等级：${next}`);
  return row;
}

export type StrengthenOutcome = 'stronger' | 'weaker' | 'refused';

export function strengthen(piece: Equipment): StrengthenOutcome {
  const store = RoleEquipDataManager.getInstance();
  if (isFullyStrengthened(piece)) {
    tell('EquipMessage_n_3');
    return 'refused';
  }
  const row = nextStrengthening(piece);
  if (!row || !store.HasEquip(piece)) return 'refused';
  if (!PlayerDataManager.getInstance().useGold(row.Money)) {
    tell('EquipMessage_n_4');
    return 'refused';
  }
  if (vell.random.fraction() <= row.Rate) {
    store.AddEquipStrengthenLevel(piece);
    return 'stronger';
  }
  store.ReduceEquipStrengthenLevel(piece);
  return 'weaker';
}
