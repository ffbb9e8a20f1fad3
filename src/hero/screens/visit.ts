import type { Node } from '#engine/Node';
import type { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';

/** Opens a popup over the hero's page; his partner is silent until it closes. `fill` gets it before it is seen. */
export function visit(screen: UIID, fill?: (popup: Node) => void): void {
  vell.message.dispatchEvent(GameEvent.Event_DialogueVoiceEnd);
  vell.gui.open(screen, undefined, { onAdded: fill });
}
