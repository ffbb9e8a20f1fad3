import type { FontInfo } from '#engine/resources/Manifest';
import type { FontFamily } from '#engine/visuals/TextStyle';
import { fetchFile } from '#web/fetchFile';

/** The fonts that the game is written in at the moment. */
export class Fonts {
  /** How the page calls the files of each family. */
  private names: Record<FontFamily, string> = { title: 'serif', label: 'serif', story: 'serif' };
  private readonly loaded = new Map<string, Promise<FontFace>>();
  /** What was asked for last; files of an earlier language may come after them. */
  private wanted: readonly FontInfo[] = [];

  /** Takes the files of another language as soon as all of them are there. */
  async load(files: readonly FontInfo[], folder: string): Promise<void> {
    this.wanted = files;
    await Promise.all(files.map(({ data }) => this.bring(data, folder)));
    if (files !== this.wanted) return;
    const names = (family: FontFamily) =>
      [...files.filter(file => file.family === family).map(nameOf), 'serif'].join(', ');
    this.names = { title: names('title'), label: names('label'), story: names('story') };
  }

  /** For elements of the page. */
  family(font: FontFamily): string {
    return this.names[font];
  }

  /** A font in the words of the page's text functions. */
  css(font: FontFamily, size: number): string {
    return `${size}px ${this.names[font]}`;
  }

  private bring(data: string, folder: string): Promise<FontFace> {
    let face = this.loaded.get(data);
    if (!face) {
      face = openFont(data, folder);
      face.then(
        it => document.fonts.add(it),
        () => this.loaded.delete(data),
      );
      this.loaded.set(data, face);
    }
    return face;
  }
}

const openFont = (data: string, folder: string): Promise<FontFace> =>
  fetchFile(folder + data, async file => new FontFace(nameOf({ data }), await file.arrayBuffer()).load());

/** "fonts/noto-serif-sc-chinese-simplified-900-1f2e3d4c.woff2" has a name of its own without its folder and ending. */
const nameOf = ({ data }: { data: string }): string => data.replace(/^.*\/|\.\w+$/g, '');
