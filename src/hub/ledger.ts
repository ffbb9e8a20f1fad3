import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { QuickSDKManager } from '#frame/loginAndVideos/QuickSDKManager';
import type { Ledger } from '#frame/services/Ledger';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { HistoryDataManager } from './HistoryDataManager';

/** What follows from what the player does. */
export const ledger: Ledger = {
  campaignLevel: () => GameDataManager.getInstance().Data.level,
  partners: () => RoleSkinDataManager.getInstance().Data.haveSkinList.length,

  videoWatched() {
    HistoryDataManager.getInstance().AddLookAdCount();
    TaskDataManager.getInstance().AddTaskProgress(TaskType.WatchAds);
  },
  goldSpent: amount => TaskDataManager.getInstance().AddTaskProgress(TaskType.ConsumeGold, amount),
  spadesFound: () => TreasureHuntDataManager.getInstance().RefreshIsRecoverShovel(),
  campaignLevelPassed: () => LevelSelectionDataManager.getInstance().ClearLastSelectedLevelId(),
  heroLevelsGained: () => RoleGeniusDataManager.getInstance().RestoreUnusedGeniusPoints(),
  reportHero() {
    const { vipLevel } = VIPPrivilegeDataManager.getInstance().Data;
    QuickSDKManager.reportRoleInfo(RoleDataManager.getInstance().GetAllRoleLevel(), vipLevel);
  },
};
