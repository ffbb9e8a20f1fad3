import { expect, test } from 'vitest';
import { BattleManager } from '../../src/battle/BattleManager';
import type { GameLevel } from '../../src/battle/levels/GameLevel';
import { UIID } from '../../src/frame/screens/UIID';
import { startUp } from '../../src/frame/startup/startUp';
import { EquipType } from '../../src/frame/types/EquipData';
import { vell } from '../../src/frame/vell';
import { createHeadlessGame, type HeadlessGame } from '../../src/headless';
import { RoleDataManager } from '../../src/hero/RoleDataManager';
import { RoleEquipDataManager } from '../../src/hero/RoleEquipDataManager';
import { GameDataManager } from '../../src/modes/GameDataManager';
import { killEverybody } from '../battle/screens/setOut';
import { tapBeside } from '../hub/screens/hubGame';
import { follow, running } from './follow';

/** Somebody opens the game for the first time, agrees to the notice, and has seen enough of the film. */
async function beginFirstNight(seed: number): Promise<HeadlessGame> {
  const game = await createHeadlessGame({ seed });
  void startUp();
  await game.run(15);
  game.press('confirm');
  await game.run(5);
  game.press('skip');
  await game.run(3);
  return game;
}

const told = (game: HeadlessGame, request: string) => game.host.heard.filter(heard => heard.request === request).length;

test.each([1, 2, 3])('a new player loses, gains a level, puts on a glove and wins (%i)', async seed => {
  const game = await beginFirstNight(seed);
  const level = BattleManager.instance.level as GameLevel;
  expect(await follow(game)).toHaveLength(4);
  expect([level.deadEnemies > 0, told(game, 'completeTutorial')]).toEqual([true, 1]);

  await game.run(3);
  expect(running()).toBe('UIRoleEquipGuide');
  expect(await follow(game)).toHaveLength(4);
  const glove = RoleEquipDataManager.getInstance().GetEquipByType(EquipType.Glove);
  expect([RoleDataManager.getInstance().GetRoleLevel(), glove?.quality]).toEqual([2, 1]);

  const driver = BattleManager.instance;
  for (let seconds = 0; !driver.isGameOver && seconds < 120; seconds++) {
    await game.run(1);
    vell.gui.remove(UIID.UIOpenMonsterElixir);
  }
  expect(GameDataManager.getInstance().Data.level).toBe(2);
  expect(
    driver.awardList.some(({ equipData, quality }) => equipData?.equipType === EquipType.Glove && quality === 2),
  ).toBe(true);
  expect(game.complaints).toEqual([]);
});

test('whoever wins his first battle against all odds has learned enough', async () => {
  const game = await beginFirstNight(1);
  tapBeside(game);
  for (let seconds = 0; running() && seconds < 40; seconds++) {
    await game.run(1);
    killEverybody();
  }
  expect([running(), told(game, 'completeTutorial'), vell.gui.has(UIID.UIBattleWin)]).toEqual(['', 1, true]);
});
