import { beforeEach, expect, it } from 'vitest';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import type { UISweepBox } from '#features/onlineChests/screens/UISweepBox';
import { UIID } from '#frame/screens/UIID';
import { BoxType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { enterHub } from '#tests/hub/screens/hubGame';
import { notice } from '#tests/player';

const store = () => SweepBoxDataManager.getInstance();
const bronze = () => store().getBoxCount(BoxType.BronzeBox);
const screen = (): UISweepBox => vell.gui.get(UIID.UISweepBox)!.getComponent('UISweepBox');

let game: HeadlessGame;
beforeEach(async () => {
  game = await enterHub({ earlier: () => store().AddBox(BoxType.BronzeBox, 10) });
  vell.gui.open(UIID.UISweepBox);
  await game.run(0.5);
});
const closeAwards = async () => {
  vell.gui.remove(UIID.UIAwardPopup);
  await game.run(0.1);
};

it('all chests of a kind spring open at once, also when the player has left meanwhile; then the next one is made', async () => {
  expect(screen().countDown.text).toBe('The current treasure chest has reached its production limit ');
  game.press('openAward');
  game.press('openAward');
  expect(bronze()).toBe(10);
  game.press('close');
  await game.run(1);
  expect([bronze(), store().Data.integral, vell.gui.has(UIID.UIAwardPopup)]).toEqual([0, 10, true]);
  await closeAwards();

  vell.gui.open(UIID.UISweepBox);
  await game.run(0.5);
  expect(screen().countDown.text).toMatch(/^4m5\ds until the next/);
  game.press('getAward');
  game.press('getAward');
  await game.run(0.3);
  expect([store().getBoxCount(BoxType.SilverBox), screen().integral.text]).toEqual([1, 'Points: 10/30']);
});

it('without bronze ones a video brings five, ten times a day', async () => {
  store().AddBox(BoxType.BronzeBox, -10);
  store().Data.adBoxCount = 9;
  screen().UpdateUI();
  expect([screen().openAward.node.active, screen().adGetBoxCount.text]).toEqual([false, '(1/10)']);
  game.press('adGetBox');
  await game.run(0.3);
  expect([bronze(), screen().openAward.node.active]).toEqual([5, true]);
  await closeAwards();
  store().AddBox(BoxType.BronzeBox, -5);
  screen().UpdateUI();
  expect([screen().adGetBox.node.active, screen().openAwardLabel.text]).toEqual([false, 'Not Obtained ']);
});

it('arrows and cells choose the kind', async () => {
  game.press('left');
  await game.run(0.1);
  expect(notice(game)).toBe('is already the first treasure chest ');
  game.press(screen().boxGroup[2].boxBtn.node);
  game.press('right');
  expect([screen().boxGroup[3].select.active, screen().right.node.grey]).toEqual([true, true]);
  game.press('right');
  await game.run(0.1);
  expect(notice(game)).toBe('is already the last treasure chest ');
});
