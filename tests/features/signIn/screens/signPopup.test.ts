import { beforeEach, expect, it } from 'vitest';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { UISignPopup } from '#features/signIn/screens/UISignPopup';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { UIMain } from '#hub/screens/UIMain';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { answer, closeRewards, show, tapAt } from '#tests/player';

let game: HeadlessGame;
let popup: UISignPopup;
const diamonds = () => PlayerDataManager.getInstance().Data.diamond;
const card = (day: number) => popup.signParticularItems[day - 1];

beforeEach(async () => {
  game = await openGrownGame();
  await show(game, UIMain);
  popup = await show(game, UISignPopup);
});

it('the day is taken once, with a tap on the card or on what lies there', async () => {
  expect([card(1).red.active, card(2).dayShader.active]).toEqual([true, true]);
  tapAt(game, card(3).day.node);
  expect(await answer(game)).toBe('Please sign in for the previous days first!');
  const [reward] = card(1).dayAwardGroup;
  game.press(reward.node);
  game.press(reward.node);
  expect([diamonds(), reward.tick.active, card(1).red.active]).toEqual([50, true, false]);
  await closeRewards(game);
  tapAt(game, card(2).day.node);
  expect(await answer(game)).toBe('You have already signed in today, come back tomorrow!');
  game.press(reward.node);
  await game.run(0.3);
  expect([vell.gui.has(UIID.UISkip), diamonds()]).toEqual([true, 50]);
});

it('what lies on top comes for a video, on any day that was taken', async () => {
  Object.assign(SignDataManager.getInstance().Data, { signDay: 3, lastSignTime: vell.timer.getClientTime() });
  for (const day of [1, 2, 4]) card(day).UpdateItem(day);
  tapAt(game, card(4).adIcon);
  expect(await answer(game)).toBe('Please sign in for the corresponding number of days first!');
  game.press(card(2).adAwardGroup[0].node);
  await game.run(0.3);
  expect([vell.gui.has(UIID.UISkip), diamonds()], 'a picture only tells about itself').toEqual([true, 0]);
  vell.gui.remove(UIID.UISkip);
  tapAt(game, card(2).adIcon);
  await closeRewards(game);
  expect([diamonds(), card(2).adIcon.active, card(1).adIcon.active]).toEqual([100, false, true]);
});

it('it takes the place of the hub, gives it back, and points at the day that counts', async () => {
  popup.UpdateFinger();
  await game.run(0.7);
  const { worldPosition } = popup.hint.finger.node;
  const { x, y } = card(1).dayAwardBgBtn.node.worldPosition;
  expect([vell.gui.has(UIID.UIMain), Math.hypot(worldPosition.x - x, worldPosition.y - y) < 20]).toEqual([false, true]);
  tapAt(game, popup.close.node);
  await game.run(0.3);
  const open = [UIID.UIMain, UIID.UIMainPanel, UIID.UISignPopup].map(screen => vell.gui.has(screen));
  expect(open).toEqual([true, true, false]);
});
