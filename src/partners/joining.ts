import { text } from '#frame/language/text';
import { FormatTool } from '#frame/util/FormatTool';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import type { skin_info } from '#tables/skin_info';
import { SkinUnlockCondition } from './SkinUnlockCondition';

/** What a partner waits for before he joins, in the player's language. */
export function joiningCondition({ LockType, LockText, Param1 }: skin_info): string {
  const isLevel = LockType === SkinUnlockCondition.LevelUnlock;
  const value = isLevel ? text(LevelSelectionDataManager.getInstance().GetLevelInfoById(Number(Param1)).Name) : Param1;
  return FormatTool.FormatString(text(LockText), value);
}

/** How far the player has come, where he can't see it anywhere else: "7/20" videos. */
export function joiningProgress({ LockType, Param1 }: skin_info): string {
  if (LockType !== SkinUnlockCondition.CumulativeWatchAdsUnlock) return '';
  return `${HistoryDataManager.getInstance().Data.lookAdCount}/${Param1}`;
}
