import type { FontFamily } from '#engine/visuals/TextStyle';
import type { Fonts } from './Fonts';
import { LetterPage } from './LetterPage';
import type { PageTextMeasure } from './PageTextMeasure';

/** A letter on its page. Lengths in pixels of the screen; `left` and `top` from the point where it stands on its line. */
export interface Letter {
  page: LetterPage;
  x: number;
  y: number;
  width: number;
  height: number;
  left: number;
  top: number;
}

/** More pages than this are started over, so that a long game does not fill the memory. */
const MOST_PAGES = 12;

/** All letters that were ever shown, in white; colours come when they are drawn. */
export class Letters {
  /** Pixels of the screen for one design unit. Letters are written just as large as they are shown. */
  density = 1;
  /** Told when letters that are on the screen are no longer on their pages. */
  onRestart: () => void = () => {};

  private pages: LetterPage[] = [new LetterPage()];
  private readonly known = new Map<string, Letter | null>();

  constructor(
    private readonly fonts: Fonts,
    readonly measure: PageTextMeasure,
  ) {}

  /** Something plain white. */
  get blank(): LetterPage {
    return this.pages[0];
  }

  /** A letter, or with a `border` only the outline that stands that far out around it. Blanks are nothing. */
  get(letter: string, font: FontFamily, size: number, border = 0): Letter | null {
    const key = `${letter}${font}${size}/${border}`;
    let found = this.known.get(key);
    if (found === undefined) this.known.set(key, (found = this.write(letter, this.fonts.css(font, size), border)));
    return found;
  }

  /** A full circle, for round corners. */
  disc(radius: number): Letter {
    const key = `disc${radius}`;
    let disc = this.known.get(key);
    if (!disc) {
      const size = radius * 2;
      const { page, x, y } = this.place(size, size);
      page.pen.beginPath();
      page.pen.arc(x + radius, y + radius, radius, 0, 2 * Math.PI);
      page.pen.fill();
      page.touched(x, y, size, size);
      this.known.set(key, (disc = { page, x, y, width: size, height: size, left: 0, top: 0 }));
    }
    return disc;
  }

  /** Before a picture is drawn: new letters go to the graphics card. */
  publish(): void {
    for (const page of this.pages) page.publish();
  }

  /** Forgets all letters: they will be written anew, in other sizes or another font. */
  restart(): void {
    this.known.clear();
    this.pages = [new LetterPage()];
    this.onRestart();
  }

  private write(letter: string, font: string, border: number): Letter | null {
    const { pen } = this.blank;
    pen.font = font;
    const box = pen.measureText(letter);
    const edge = border + 1;
    const left = Math.floor(-box.actualBoundingBoxLeft - edge);
    const top = Math.floor(-box.actualBoundingBoxAscent - edge);
    const width = Math.ceil(box.actualBoundingBoxRight + edge) - left;
    const height = Math.ceil(box.actualBoundingBoxDescent + edge) - top;
    if (box.actualBoundingBoxRight + box.actualBoundingBoxLeft <= 0) return null;

    const { page, x, y } = this.place(width, height);
    page.pen.font = font;
    if (border > 0) {
      page.pen.lineWidth = border * 2;
      page.pen.strokeText(letter, x - left, y - top);
    }
    page.pen.fillText(letter, x - left, y - top);
    page.touched(x, y, width, height);
    return { page, x, y, width, height, left, top };
  }

  private place(width: number, height: number): { page: LetterPage; x: number; y: number } {
    const page = this.pages.at(-1)!;
    const place = page.take(width, height);
    if (place) return { page, ...place };
    if (this.pages.length === MOST_PAGES) this.restart();
    else this.pages.push(new LetterPage());
    return this.place(width, height);
  }
}
