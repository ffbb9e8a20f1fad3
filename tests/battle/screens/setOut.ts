import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { Resources } from '#engine/resources/Resources';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import type { HeadlessGame } from '#headless';
import { enterHub, hearNews } from '#tests/hub/screens/hubGame';

/** A player comes from the hub to the level map; `earlier` gives him what he has. */
export async function openMap(earlier: () => void = () => {}): Promise<HeadlessGame> {
  const game = await enterHub({ earlier });
  vell.gui.open(UIID.UILevelSelection);
  await game.run(0.5);
  await hearNews(game);
  return game;
}

/** He taps the start button, and the doors open onto the battle. */
export async function setOut(game: HeadlessGame): Promise<BattleManager> {
  game.press('beginAdventure');
  await game.run(3);
  return BattleManager.instance;
}

/** From now on these prefabs can't be had. */
export function lose(missing: RegExp): void {
  const { source } = Resources.running;
  Resources.running.source = Object.assign(Object.create(source), {
    prefab: (path: string) => (missing.test(path) ? null : source.prefab(path)),
  });
}

export function killEverybody(): void {
  for (const enemy of [...EnemyManager.instance.getAllEnemies()]) enemy.Hp = 0;
}
