import { openedScreen } from '#frame/screens/openScreen';
import { HubPage } from './HubPage';

/** After a popup with news comes the next piece. Whoever has gone to another page meanwhile hears the rest when he comes back. */
export function tellMore(): void {
  if (openedScreen('UIMain')?.clickIndex !== HubPage.Adventure) return;
  openedScreen('UIMainPanel')?.showPopup();
}
