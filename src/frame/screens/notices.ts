import { text } from '#frame/language/text';
import { vell } from '#frame/vell';

/** Tells the player something in passing, by the key of the text. */
export function tell(textKey: string): void {
  vell.gui.toast(text(textKey));
}

/** Tells the player why something can't be done; answers false, so that a rule can end with it. */
export function refuse(textKey: string): false {
  tell(textKey);
  return false;
}
