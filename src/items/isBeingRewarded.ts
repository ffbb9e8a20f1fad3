import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { isRevealing } from './reveal';

/**
 * Whether rewards are on show, or about to be: a second tap in a row was meant for what stood there before, and what it
 * brought would be given without being shown.
 */
export const isBeingRewarded = (): boolean => isRevealing() || vell.gui.has(UIID.UIAwardPopup);
