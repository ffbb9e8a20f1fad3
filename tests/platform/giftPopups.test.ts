import { beforeEach, expect, it } from 'vitest';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { DouYinDataManager } from '#platform/miniGameHosts/DouYinDataManager';
import { UIAddDesktop } from '#platform/miniGameHosts/screens/UIAddDesktop';
import { UIComplainPopup } from '#platform/miniGameHosts/screens/UIComplainPopup';
import { UISidebarPopup } from '#platform/miniGameHosts/screens/UISidebarPopup';
import { UISubscription } from '#platform/miniGameHosts/screens/UISubscription';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { show } from '#tests/player';

let game: HeadlessGame;
beforeEach(async () => {
  game = await openGrownGame();
});
const diamonds = () => PlayerDataManager.getInstance().Data.diamond;

it('the gift for the home screen is there once the game is, and only once', async () => {
  const before = diamonds();
  let added = 0;
  const popup = await show(game, UIAddDesktop, screen => screen.SetCallback(() => added++));
  const offered = () => [popup.confirm.node.active, popup.get.node.active];
  game.press(popup.confirm.node);
  expect([offered(), added]).toEqual([[true, false], 0]);

  const { addDesktop } = SDKManager;
  SDKManager.addDesktop = done => done?.();
  game.press(popup.confirm.node);
  SDKManager.addDesktop = addDesktop;
  expect([offered(), added]).toEqual([[false, true], 1]);
  game.press(popup.get.node);
  expect([offered(), diamonds() - before]).toEqual([[false, false], 100]);
  await game.run(0.5);
  expect(vell.gui.has(UIID.UIAddDesktop)).toBe(false);
});

it('the gift of the side bar waits for a visit, also for one while the popup was closed', async () => {
  const popup = await show(game, UISidebarPopup);
  expect([popup.go.node.active, popup.get.node.active]).toEqual([true, false]);
  game.press(popup.close.node);
  await game.run(0.5);
  DouYinDataManager.getInstance().SetIsSideBarEnter(true);
  await show(game, UISidebarPopup);
  expect([popup.go.node.active, popup.get.node.active]).toEqual([false, true]);
});

it('a subscription has one gift and an empty slot', async () => {
  const { awardGroup } = await show(game, UISubscription);
  expect(awardGroup.map(({ node, info }) => node.active && (info?.count ?? 0))).toEqual([500, 0, false]);
});

it('the complaint form closes, and is empty when it comes back', async () => {
  const node = vell.res.makeNow('Prefab/UI/Complain/UIComplainPopup')!;
  game.root.add(node);
  const form = node.getComponent(UIComplainPopup)!;
  await game.run(0.1);
  form.feedback.text = 'The rain is wet';
  game.press(form.submit.node);
  expect(node.active).toBe(false);
  node.active = true;
  expect(form.feedback.text).toBe('');
});
