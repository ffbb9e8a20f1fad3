import { GameContents } from '#frame/GameContents';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { createHeadlessGame, type HeadlessGame } from '#headless';
import { UIMain } from '#hub/screens/UIMain';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { startUp } from '#startup/startUp';
import { press, screen } from '#tests/player';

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
  await game.until(GameContents.load());
  await game.until(new Promise<boolean>(done => vell.language.setLanguage(language, done)));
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

/** Pages of the hub, by their place in its bar. */
export const [HERO, SPELLS, CAMP] = [1, 3, 4];

/** The player hears the news of the hub, and goes to one of its pages. */
export async function goToPage(game: HeadlessGame, tab: number): Promise<void> {
  await hearNews(game);
  await press(game, screen(UIMain).toggleGroup[tab]);
}

export async function hearNews(game: HeadlessGame): Promise<void> {
  const news = [UIID.UIFunctionUnlock, UIID.UIAwardPopup, UIID.UIGetNewProp, UIID.UINewSkin];
  for (const popup of news) vell.gui.remove(popup);
  await game.run(0.2);
}
