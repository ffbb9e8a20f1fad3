import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import type { HeadlessGame } from '#headless';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { lock_t_info } from '#tables/lock_t_info';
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
