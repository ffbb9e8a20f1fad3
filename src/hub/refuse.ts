import { vell } from '../frame/vell';

/** Tells the player why something can't be done; answers false, so that a rule can end with it. */
export function refuse(textKey: string): false {
  vell.gui.toast(vell.language.getLangByID(textKey));
  return false;
}
