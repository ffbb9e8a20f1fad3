import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { VIPPrivilegeType } from '#features/vip/VIPPrivilegeType';
import { tell } from '#frame/screens/notices';
import type { EquipSpiritData } from '#frame/types/EquipData';
import { GameEvent } from '#frame/types/GameEvent';
import type { Equipment } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { vell } from '#frame/vell';
import { held, spend } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { equip_fl_info } from '#tables/equip_fl_info';
import { RoleEquipDataManager } from './RoleEquipDataManager';
import { rollSpirit } from './rolls';
import { tierOfPiece } from './strengthening';

/** Spirits in equipment: infusing the next one, and drawing one anew. Places 1 to 5 are filled in order. */

export interface SpiritPrice {
  gold: number;
  stones: number;
}

/** What is missing is offered to the player by whoever asked. */
export type SpiritOutcome = 'done' | 'needs stones' | 'needs gold' | 'refused';

/** The price of the next spirit; null when all places are taken. */
export function infusionPrice({ equipData }: Equipment): SpiritPrice | null {
  const place = equip_fl_info.get(equipData.equipSpiritDataList.length + 1);
  return place && { gold: place.Money_UP, stones: place.GetCount };
}

/** The price of another spirit in a place; VIP levels lower it. */
export function rerollPrice(position: number): SpiritPrice {
  const place = equip_fl_info.row(position);
  const vip = VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByType(VIPPrivilegeType.EquipEnchantResetCost);
  const part = 1 - (vip?.value ?? 0);
  return { gold: Math.floor(place.Money_CZ * part), stones: Math.max(1, Math.floor(place.GetCount_XH * part)) };
}

export function infuseSpirit(piece: Equipment): SpiritOutcome {
  const price = infusionPrice(piece);
  if (price) return changeSpirit(piece, piece.equipData.equipSpiritDataList.length + 1, price);
  tell('AttachQuick_t_5');
  return 'refused';
}

/** `spirit` is the one in the place that the player has chosen, `undefined` when he has chosen none. */
export function rerollSpirit(piece: Equipment, spirit: EquipSpiritData | null | undefined): SpiritOutcome {
  if (spirit) return changeSpirit(piece, spirit.spiritPos, rerollPrice(spirit.spiritPos));
  tell(spirit === undefined ? 'AttachQuick_t_3' : 'AttachQuick_t_4');
  return 'refused';
}

function changeSpirit(piece: Equipment, position: number, price: SpiritPrice): SpiritOutcome {
  const store = RoleEquipDataManager.getInstance();
  const wallet = PlayerDataManager.getInstance();
  if (!store.HasEquip(piece)) return 'refused';
  if (held(PropId.InfusionStone) < price.stones) return 'needs stones';
  if (!wallet.hasSufficientGold(price.gold)) return 'needs gold';
  // Drawn before it is paid for: nobody pays for a spirit that doesn't come.
  const spirit = rollSpirit(tierOfPiece(piece), position);
  if (!spirit) return 'refused';
  wallet.useGold(price.gold);
  spend(PropId.InfusionStone, price.stones);
  store.SetEquipSpiritData(piece, spirit, position - 1);
  vell.message.dispatchEvent(GameEvent.Event_EquipChanage);
  return 'done';
}
