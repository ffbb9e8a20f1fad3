import { FunctionType } from '#frame/types/FunctionType';
import { LevelAdvanceNoticeDataManager } from '#hub/LevelAdvanceNoticeDataManager';
import { isUnlocked } from '#hub/unlocked';
import { giveFirstPet, takePreviewGifts } from '#hub/unlockGifts';
import { RoleSkinDataManager } from '#talents/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#talents/RoleTaoistMagicDataManager';

/** Hears of everything new: features with their first pet, spells, partners. And takes the gifts for having come so far. */
export function readTheNews(): void {
  const unlocks = LevelAdvanceNoticeDataManager.getInstance();
  while (unlocks.refreshUnlockFunctionHints()) {
    if (isUnlocked(FunctionType.Pet)) giveFirstPet(() => {});
  }
  RoleTaoistMagicDataManager.getInstance().RefreshTaoistMagicActivationByPass();
  while (RoleSkinDataManager.getInstance().RefreshSkinAcquired());
  takePreviewGifts();
}
