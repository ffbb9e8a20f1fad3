import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';

/** The hero's page, which a screen that stands in its place has closed, and its tab. */
export const HERO_PAGE = [UIID.UIMain, UIID.UIRoleEquip];

/** Closes such a screen: wherever it was opened from, it leads to the hero's page, and everybody there talks again. */
export function leaveForHeroPage(screen: UIID): void {
  vell.message.dispatchEvent(GameEvent.Event_DialogueVoiceStart);
  for (const part of HERO_PAGE) vell.gui.open(part);
  vell.gui.remove(screen);
}
