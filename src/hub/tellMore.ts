import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { HubPage } from './HubPage';

/** After a popup with news comes the next piece. Whoever has gone to another page meanwhile hears the rest when he comes back. */
export function tellMore(): void {
  if (vell.gui.get(UIID.UIMain)?.getComponent('UIMain').clickIndex !== HubPage.Adventure) return;
  vell.gui.get(UIID.UIMainPanel)?.getComponent('UIMainPanel').showPopup();
}
