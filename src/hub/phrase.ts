import { vell } from '#frame/vell';

/** Puts texts side by side: Chinese needs nothing between them, English a blank. */
export const phrase = (...texts: readonly (string | number)[]): string =>
  texts.join(vell.language.current === 'en' ? ' ' : '');
