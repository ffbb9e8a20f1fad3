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

/** More than it takes to find a better glove: every second one is, but few are when the first was the best of its kind. */
const ROLLS = 100;

/** The next demon that falls in this battle leaves one, better than the one that is worn. */
export function dropGlove(quality: number): void {
  const { level } = BattleManager.instance;
  if (!level?.isCampaign()) return;
  let found = glove(quality);
  for (let i = 1; i < ROLLS && !isBetter(found); i++) found = glove(quality);
  level.setDropItem(found);
}

/** Worn or not. */
export const hasGlove = (): boolean => RoleEquipDataManager.getInstance().Data.haveEquipList.some(isGlove);

export const wearsGlove = (): boolean => RoleEquipDataManager.getInstance().GetEquipByType(EquipType.Glove) !== null;

export function giveGlove(quality: number): void {
  GameItemManager.instance.AddGameItem(glove(quality));
}
