import { breakLines, type Line, type Span } from './breakLines';
import type { Align, FontFamily, TextStyle } from './TextStyle';
import { Visual } from './Visual';

/**
 * Words in one style. The node is as large as the text. With a `maxWidth` the text is broken into lines, or made smaller when
 * `shrink` is set.
 */
export class Label extends Visual implements TextStyle {
  private words = '';
  private style: TextStyle = { font: 'label', fontSize: 26, color: '#fff6dc', outline: null, gradient: null };
  private side: Align = 'center';
  private limit = 0;
  private shrinks = false;
  private foldPoint = 0;
  private spacing = 1.25;
  private rows: Line[] = [];
  private seen = Number.POSITIVE_INFINITY;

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

  /** Takes two lines before it would `shrink` its letters below this part of their size; 0 keeps it on one. */
  get foldsBelow(): number {
    return this.foldPoint;
  }
  set foldsBelow(part: number) {
    this.foldPoint = part;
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

  /** How many of its letters are seen; the others keep their places. */
  get letters(): number {
    return this.seen;
  }
  set letters(letters: number) {
    if (letters === this.seen) return;
    this.seen = letters;
    this.redraw();
  }

  /** The words as they are drawn. */
  get lines(): readonly Line[] {
    if (this.seen === Number.POSITIVE_INFINITY) return this.rows;
    let left = this.seen;
    const cut = (span: Span) => {
      const text = span.text.slice(0, left);
      left -= text.length;
      return { ...span, text };
    };
    return this.rows.map(line => ({ ...line, spans: line.spans.map(cut) }));
  }

  override attachTo(node: Label['node']): void {
    super.attachTo(node);
    this.arrange();
  }

  /** Measures the words anew: also after another font has been loaded. */
  arrange(): void {
    if (!this.node) return;
    this.rows = breakLines(this.spans, this.limit, this.shrinks, this.foldPoint);
    this.node.size = {
      width: Math.max(...this.rows.map(line => line.width)),
      height: this.rows.reduce((height, line) => height + line.fontSize * this.spacing, 0),
    };
    this.redraw();
  }

  protected get spans(): Span[] {
    return [{ text: this.words, style: this.look }];
  }

  protected get look(): TextStyle {
    return this.style;
  }

  private restyle(change: Partial<TextStyle>): void {
    this.style = { ...this.style, ...change };
    this.arrange();
  }
}
