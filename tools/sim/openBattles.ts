import { GameContents } from '#frame/GameContents';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { UIID } from '#frame/screens/UIID';
import { createHeadlessGame, type HeadlessGame, type Wishes } from '#headless';
import { prepareRecords } from '#startup/prepareRecords';

/** A game behind its loading screen: tables and records are there. Every screen but that of the battle fails to open. */
export async function openBattles(wishes: Wishes): Promise<HeadlessGame> {
  const game = await createHeadlessGame(wishes);
  await game.until(GameContents.load());
  game.services.storage.setUser(1);
  prepareRecords();
  SDKManager.initSDK();
  const { gui } = game.services;
  const open = gui.open.bind(gui);
  gui.open = (id, params, callbacks) => {
    if (id === UIID.UIBattle) open(id, params, callbacks);
    else game.services.timer.scheduleOnce(() => callbacks?.onLoadFailure?.(), 0, 'real');
  };
  return game;
}
