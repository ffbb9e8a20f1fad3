import type { Size } from '../Node';
import { TextMeasure } from './TextMeasure';
import type { Align, FontFamily, TextStyle } from './TextStyle';
import { Visual } from './Visual';

/**
 * Words in one style. Without a `maxWidth` the node is as large as the text; with one, the text is broken into lines, or made
 * smaller down to four fifths and then more when `shrink` is set.
 */
export class Label extends Visual implements TextStyle {
  private words = '';
  private style: TextStyle = { font: 'label', fontSize: 26, color: '#fff6dc', outline: null, gradient: null };
  private side: Align = 'center';
  private limit = 0;
  private shrinks = false;
  private spacing = 1.25;

  get text(): string {
    return this.words;
  }
  set text(text: string | number) {
    const words = String(text);
    if (words === this.words) return;
    this.words = words;
    this.arrange();
  }

  get font(): FontFamily {
    return this.style.font;
  }
  set font(font: FontFamily) {
    this.restyle({ font });
  }

  get fontSize(): number {
    return this.style.fontSize;
  }
  set fontSize(fontSize: number) {
    this.restyle({ fontSize });
  }

  get color(): string {
    return this.style.color;
  }
  set color(color: string) {
    this.restyle({ color });
  }

  get outline(): TextStyle['outline'] {
    return this.style.outline;
  }
  set outline(outline: TextStyle['outline']) {
    this.restyle({ outline });
  }

  get gradient(): TextStyle['gradient'] {
    return this.style.gradient;
  }
  set gradient(gradient: TextStyle['gradient']) {
    this.restyle({ gradient });
  }

  get align(): Align {
    return this.side;
  }
  set align(side: Align) {
    this.side = side;
    this.redraw();
  }

  get maxWidth(): number {
    return this.limit;
  }
  set maxWidth(width: number) {
    this.limit = width;
    this.arrange();
  }

  /** Keeps the text on one line by making it smaller. */
  get shrink(): boolean {
    return this.shrinks;
  }
  set shrink(shrinks: boolean) {
    this.shrinks = shrinks;
    this.arrange();
  }

  /** Distance of the lines in font sizes. */
  get lineHeight(): number {
    return this.spacing;
  }
  set lineHeight(spacing: number) {
    this.spacing = spacing;
    this.arrange();
  }

  /** The lines as they are drawn, and the size of the letters after shrinking. */
  get lines(): { texts: string[]; fontSize: number } {
    const measure = TextMeasure.running;
    const { words, limit, style } = this;
    if (limit === 0) return { texts: words.split(/\r?\n/), fontSize: style.fontSize };
    if (!this.shrinks) return { texts: measure.wrap(words, style, limit), fontSize: style.fontSize };
    const texts = words.split(/\r?\n/);
    const widest = Math.max(...texts.map(line => measure.width(line, style)));
    return { texts, fontSize: style.fontSize * Math.min(1, limit / Math.max(1, widest)) };
  }

  override attachTo(node: Label['node']): void {
    super.attachTo(node);
    this.arrange();
  }

  private restyle(change: Partial<TextStyle>): void {
    this.style = { ...this.style, ...change };
    this.arrange();
  }

  /** Measures the words anew: also after another font has been loaded. */
  arrange(): void {
    if (!this.node) return;
    this.node.size = this.measured();
    this.redraw();
  }

  private measured(): Size {
    const { texts, fontSize } = this.lines;
    const style = { ...this.style, fontSize };
    const width = Math.max(...texts.map(line => TextMeasure.running.width(line, style)));
    return { width, height: texts.length * fontSize * this.spacing };
  }
}
