import { beforeEach, describe, expect, it } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RedPointType } from '#frame/types/RedPointType';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { GameItemManager } from '#items/GameItemManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { drawPets, hatchForVideo, hatchOne, hatchTen } from '#pets/hatching';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { PetEggType } from '#pets/PetEggType';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const eggs = () => PetEggDataManager.getInstance();
const { Primary, Intermediate, Advanced } = PetEggType;
const give = (kind: PetEggType, count: number) =>
  GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, 83 + kind, count));
const nothing = () => {};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
  eggs().IsNextTime();
});

/** The show can't open, as in a game without screens. */
const withoutShow = () => {
  const { callbacks } = game.opened.pop()!;
  callbacks.onLoadFailure!();
};

describe('an egg level', () => {
  it('rises with the eggs hatched, one at a time, up to the tenth', () => {
    eggs().Data.petEggExpList = { [Primary]: 45, [Intermediate]: 45 };
    const levels = [Primary, Intermediate].map(kind => [
      eggs().AddPetEggExp(kind, eggs().GetOneAddExp(kind)),
      eggs().GetPetEggLevel(kind),
      eggs().GetPetEggExp(kind),
    ]);
    expect(levels).toEqual([
      [true, 2, 0],
      [true, 2, 5],
    ]);
    eggs().AddPetEggLevel(Advanced, 9);
    expect([eggs().AddPetEggExp(Advanced, 1e6), eggs().GetPetEggExp(Advanced)]).toEqual([false, 0]);
  });

  it('gives the odds', () => {
    const odds = eggs().GetPetEggProbability(Intermediate);
    expect(odds.map(({ quality, probability }) => [quality, probability])).toEqual([
      [2, 0.62],
      [3, 0.2],
      [4, 0.1],
      [5, 0.05],
      [6, 0.03],
    ]);
  });
});

describe('hatching', () => {
  it('begins with the free egg, which comes back after a quarter of an hour', () => {
    GameDataManager.getInstance().JumpLevel(1000);
    let isLit = true;
    RedPointManager.instance.register(RedPointType.Pet, { updateState: show => (isLit = show) });
    expect(hatchOne(Primary, nothing)).toBe(true);
    withoutShow();
    expect([PetDataManager.getInstance().Data.petList.length, isLit]).toEqual([1, false]);
    expect([hatchOne(Primary, nothing), game.toasts]).toEqual([false, ['UIOpenPetEgg_t_1']]);
    game.sleepUntil('2024-05-01 10:14:59');
    game.pass(0.5);
    expect([eggs().IsCanFreeOpenPrimaryPetEgg(), isLit]).toEqual([false, false]);
    game.pass(2);
    expect([eggs().IsCanFreeOpenPrimaryPetEgg(), isLit]).toEqual([true, true]);
  });

  it('gives the pets for the eggs before anybody sees them, one show at a time', () => {
    give(Intermediate, 12);
    expect([hatchTen(Intermediate, nothing), hatchOne(Intermediate, nothing)]).toEqual([true, false]);
    expect([eggs().GetPetEggCount(Intermediate), eggs().GetPetEggLevel(Intermediate)]).toEqual([2, 2]);
    withoutShow();
    expect([hatchTen(Intermediate, nothing), eggs().UsePetEgg(Intermediate, 3)]).toEqual([false, false]);
  });

  it('is done for a video five times a day with each kind', () => {
    const watch = () => {
      const isShown = hatchForVideo(Advanced, nothing);
      game.pass(0.1);
      return isShown;
    };
    expect(watch()).toBe(true);
    withoutShow();
    expect(eggs().GetPetEggExp(Advanced)).toBe(15);
    eggs().AddPetEggLookAdCount(Advanced, 4);
    expect([watch(), eggs().GetPetEggLookAdCount(Advanced)]).toEqual([false, 5]);
    game.sleepUntil('2024-05-02');
    eggs().IsNextTime();
    expect(eggs().GetPetEggLookAdCount(Advanced)).toBe(0);
  });

  it('gives a second pet of a kind as its fragment, and better odds as soon as the level rises', () => {
    eggs().Data.petEggExpList = { [Primary]: 40 };
    const found = drawPets(Primary, 10);
    // Chance is always the same here: all ten eggs hold the same pet.
    expect(found.map(({ type }) => type)).toEqual([GameItemType.Pet, ...Array(9).fill(GameItemType.Prop)]);
    expect([eggs().GetPetEggLevel(Primary), eggs().GetPetEggExp(Primary)]).toEqual([2, 40]);
  });
});
