import { UIConfigData } from '#frame/screens/UIConfigData';
import type { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';

/** Whether a screen exists already. Entries of those that are still being built are left out. */
export const isThere = (screen: UIID): boolean => vell.res.source.prefab(UIConfigData[screen].prefab) !== null;
