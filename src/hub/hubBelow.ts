import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';

/** Screens that take the whole window close the main panel below them, and give it back when they go. */

export const HUB = [UIID.UIMain, UIID.UIMainPanel];

export function closeHub(): void {
  for (const screen of HUB) vell.gui.remove(screen);
}

export function backToMainPanel(from: UIID): void {
  for (const screen of HUB) if (!vell.gui.has(screen)) vell.gui.open(screen);
  vell.gui.remove(from);
}
