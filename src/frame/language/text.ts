import { vell } from '#frame/vell';

/** What stands under a key, in the player's language. */
export const text = (key: string): string => vell.language.getLangByID(key);

/** English has units, blanks and plurals of its own. */
export const isEnglish = (): boolean => vell.language.current === 'en';
