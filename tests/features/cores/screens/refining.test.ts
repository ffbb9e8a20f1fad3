import { expect, it } from 'vitest';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { vell } from '#frame/vell';
import { openMap, setOut } from '#tests/battle/screens/setOut';
import { notice } from '#tests/player';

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
