import { expect, test } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { createHeadlessGame } from '#headless';
import { startUp } from '#startup/startUp';

test('the whole game starts without a page, faster than its own time', async () => {
  const game = await createHeadlessGame({ seed: 7 });
  const started = startUp();
  await game.run(20);
  await started;
  expect(game.services.gui.has(UIID.UIHint)).toBe(true);
  expect(game.texts()).toContain('Agree');
  expect(game.complaints).toEqual([]);
});
