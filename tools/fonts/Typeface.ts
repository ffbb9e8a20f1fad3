import { createRequire } from 'node:module';
import path from 'node:path';
import { convertFont } from './convertFont';

const packages = createRequire(import.meta.url);

/** One weight of a family. Its package brings it in parts: one or two with the usual characters, and many small ones. */
export class Typeface {
  /** The brush of titles. */
  static readonly Brush = new Typeface('ma-shan-zheng', 400, ['chinese-simplified']);
  /** The pen of stories. It draws 回 as a blot, 术 like 市, full stops as dots, and commas in the middle of their squares. */
  static readonly Pen = new Typeface('zcool-xiaowei', 400, ['chinese-simplified'], '回术。，、；：！？');
  static readonly Simplified = new Typeface('noto-serif-sc', 600, ['chinese-simplified']);
  static readonly SimplifiedBlack = new Typeface('noto-serif-sc', 900, ['chinese-simplified']);
  /** The second part has the punctuation, which stands in the middle of its square in this script. */
  static readonly Traditional = new Typeface('noto-serif-tc', 600, ['chinese-traditional', '123']);
  static readonly TraditionalBlack = new Typeface('noto-serif-tc', 900, ['chinese-traditional', '123']);
  /** Drawings only: the rasteriser knows one file for each weight, so there Latin letters have weights of their own. */
  static readonly DrawnLatin = new Typeface('noto-serif-sc', 500, ['latin']);
  static readonly DrawnLatinBlack = new Typeface('noto-serif-sc', 800, ['latin']);

  private constructor(
    private readonly family: string,
    private readonly weight: number,
    readonly usualParts: readonly string[],
    /** Characters that can't be read or look wrong, though they are in its files. */
    readonly blots = '',
  ) {}

  /** The small parts that have any of these characters. */
  rareParts(characters: Iterable<number>): string[] {
    const ranges: Record<string, string> = packages(`@fontsource/${this.family}/unicode.json`);
    const wanted = [...characters];
    const parts = Object.keys(ranges).filter(part => wanted.some(character => isIn(ranges[part], character)));
    return parts.map(part => part.replace(/[[\]]/g, ''));
  }

  /** A part as a file that the rasteriser can read: unpacked from the web's format, once, into the cache. */
  async unpack(part: string, cache: string): Promise<string> {
    const name = `${this.family}-${part}-${this.weight}`;
    const from = packages.resolve(`@fontsource/${this.family}/files/${name}-normal.woff2`);
    const to = path.join(cache, 'fonts', `${name}.ttf`);
    await convertFont({ from, to, targetFormat: 'truetype', text: null });
    return to;
  }
}

/** Whether a list such as "U+20-22,U+3002" names a character. */
function isIn(ranges: string, character: number): boolean {
  return ranges.split(',').some(range => {
    const [first, last = first] = range.slice('U+'.length).split('-');
    return parseInt(first, 16) <= character && character <= parseInt(last, 16);
  });
}
