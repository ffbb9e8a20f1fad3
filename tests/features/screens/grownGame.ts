import { SDKManager } from '#frame/platform/SDKManager';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import type { HeadlessGame } from '#headless';
import { GameItemManager } from '#hub/GameItemManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { LevelAdvanceNoticeDataManager } from '#hub/LevelAdvanceNoticeDataManager';
import { GameDataManager } from '#modes/GameDataManager';
import { lock_t_info } from '#tables/lock_t_info';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#talents/RoleTaoistMagicDataManager';
import { openGame } from '#tests/hub/screens/hubGame';

/** A player for whom every feature is open, and nothing is news; nothing stands on his screen yet. */
export async function openGrownGame(date?: string): Promise<HeadlessGame> {
  const game = await openGame({ date });
  SDKManager.initSDK();
  GameDataManager.getInstance().Data.level = 80;
  HistoryDataManager.getInstance().Data.battleCount = 200;
  const news = LevelAdvanceNoticeDataManager.getInstance();
  news.Data.shownUnlockHints = lock_t_info.getAll().map(({ FunctionType }) => FunctionType);
  GameItemManager.instance.AddGameItem(GameItemManager.instance.GetPetById(2)!);
  GuideManager.instance.completeAllGuide();
  RoleTaoistMagicDataManager.getInstance().RefreshTaoistMagicActivationByPass();
  RoleSkinDataManager.getInstance().RefreshSkinAcquired();
  vell.gui.clear();
  return game;
}
