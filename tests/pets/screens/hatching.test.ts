import { describe, expect, test } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIID } from '#frame/screens/UIID';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { giveFirstPet } from '#hub/unlocks/unlockGifts';
import { GameItemManager } from '#items/GameItemManager';
import { PetDataManager } from '#pets/PetDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { PetEggType } from '#pets/PetEggType';
import { UIHatchLevel } from '#pets/screens/UIHatchLevel';
import { UIOpenPetEgg } from '#pets/screens/UIOpenPetEgg';
import { UIPetDrawCard } from '#pets/screens/UIPetDrawCard';
import { pet_tj_info } from '#tables/pet_tj_info';
import { openGame } from '#tests/hub/screens/hubGame';
import { isOpen, notice, press, screen, tapBeside } from '#tests/player';

const { Primary, Intermediate } = PetEggType;
const eggs = () => PetEggDataManager.getInstance();
const pets = () => PetDataManager.getInstance().Data;
const give = (kind: PetEggType, count: number) =>
  GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.Prop, 83 + kind, count));
const adoptAll = () => {
  for (const { ID } of pet_tj_info.getAll())
    GameItemManager.instance.AddGameItem(GameItemManager.instance.GetPetById(ID)!);
};
const takeFreeEgg = () => eggs().SetFreePetEggBeginTime();

let game: HeadlessGame;
const openEggs = async (earlier: () => void) => {
  game = await openGame({ earlier });
  SDKManager.initSDK();
  vell.gui.open(UIID.UIOpenPetEgg);
  await game.run(0.5);
  return screen(UIOpenPetEgg);
};
const reveal = () => screen(UIPetDrawCard);

describe('hatching', () => {
  test('is free first, and the clock starts when it is over', async () => {
    const table = await openEggs(() => give(Primary, 9));
    expect([table.freeTime.text, table.hatchRed.active, table.tenHatch.node.active]).toEqual([
      'This time is free ',
      true,
      false,
    ]);
    await press(game, table.hatch);
    expect(game.speakers.heard.at(-1)).toMatch(/egg$/);
    await press(game, reveal().firstBtn, 1);
    expect(reveal().petName.text).toBe(vell.language.getLangByID(pet_tj_info.row(pets().petList[0].id).Name));
    await press(game, reveal().closeSecond, 1.5);
    expect([isOpen(UIID.UIPetDrawCard), isOpen(UIID.UIAwardPopup), eggs().GetPetEggCount(Primary)]).toEqual([
      false,
      true,
      9,
    ]);
    tapBeside(game);
    await game.run(1);
    expect(table.freeTime.text).toMatch(/^Free in: 14m5\ds$/);
    await press(game, table.hatch);
    expect(eggs().GetPetEggCount(Primary)).toBe(8);
  });

  test('goes on for a video while there are fewer than ten eggs, five times a day', async () => {
    const table = await openEggs(() => {
      give(Intermediate, 10);
      eggs().AddPetEggLookAdCount(Primary, 4);
      PetDataManager.getInstance().SetIsSkipAnim(true);
      adoptAll();
    });
    expect([table.residue.text, table.adHatchLabel.text]).toEqual(['Today: 1/5', 'Incubate Three eggs']);
    await press(game, table.adHatch, 1);
    // Nobody new, and no egg to look at: only the list is left of the show.
    expect([isOpen(UIID.UIPetDrawCard), isOpen(UIID.UIAwardPopup), table.residue.text]).toEqual([
      false,
      true,
      'Today: 0/5',
    ]);
    tapBeside(game);
    await game.run(0.3);
    await press(game, table.adHatch);
    expect(notice(game)).toBe("Today's ad opening times have been used up");
    await press(game, table.rightBtn);
    expect([table.eggName.text, table.tenHatch.node.active, table.adHatch.node.active]).toEqual([
      'Intermediate Pet Egg ',
      true,
      false,
    ]);
    await press(game, table.tenHatch, 1);
    expect([table.useCount.text, eggs().GetPetEggLevel(Intermediate)]).toEqual(['Quantity Owned: 0', 2]);
  });

  test('loses no pet when other eggs are on show as the video ends', async () => {
    const table = await openEggs(() => {
      give(Primary, 1);
      takeFreeEgg();
    });
    game.host.videos = 'unanswered';
    await press(game, table.adHatch);
    await press(game, table.hatch);
    for (const answer of ['AdRewarded', 'AdClosed'] as const) game.host.answer(answer);
    await game.run(0.2);
    expect([eggs().GetPetEggExp(Primary), eggs().GetPetEggLookAdCount(Primary)]).toEqual([20, 1]);
  });

  test('shows the odds of every level', async () => {
    const table = await openEggs(() => {});
    await press(game, table.issue);
    const odds = screen(UIHatchLevel);
    const first = () => odds.hatchLevelGroup[0].probabilities.map(({ text, color }) => [text, color]);
    expect([first(), odds.leftBtn.node.active]).toEqual([
      [
        ['70.0%', '#48E848'],
        ['0.0%', '#FFFFFF'],
        ['0.0%', '#FFFFFF'],
      ],
      false,
    ]);
    for (let level = 2; level <= 10; level++) await press(game, odds.rightBtn, 0.1);
    expect([odds.level.text, first()[0][0], odds.rightBtn.node.active]).toEqual(['Lv.10', '12.3%', false]);
  });
});

describe('the show', () => {
  test('introduces every new pet to a player who taps wildly, and then lists everything', async () => {
    const table = await openEggs(() => {
      give(Primary, 11);
      takeFreeEgg();
    });
    game.press(table.tenHatch.node);
    game.press(table.tenHatch.node);
    await game.run(0.5);
    const show = reveal();
    const names = new Set<string>();
    while (vell.gui.has(UIID.UIPetDrawCard)) {
      await game.run(0.1);
      if (show.secondInterface.active) names.add(show.petName.text);
      tapBeside(game);
    }
    // One tap more, before the list is there.
    game.press(table.hatch.node);
    await game.run(1.5);
    expect([names.size, eggs().GetPetEggCount(Primary)]).toEqual([pets().petList.length, 1]);
    expect(names.size).toBeGreaterThan(2);
    const fragments = game.texts(vell.gui.get(UIID.UIAwardPopup)!).filter(count => count === 'x1');
    expect(fragments.length).toBe(10 - names.size);
  });

  test('begins again with the eggs that are left, ten at most', async () => {
    const table = await openEggs(() => {
      give(Primary, 12);
      takeFreeEgg();
      PetDataManager.getInstance().SetIsSkipAnim(true);
    });
    const toLast = async () => {
      await game.run(1);
      while (!reveal().choices.active) await press(game, reveal().closeSecond, 1);
    };
    await press(game, table.hatch);
    await toLast();
    expect(reveal().againCount.text).toBe('x10');
    await press(game, reveal().again);
    await toLast();
    expect([reveal().againCount.text, eggs().GetPetEggCount(Primary)]).toEqual(['x1', 1]);
    eggs().UsePetEgg(Primary, 1);
    await press(game, reveal().again);
    expect(notice(game)).toBe('Insufficient pet eggs currently');
    await press(game, reveal().thirdlyBtn);
    expect([isOpen(UIID.UIPetDrawCard), isOpen(UIID.UIAwardPopup), table.useCount.text]).toEqual([
      false,
      false,
      'Quantity Owned: 0',
    ]);
  });

  test('can begin again from the egg when nobody new is in it', async () => {
    const table = await openEggs(() => {
      give(Intermediate, 25);
      adoptAll();
    });
    await press(game, table.rightBtn);
    await press(game, table.tenHatch, 1);
    for (const left of [15, 5, 0]) {
      expect([reveal().choices.active, eggs().GetPetEggCount(Intermediate)]).toEqual([true, left]);
      await press(game, reveal().again, 1);
    }
    expect(notice(game)).toBe('Insufficient pet eggs currently');
    await game.run(4);
    expect([isOpen(UIID.UIPetDrawCard), isOpen(UIID.UIAwardPopup)]).toEqual([false, true]);
  });

  test('of the very first pet offers no more eggs, and lets the news go on when the player has seen him', async () => {
    game = await openGame({ earlier: () => HistoryDataManager.getInstance().AddBattleCount(8) });
    let isSeen = false;
    giveFirstPet(() => {
      isSeen = true;
    });
    await game.run(4);
    expect([reveal().petName.text, reveal().choices.active]).toEqual(['Three-Tailed Fox', false]);
    await press(game, reveal().closeSecond, 1);
    expect([pets().petList.length, eggs().GetPetEggExp(Primary), isSeen]).toEqual([1, 0, false]);
    tapBeside(game);
    expect(isSeen).toBe(true);
  });
});
