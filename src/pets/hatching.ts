import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import type { GameItemData } from '#frame/types/GameItemData';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { PetEggDataManager } from './PetEggDataManager';
import { PetEggType } from './PetEggType';
import type { UIPetDrawCard } from './screens/UIPetDrawCard';

/** Hatching eggs. The pets are the player's before he sees them hatch, one show at a time; `done` runs when it is over. */

/** The free egg goes first. */
export function hatchOne(kind: PetEggType, done: () => void): boolean {
  const eggs = PetEggDataManager.getInstance();
  const isFree = kind === PetEggType.Primary && eggs.IsCanFreeOpenPrimaryPetEgg();
  if (!isFree && eggs.GetPetEggCount(kind) < 1) return refuse('UIOpenPetEgg_t_1');
  if (isShowing()) return false;
  if (isFree) eggs.SetFreePetEggBeginTime();
  else eggs.UsePetEgg(kind, 1);
  return hatch(kind, 1, done);
}

export function hatchTen(kind: PetEggType, done: () => void): boolean {
  const eggs = PetEggDataManager.getInstance();
  if (eggs.GetPetEggCount(kind) < 10) return refuse('UIOpenPetEgg_t_3');
  return !isShowing() && eggs.UsePetEgg(kind, 10) && hatch(kind, 10, done);
}

/** A few pets for a video, without an egg. */
export function hatchForVideo(kind: PetEggType, done: () => void): boolean {
  const eggs = PetEggDataManager.getInstance();
  if (eggs.GetPetEggLookAdCount(kind) >= eggs.GetPetEggMaxLookAdCount(kind)) return refuse('UIOpenPetEgg_t_2');
  if (isShowing()) return false;
  SDKManager.showVideo(VideoType.pet_egg_open, () => {
    eggs.AddPetEggLookAdCount(kind, 1);
    hatch(kind, eggs.GetPetEggAdOpenCount(kind), done);
  });
  return true;
}

/** Draws pets and gives them to the player. Every one teaches him, so that the odds can get better on the way. */
export function drawPets(kind: PetEggType, count: number): GameItemData[] {
  const eggs = PetEggDataManager.getInstance();
  return Array.from({ length: count }, () => {
    const quality = RandomExtension.GetRandomIndex(eggs.weightsOf(kind)) + 1;
    const pet = GameItemManager.instance.GetPetByQuality(quality)!;
    GameItemManager.instance.AddGameItem(pet);
    eggs.AddPetEggExp(kind, eggs.GetOneAddExp(kind));
    return pet;
  });
}

/** The show ends with a list of what was in the eggs; a tap in between was meant for the last pet. */
const isShowing = () => vell.gui.has(UIID.UIPetDrawCard) || vell.gui.has(UIID.UIAwardPopup);

/** Takes no eggs: they have been paid for. */
export function hatch(kind: PetEggType, count: number, done: () => void): true {
  const found = drawPets(kind, count);
  const show = (screen: UIPetDrawCard) => {
    // It can be over at once: without new pets, and when the player doesn't want to see the egg.
    screen.SetOnCloseCallback(done);
    screen.ShowHatching(kind, found);
  };
  // Other eggs may have been put on show while a video was on its way.
  if (isShowing()) done();
  else openScreen('UIPetDrawCard', show, done);
  return true;
}
