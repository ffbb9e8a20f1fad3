import { expect, test } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { GameLevel } from '#battle/levels/GameLevel';
import { UIBattle } from '#battle/screens/UIBattle';
import { UIID } from '#frame/screens/UIID';
import { EquipType } from '#frame/types/EquipData';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { isBetter, isGlove } from '#guides/gloves';
import { createHeadlessGame, type HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { startUp } from '#startup/startUp';
import { killEverybody, setOut } from '#tests/battle/screens/setOut';
import { hearNews } from '#tests/hub/screens/hubGame';
import { screen, tapBeside } from '#tests/player';
import { wearTheBest } from '#tools/life/habits/gear';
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

/** He taps on until something has happened, and takes his next level whenever he is asked to. */
async function tapUntil(game: HeadlessGame, happened: () => boolean): Promise<void> {
  for (let seconds = 0; !happened(); seconds++) {
    if (seconds > 120) throw new Error('Nothing happens');
    await game.run(1);
    if (vell.gui.has(UIID.UISwitch)) continue;
    if (vell.gui.get(UIID.UIRoleLevelUp)) game.press('levelUp');
    else tapBeside(game);
    vell.gui.remove(UIID.UIOpenMonsterElixir);
  }
}

async function castUntilDecided(game: HeadlessGame): Promise<void> {
  for (let seconds = 0; !BattleManager.instance.isGameOver && seconds < 120; seconds++) {
    await game.run(1);
    vell.gui.remove(UIID.UIOpenMonsterElixir);
    screen(UIBattle).skillList[0].OnClick();
  }
}

/** Whoever loses hears what to do with all that he has found, and goes out again with it. */
async function comeBackStronger(game: HeadlessGame): Promise<void> {
  await tapUntil(game, () => running() !== '');
  expect(running()).toBe('UIRoleEquipDecomposeGuide');
  await follow(game);
  wearTheBest();
  vell.gui.open(UIID.UILevelSelection);
  await game.run(0.5);
  await hearNews(game);
  await setOut(game);
  await castUntilDecided(game);
}

test.each([1, 2, 3])(
  'a new player loses, puts on a glove, wins, casts a spell, and wins again, if need be at the second try (%i)',
  async seed => {
    const game = await beginFirstNight(seed);
    const begin = game.engine.now;
    const level = BattleManager.instance.level as GameLevel;
    expect(await follow(game)).toHaveLength(4);
    expect([level.deadEnemies > 0, told(game, 'completeTutorial')]).toEqual([true, 1]);

    await game.run(3);
    expect(running()).toBe('UIRoleEquipGuide');
    expect(await follow(game)).toHaveLength(4);
    const glove = RoleEquipDataManager.getInstance().GetEquipByType(EquipType.Glove);
    expect([RoleDataManager.getInstance().GetRoleLevel(), glove?.quality]).toEqual([2, 1]);

    const driver = BattleManager.instance;
    await tapUntil(game, () => driver.isGameOver);
    expect(GameDataManager.getInstance().Data.level).toBe(2);
    expect(driver.awardList.some(item => isGlove(item) && item.quality === 2 && isBetter(item))).toBe(true);

    await tapUntil(game, () => running() !== '');
    expect(running()).toBe('UIPropPopup_1');
    expect(await follow(game)).toHaveLength(4);
    expect(screen(UIBattle).hand.energy).toBeLessThan(4);
    const { x, y } = driver.level!.heroRole!.node.worldPosition;
    expect(EnemyManager.instance.getClosestEnemy({ x, y }, 500), 'whom the first spell flies at').not.toBeNull();
    expect((game.engine.now - begin) / 60_000, 'minutes').toBeLessThan(5);

    await castUntilDecided(game);
    if (GameDataManager.getInstance().Data.level === 2) await comeBackStronger(game);
    expect(GameDataManager.getInstance().Data.level).toBe(3);
    expect(game.complaints).toEqual([]);
  },
);

test('whoever wins his first battle against all odds has learned enough', async () => {
  const game = await beginFirstNight(1);
  tapBeside(game);
  for (let seconds = 0; running() && seconds < 40; seconds++) {
    await game.run(1);
    killEverybody();
  }
  expect([running(), told(game, 'completeTutorial'), vell.gui.has(UIID.UIBattleWin)]).toEqual(['', 1, true]);
});
