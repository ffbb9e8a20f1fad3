import { UIID } from '../frame/screens/UIID';
import type { UISwitch } from '../frame/ui/UISwitch';
import { vell } from '../frame/vell';
import { Announcements } from '../hub/Announcements';

/** Pages of the hub: the main panel, and the camp where Abyss and tower are. */
export const MAIN_PAGE = 2;
export const CAMP_PAGE = 4;

/** Shuts the doors, has the battle cleared away behind them, and opens them onto a page of the hub and a screen over it. */
export function backToHub(page: number, screen: UIID | null, clearAway: () => void): void {
  Announcements.instance.isBattleOut = true;
  const behindTheDoors = (doors?: UISwitch) => {
    clearAway();
    openPage(page, screen, () => doors?.OpenWhenLoaded());
  };
  vell.gui.open(UIID.UISwitch, behindTheDoors, { onLoadFailure: behindTheDoors });
}

/** The doors open in any case: a player must never stand before shut ones. */
function openPage(page: number, screen: UIID | null, openDoors: () => void): void {
  if (page === MAIN_PAGE) {
    vell.gui.open(UIID.UIMainPanel, undefined, { onAdded: openDoors, onLoadFailure: openDoors });
    return;
  }
  vell.gui.open(UIID.UIMain, page, {
    onAdded(node) {
      node.getComponent('UIMain').JuapPanel(page);
      vell.timer.scheduleOnce(openDoors, 0.2, 'real');
      if (screen) vell.gui.open(screen);
    },
    onLoadFailure: openDoors,
  });
}
