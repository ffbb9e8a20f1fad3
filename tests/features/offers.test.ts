import { expect, it } from 'vitest';
import type { UIBattle } from '#battle/screens/UIBattle';
import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { openMap, setOut } from '#tests/battle/screens/setOut';
import { notice, tapBeside } from '#tests/player';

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

it('a Monster Core that was declined can be refined later, once', async () => {
  const game = await openMap();
  const driver = await setOut(game);
  const cores = MonsterElixirDataManager.getInstance();
  expect(game.find('monsterElixir')!.active).toBe(false);
  cores.AddDailyMonsterElixirDropCount();
  game.press('monsterElixir');
  await game.run(0.5);
  game.press('confirm');
  const hero = driver.level!.heroRole!;
  const { attack } = hero.battleProperty;
  game.press('monsterElixir');
  await game.run(0.5);
  expect(game.texts()).toEqual(expect.arrayContaining(['+10', '+50', '+100', '（0/1）']));
  game.press('ad');
  await game.run(0.1);
  expect(hero.battleProperty.attack).toBeGreaterThan(attack);
  expect([cores.Data.dailyMonsterElixirReceiveCount, vell.game.value]).toEqual([1, 1]);
  expect([notice(game), game.find('monsterElixir')!.active]).toEqual([expect.stringContaining('successful'), false]);
});
