import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import type { UISwitch } from '#frame/screens/UISwitch';
import { vell } from '#frame/vell';

/** Seconds until the next try when the hub could not be loaded. */
const AGAIN = 3;

/** When the hub has arrived, shuts the doors over the screen that is there, and opens them onto it. */
export function openHub(arrived: () => void, behindTheDoors: () => void): void {
  vell.gui.open(UIID.UIMainPanel, undefined, {
    onAdded(panel) {
      panel.active = false;
      arrived();
      vell.gui.open(UIID.UISwitch, (doors: UISwitch) => {
        panel.active = true;
        doors.OpenWhenLoaded();
        behindTheDoors();
      });
    },
    onLoadFailure() {
      vell.gui.toast(text('UIHint_t_2'));
      vell.timer.scheduleOnce(() => openHub(arrived, behindTheDoors), AGAIN, 'real');
    },
  });
}
