import { openScreen } from '#frame/screens/openScreen';
import { GameItemData, isOfKind } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { GameItemManager } from '#items/GameItemManager';
import { FIRST_PET, PetDataManager } from '#pets/PetDataManager';
import { PetEggType } from '#pets/PetEggType';
import { LevelAdvanceNoticeDataManager } from './LevelAdvanceNoticeDataManager';

/** Takes every gift of the preview that waits, all in one popup; answers whether there was one. */
export function takePreviewGifts(): boolean {
  const unlocks = LevelAdvanceNoticeDataManager.getInstance();
  const due = unlocks.dueGifts();
  for (const row of due) unlocks.addReceivedReward(row.ID);
  const gifts = due.map(row => GameItemData.of(row.Gift_lx, row.Gift_ID, row.Gift_n));
  const items = GameItemManager.instance;
  if (gifts.length > 0) items.AddGameItems(items.MergeAwardListSingle(gifts), true);
  return gifts.length > 0;
}

/** The pet feature brings a first pet along; `seen` runs when the player has looked at it. Answers whether one was due. */
export function giveFirstPet(seen: () => void): boolean {
  if (PetDataManager.getInstance().Data.petList.length > 0) return false;
  const pet = GameItemManager.instance.GetPetById(FIRST_PET);
  if (!isOfKind(pet, GameItemType.Pet)) return false;
  GameItemManager.instance.AddGameItem(pet);
  openScreen('UIPetDrawCard', screen => screen.ShowPet(PetEggType.Primary, [pet], seen), seen);
  return true;
}
