import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { VIPPrivilegeType } from '#features/vip/VIPPrivilegeType';
import { refuse, tell } from '#frame/screens/notices';
import { Const } from '#frame/types/Const';
import type { Equipment, GameItemData } from '#frame/types/GameItemData';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { GemDataManager } from '#gems/GemDataManager';
import { gemsLike } from '#gems/GemMerging';
import { held, spend } from '#items/props';
import { RoleEquipDataManager } from './RoleEquipDataManager';
import { tierOfPiece } from './strengthening';

/** Sockets in equipment: opening them, one after the other, and setting gems. */

/** The socket that opens next; -1 when all are open. */
export const nextSocket = ({ equipData }: Equipment) => equipData.equipSlotList.findIndex(socket => !socket.isOpen);

/** The chance to open a socket; with VIP it can exceed 1. Null when the table has none. */
export function socketChance(piece: Equipment, index: number): number | null {
  const chance = tierOfPiece(piece).Hole_dk[index];
  if (chance === undefined) return null;
  const vip = VIPPrivilegeDataManager.getInstance().GetVIPPrivilegeByType(VIPPrivilegeType.EquipSlotSuccessRate);
  return StringExtension.ToFloat(chance) + (vip?.value ?? 0);
}

/** Tries to open the next socket; the tools are gone in any case. */
export function openSocket(piece: Equipment): boolean {
  if (piece.equipData.equipSlotList.length === 0) return refuse('Equipinlay_n_1');
  const index = nextSocket(piece);
  if (index < 0) return refuse('Equipinlay_n_2');
  const { GetType: id, GetCount: count } = tierOfPiece(piece);
  if (held(id) < count) return refuse('Equipinlay_n_3');
  const chance = socketChance(piece, index);
  if (chance === null) {
    vell.log.error(`equip_info 表中没有找到孔位打孔概率，孔位索引：${index}`);
    return false;
  }
  spend(id, count);
  if (vell.random.fraction() > chance) {
    vell.audio.playEffect(`${Const.Audios}bend`);
    return refuse('Equipinlay_n_5');
  }
  RoleEquipDataManager.getInstance().SetEquipSlotOpen(piece, index);
  tell('Equipinlay_n_4');
  return true;
}

/** What the player can choose from for a socket: the gem that is in it, then the best of the others. */
export function gemsForSocket(piece: Equipment, index: number): GameItemData[] {
  const inSocket = piece.equipData.equipSlotList[index].gemData;
  const others = GemDataManager.getInstance().GetGemListByEquipSlotType(piece, inSocket);
  return [...(inSocket ? [inSocket] : []), ...others.toSorted((a, b) => b.quality - a.quality)];
}

/** Sets one gem of a stack; the one that was there returns to the bag first. */
export function setGem(piece: Equipment, index: number, stack: GameItemData): boolean {
  const gems = GemDataManager.getInstance();
  const inSocket = piece.equipData.equipSlotList[index].gemData;
  if (inSocket?.id === stack.id && inSocket.quality === stack.quality) return refuse('SelectGemItem_n_1');
  if (!gems.Data.gemList.includes(stack)) return false;
  const gem = gemsLike(stack, 1);
  RoleEquipDataManager.getInstance().InlayEquipGem(piece, index, gem);
  gems.ReduceGem(stack.id, 1, stack.quality);
  return true;
}
