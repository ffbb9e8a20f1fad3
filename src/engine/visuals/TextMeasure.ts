import { perGame } from '#engine/perGame';
import type { TextStyle } from './TextStyle';

type Font = Pick<TextStyle, 'font' | 'fontSize'>;

const isWide = (letter: string): boolean => letter >= '\u2e80';
/** No line begins with one of these, and none ends with one of those. */
const CLOSING = '，。！？；：、）》」』】…～,.!?;:)%';
const OPENING = '（《「『【(';
/** The blank between a number and its seconds is no place to break. */
const SECONDS = /(\d) (?=s\b)/g;

/**
 * How wide texts are. The page measures with its fonts; without a page the widths are those of an average letter, which is
 * enough for everything but pixels.
 */
export class TextMeasure {
  static get running(): TextMeasure {
    return perGame(TextMeasure, () => new TextMeasure());
  }

  width(text: string, { fontSize }: Font): number {
    let width = 0;
    for (const letter of text) width += isWide(letter) ? fontSize : fontSize * 0.55;
    return width;
  }

  /**
   * What must stay on one line: words with the blank behind them, Chinese characters with the marks that close them. Only a word that
   * stands alone may part at its hyphen.
   */
  pieces(text: string): string[] {
    const pieces: string[] = [];
    const isAlone = !text.trim().includes(' ');
    for (const letter of text.replace(SECONDS, '$1\u00a0')) {
      const last = pieces.at(-1);
      const joins =
        last !== undefined &&
        (CLOSING.includes(letter) ||
          OPENING.includes(last.at(-1)!) ||
          letter === ' ' ||
          (!isWide(letter) && !isWide(last.at(-1)!) && !last.endsWith(' ') && !(isAlone && /[a-z]-$/i.test(last))));
      if (joins) pieces[pieces.length - 1] += letter;
      else pieces.push(letter);
    }
    return pieces;
  }
}
