import { TextMeasure } from '#engine/visuals/TextMeasure';
import type { FontFamily, TextStyle } from '#engine/visuals/TextStyle';
import type { Fonts } from './Fonts';

/** Widths are measured once at this size; they grow with the size of the letters. */
const MEASURED = 100;

/** Measures texts with the fonts of the page, letter by letter, so that changing numbers cost nothing. */
export class PageTextMeasure extends TextMeasure {
  private readonly pen = document.createElement('canvas').getContext('2d')!;
  private readonly known = new Map<string, number>();

  constructor(private readonly fonts: Fonts) {
    super();
  }

  override width(text: string, { font, fontSize }: Pick<TextStyle, 'font' | 'fontSize'>): number {
    let width = 0;
    let last = '';
    for (const letter of text) {
      width += this.advance(last, letter, font, fontSize);
      last = letter;
    }
    return width;
  }

  /** How far a line goes on with a letter that follows another one. */
  advance(last: string, letter: string, font: FontFamily, fontSize: number): number {
    // Only Latin letters move closer to certain neighbours.
    const alone = last === '' || letter > '\u024f' || last > '\u024f';
    const width = alone ? this.measured(letter, font) : this.measured(last + letter, font) - this.measured(last, font);
    return (width * fontSize) / MEASURED;
  }

  /** Another font has been loaded. */
  forget(): void {
    this.known.clear();
  }

  private measured(text: string, font: FontFamily): number {
    const key = text + font;
    let width = this.known.get(key);
    if (width === undefined) {
      this.pen.font = this.fonts.css(font, MEASURED);
      this.known.set(key, (width = this.pen.measureText(text).width));
    }
    return width;
  }
}
