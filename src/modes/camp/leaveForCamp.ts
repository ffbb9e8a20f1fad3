import { openScreen } from '#frame/screens/openScreen';
import type { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { HubPage } from '#hub/HubPage';

/** Closes a screen that stood in place of the camp: its tab is marked, and everybody there talks again. */
export function leaveForCamp(screen: UIID): void {
  openScreen('UIMain', screen => screen.JuapPanel(HubPage.Camp));
  vell.message.dispatchEvent(GameEvent.Event_DialogueVoiceStart);
  vell.gui.remove(screen);
}
