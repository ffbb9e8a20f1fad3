import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';

/** The player meets something new, or the hero is reborn. */
const MOMENTS = [
  UIID.UIGetNewProp,
  UIID.UIFunctionUnlock,
  UIID.UINewSkin,
  UIID.UIPetDrawCard,
  UIID.UIRoleReincarnation,
];

/** A guide has something to say, or is on its way. */
const isSomebodySpeaking = () => vell.gui.has(UIID.UIGuide) && !openedScreen('UIGuide')?.isSilent;

/** Whether one thing has the screen to itself: a number before it or a light behind it would be lost. */
export const isMoment = (): boolean => MOMENTS.some(screen => vell.gui.has(screen)) || isSomebodySpeaking();

/** Shows something in the next step, or when such a moment is over. */
export function showAfterMoments(show: () => void): void {
  vell.timer.scheduleOnce(() => (isMoment() ? showAfterMoments(show) : show()), 0);
}
