import { TaskDataManager } from '#features/TaskDataManager';
import { TreasureHuntDataManager } from '#features/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/VIPPrivilegeDataManager';
import { QuickSDKManager } from '#frame/platform/QuickSDKManager';
import type { Ledger } from '#frame/services/Ledger';
import { TaskType } from '#frame/types/TaskType';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameDataManager } from '#modes/GameDataManager';
import { LevelSelectionDataManager } from '#modes/LevelSelectionDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';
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
