import { ink, linear } from './paint';

/** Words inside pictures: seals, badges and headlines that are drawn with the picture and not set by the screen. */

/** Pictures with words exist once for each language. */
export type Language = 'zh' | 'zh_tw' | 'en';

/** Families for Chinese and for Latin letters: the rasteriser looks into one font file for each family. */
const fonts = {
  /** Brush letters for titles and seals; they lack many traditional characters. */
  brush: ['Ma Shan Zheng', 'Ma Shan Zheng'],
  /** Buttons, tabs, captions and all numbers. */
  label: ['Noto Serif SC ExtraLight Black', 'Noto Serif SC ExtraLight ExtraBold'],
  traditional: ['Noto Serif TC ExtraLight Black', 'Noto Serif SC ExtraLight ExtraBold'],
  /** Where there is more than one line to read. */
  reading: ['Noto Serif SC ExtraLight SemiBold', 'Noto Serif SC ExtraLight Medium'],
  readingTraditional: ['Noto Serif TC ExtraLight SemiBold', 'Noto Serif SC ExtraLight Medium'],
} as const;

const isLatin = (words: string) => !/[\u2e80-\uffff]/.test(words);

export interface Lettering {
  size?: number;
  font?: keyof typeof fonts;
  colour?: string;
  /** Colours from top to bottom, in place of `colour`. */
  gradient?: readonly string[];
  /** Width of the outline: 14 % of the size, at least 3, if not given; 0 for none. */
  outline?: number;
  outlineColour?: string;
  align?: 'start' | 'middle' | 'end';
  spacing?: number;
  /** How far a copy of the outline lies below the letters. */
  drop?: number;
}

/** Writes one line; `y` is the line on which the letters stand. */
export function text(words: string, x: number, y: number, lettering: Lettering = {}): string {
  const {
    size = 28,
    font = 'label',
    colour = '#fff6dc',
    outlineColour = ink,
    align = 'middle',
    spacing = 0,
  } = lettering;
  const { outline = Math.max(3, size * 0.14), drop = 0, gradient } = lettering;
  const family = fonts[font][isLatin(words) ? 1 : 0];
  const set = `x="${x}" font-family="${family}" font-size="${size}" text-anchor="${align}"${spacing ? ` letter-spacing="${spacing}"` : ''}`;
  const letters = words.replace(/&/g, '&amp;').replace(/</g, '&lt;');
  const border = (below: number) =>
    `<text ${set} y="${y + below}" fill="${outlineColour}" stroke="${outlineColour}" stroke-width="${outline * 2}" stroke-linejoin="round">${letters}</text>`;
  const blend = gradient && linear(gradient.map((step, i) => [i / (gradient.length - 1), step] as const));
  return (
    (blend?.definition ?? '') +
    (drop ? border(drop) : '') +
    (outline ? border(0) : '') +
    `<text ${set} y="${y}" fill="${blend?.url ?? colour}">${letters}</text>`
  );
}

/** The gold of headlines. */
export const headline = ['#fffde0', '#ffd65a', '#e8602a'] as const;
/** The gold of plaques and seals. */
export const gilded = ['#fffbe0', '#ffd66b'] as const;
