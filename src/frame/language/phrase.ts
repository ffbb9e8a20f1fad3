import { isEnglish } from './text';

/** Puts texts side by side: Chinese needs nothing between them, English one blank, whatever blanks they bring along. */
export const phrase = (...texts: readonly (string | number)[]): string =>
  texts.map(text => String(text).trim()).join(isEnglish() ? ' ' : '');
