import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import type { UISwitch } from '#frame/screens/UISwitch';
import { vell } from '#frame/vell';
import { Announcements } from '#hub/Announcements';
import { HubPage } from '#hub/HubPage';
import type { UIMain } from '#hub/screens/UIMain';

/** Shuts the doors, has the battle cleared away behind them, and opens them onto a page of the hub and a screen over it. */
export function backToHub(page: HubPage, screen: UIID | null, clearAway: () => void): void {
  Announcements.instance.isBattleOut = true;
  const behindTheDoors = (doors?: UISwitch) => {
    clearAway();
    openPage(page, screen, () => doors?.OpenWhenLoaded());
  };
  vell.gui.open(UIID.UISwitch, behindTheDoors, { onLoadFailure: behindTheDoors });
}

/** The doors open in any case: a player must never stand before shut ones. */
function openPage(page: HubPage, screen: UIID | null, openDoors: () => void): void {
  if (page === HubPage.Adventure) {
    vell.gui.open(UIID.UIMainPanel, undefined, { onAdded: openDoors, onLoadFailure: openDoors });
    return;
  }
  const turnTo = (tabs: UIMain) => {
    tabs.JuapPanel(page);
    vell.timer.scheduleOnce(openDoors, 0.2, 'real');
    if (screen) vell.gui.open(screen);
  };
  openScreen('UIMain', turnTo, openDoors);
}
