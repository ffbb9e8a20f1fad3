import { BattleManager } from '#battle/BattleManager';
import { EquipType } from '#frame/types/EquipData';
import { type GameItemData, isOfKind } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GameItemManager } from '#items/GameItemManager';

/** The gloves from which a player learns what equipment is. */

const glove = (quality: number) =>
  GameItemManager.instance.GetEquipByQualityTypeStageLevel(quality, EquipType.Glove, 0, 0);

export const isGlove = ({ equipData }: GameItemData): boolean => equipData?.equipType === EquipType.Glove;

/** What a green arrow stands at. */
export const isBetter = (item: GameItemData): boolean =>
  isOfKind(item, GameItemType.Equip) && RoleEquipDataManager.getInstance().IsBetter(item);

/** The next demon that falls in this battle leaves one. */
export function dropGlove(quality: number): void {
  const { level } = BattleManager.instance;
  if (level?.isCampaign()) level.setDropItem(glove(quality));
}

/** Worn or not. */
export const hasGlove = (): boolean => RoleEquipDataManager.getInstance().Data.haveEquipList.some(isGlove);

export const wearsGlove = (): boolean => RoleEquipDataManager.getInstance().GetEquipByType(EquipType.Glove) !== null;

export function giveGlove(quality: number): void {
  GameItemManager.instance.AddGameItem(glove(quality));
}
