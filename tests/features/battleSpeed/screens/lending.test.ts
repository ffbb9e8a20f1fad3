import { expect, it } from 'vitest';
import type { UIBattle } from '#battle/screens/UIBattle';
import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { openMap, setOut } from '#tests/battle/screens/setOut';
import { tapBeside } from '#tests/player';

const hud = (): UIBattle => vell.gui.get(UIID.UIBattle)!.getComponent('UIBattle');

it('a faster battle is lent for a video, and counts down while the battle runs', async () => {
  const game = await openMap();
  await setOut(game);
  game.press('speed');
  game.press('speed');
  await game.run(0.5);
  expect([vell.game.value, game.texts()]).toEqual([0, expect.arrayContaining(['Get 5 minutes at 1.5x speed', '0/10'])]);
  tapBeside(game);
  expect([vell.game.value, hud().speedButton.speedText.text]).toEqual([1, 'x1']);

  game.press('speed');
  await game.run(0.5);
  game.press('ad');
  await game.run(0.1);
  const { speedText, speedCountDown } = hud().speedButton;
  expect([vell.gui.has(UIID.UIOpenMultiplierSpeed), vell.game.value]).toEqual([false, 1.25]);
  expect([speedText.text, speedCountDown.text]).toEqual(['x1.5', '5m00s']);
  await game.run(4);
  expect(speedCountDown.text).toBe('4m55s');

  const speeds = OpenMultiplierSpeedDataManager.getInstance();
  speeds.Data.speedTime = speeds.adActiveDuration - 1;
  await game.run(1);
  expect([vell.game.value, speedText.text, speedCountDown.node.active]).toEqual([1, 'x1', false]);
});
