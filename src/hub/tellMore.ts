import { UIID } from '../frame/screens/UIID';
import { vell } from '../frame/vell';

/** The main panel's place among the pages. */
const MAIN = 2;

/** After a popup with news comes the next piece. Whoever has gone to another page meanwhile hears the rest when he comes back. */
export function tellMore(): void {
  if (vell.gui.get(UIID.UIMain)?.getComponent('UIMain').clickIndex !== MAIN) return;
  vell.gui.get(UIID.UIMainPanel)?.getComponent('UIMainPanel').showPopup();
}
