import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { refuse } from '#frame/screens/notices';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { listedRewards } from '#items/rewards';
import type { gk_box_info } from '#tables/gk_box_info';
import { GameDataManager } from './GameDataManager';
import { LevelSelectionDataManager } from './LevelSelectionDataManager';
import { levelInfo } from './levels';

/** Taking what the level map holds ready: a reward for every passed level, and chests for beaten demons. */

export function claimLevelReward(level: number): boolean {
  const map = LevelSelectionDataManager.getInstance();
  const reached = GameDataManager.getInstance().Data.level;
  if (map.IsLevelRewardReceived(level)) return refuse('SelectionLevelItem_t_1');
  if (level > reached) return refuse('SelectionLevelItem_t_2');
  if (level === reached) return refuse('SelectionLevelItem_t_3');
  map.AddReceivedLevelReward(level);
  GameItemManager.instance.AddGameItems(listedRewards(levelInfo(level)), true);
  return true;
}

export function claimBountyChest(row: gk_box_info): boolean {
  const map = LevelSelectionDataManager.getInstance();
  const missing = row.Monster - map.Data.killedEnemyCount;
  if (missing > 0) return beatMore('AwardBoxItem_n_2', missing, 'AwardBoxItem_n_3');
  if (map.IsBountyRewardReceived(row.ID)) return refuse('AwardBoxItem_n_4');
  map.AddReceivedBountyReward(row.ID);
  GameItemManager.instance.AddGameItems(map.GetBountyRewardByBoxInfo(row), true);
  return true;
}

export function claimGrandPrize(row: gk_box_info): boolean {
  const map = LevelSelectionDataManager.getInstance();
  const missing = row.Monster - map.Data.bigPrizeKilledEnemyCount;
  if (map.Data.isBifPrizeAwardReceived) return refuse('UILevelSelection_t_5');
  if (missing > 0) return beatMore('UILevelSelection_t_6', missing, 'UILevelSelection_t_7');
  map.SetBigPrizeAwardReceived(true);
  GameItemManager.instance.AddGameItems(map.GetBountyRewardByBoxInfo(row), true);
  return true;
}

function beatMore(before: string, missing: number, after: string): false {
  vell.gui.toast(phrase(text(before), missing, text(after)));
  return false;
}
