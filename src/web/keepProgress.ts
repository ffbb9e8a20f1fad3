import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { vell } from '#frame/vell';
import type { Game } from '#game';
import { FAREWELL, type PageStore } from './PageStore';

/** Saves when the player leaves the page, and goes on from what he has played since in another when he comes back to it. */
export function keepProgress(game: Game, store: PageStore): void {
  // Phones close hidden pages without another word, and a second window reads what is stored.
  addEventListener('visibilitychange', () => document.hidden && game.save());
  addEventListener('pagehide', () => game.save());
  addEventListener('blur', () => game.save());

  // A page that is merely seen stays as it is: side by side, two would load each other anew for ever.
  let isRenewing = false;
  const renew = () => {
    if (isRenewing || !store.isOld) return;
    isRenewing = true;
    vell.gui.waitOpen();
    setTimeout(() => SDKManager.restart(), FAREWELL);
  };
  addEventListener('pointerdown', renew);
  addEventListener('focus', renew);
  addEventListener('visibilitychange', () => document.hasFocus() && renew());
}
