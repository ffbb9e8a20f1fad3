import { FunctionType } from '#hub/unlocks/FunctionType';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { isUnlocked } from '#hub/unlocks/unlocked';
import { giveFirstPet, takePreviewGifts } from '#hub/unlocks/unlockGifts';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';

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
