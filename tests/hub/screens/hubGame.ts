import type { Node } from '#engine/Node';
import { DesignTables } from '#frame/DesignTables';
import { startUp } from '#frame/startup/startUp';
import { vell } from '#frame/vell';
import { createHeadlessGame, type HeadlessGame } from '#headless';
import { PlayerDataManager } from '#hub/PlayerDataManager';

interface Wishes {
  language?: 'zh' | 'zh_tw' | 'en';
  date?: string;
  /** What the device holds already. */
  device?: Map<string, string>;
  /** Gives the player what he has earned on earlier days. */
  earlier?: () => void;
  /** Runs before the game starts. */
  before?: () => void;
}

/** A game with its tables and texts and an empty screen, for looking at single popups. */
export async function openGame({
  language = 'en',
  date,
  device,
  earlier = () => {},
}: Wishes = {}): Promise<HeadlessGame> {
  const game = await createHeadlessGame({ date, device });
  const ready = [DesignTables.loadAll(), new Promise<boolean>(done => vell.language.setLanguage(language, done))];
  await game.run(0.1);
  await Promise.all(ready);
  earlier();
  return game;
}

/** A player who has agreed to the notice long ago starts his game, and stands in the hub. */
export async function enterHub(wishes: Wishes = {}): Promise<HeadlessGame> {
  const yesterday = await openGame(wishes);
  vell.storage.setUser(1);
  PlayerDataManager.getInstance().setOpenHint(true);
  yesterday.save();
  const game = await createHeadlessGame({ date: wishes.date, device: yesterday.device });
  wishes.before?.();
  startUp();
  await game.run(6);
  return game;
}

/** The latest short notice. */
export const notice = (game: HeadlessGame): string | undefined => game.texts(game.find('LayerNotify') as Node).at(-1);

/** Touches the screen beside a popup. */
export function tapBeside({ engine: { touches } }: HeadlessGame): void {
  const point = { x: 0, y: 600 };
  touches.start(0, point);
  touches.end(0, point);
}
