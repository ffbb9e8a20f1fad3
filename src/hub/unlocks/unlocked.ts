import { vell } from '#frame/vell';
import type { FunctionType } from './FunctionType';
import { LevelAdvanceNoticeDataManager } from './LevelAdvanceNoticeDataManager';

/** What everybody asks about the features that open one after the other. */

export const isUnlocked = (feature: FunctionType) =>
  LevelAdvanceNoticeDataManager.getInstance().isUnlockFunction(feature);

/** Tells the player how to get to a feature; answers false, as `refuse` does. */
export function refuseLocked(feature: FunctionType): false {
  vell.gui.toast(LevelAdvanceNoticeDataManager.getInstance().getUnlockFunctionTip(feature));
  return false;
}
