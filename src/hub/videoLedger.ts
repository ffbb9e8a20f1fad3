import { TaskDataManager } from '#features/TaskDataManager';
import type { VideoLedger } from '#frame/platform/VideoLedger';
import { TaskType } from '#frame/types/TaskType';
import { GameDataManager } from '#modes/GameDataManager';
import { HistoryDataManager } from './HistoryDataManager';

/** Every rewarded video counts: for the history, which feeds VIP, and for the tasks of the day and the week. */
export const videoLedger: VideoLedger = {
  campaignLevel: () => GameDataManager.getInstance().Data.level,
  countWatched() {
    HistoryDataManager.getInstance().AddLookAdCount();
    TaskDataManager.getInstance().AddTaskProgress(TaskType.WatchAds);
  },
};
