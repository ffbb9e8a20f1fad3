import type { Align, TextStyle } from '../../engine/visuals/TextStyle';
import type { Letter, Letters } from '../letters/Letters';
import type { View } from '../view/View';
import { blend, colorOf } from './colorOf';

interface Line {
  text: string;
  style: TextStyle;
  /** The point at which the text begins, has its middle or ends, on the line where its letters stand. */
  x: number;
  y: number;
  align: Align;
  part: 'outline' | 'letters';
}

/** The colours of a gradient go from this far above the line to this far below it, in font sizes. */
const GRADIENT = { top: 0.84, bottom: -0.1 };

/** Writes the letters of one line, each on a whole pixel. */
export function writeLine(view: View, letters: Letters, { text, style, x, y, align, part }: Line): void {
  const { density, measure } = letters;
  const { font, outline, gradient } = style;
  const size = Math.max(1, Math.round(style.fontSize * density));
  const border = part === 'outline' && outline ? Math.max(1, Math.round(outline.width * density)) : 0;
  const length = align === 'left' ? 0 : measure.width(text, { font, fontSize: size });
  const bottom = Math.round(y * density);
  let pen = x * density - (align === 'center' ? length / 2 : length);
  let last = '';
  const color = colorOf(part === 'outline' && outline ? outline.color : style.color);
  for (const letter of text) {
    const shape = letters.get(letter, font, size, border);
    if (shape) {
      const left = Math.round(pen) + shape.left;
      if (part === 'letters' && gradient) blended(view, shape, left, bottom, density, size, gradient);
      else put(view, shape, left, bottom - shape.top, density, 0, shape.height, color, color);
    }
    pen += measure.advance(last, letter, font, size);
    last = letter;
  }
}

/** One letter, or the rows of it from `from` to `to`. */
function put(
  view: View,
  { page, x, y, width }: Letter,
  left: number,
  top: number,
  density: number,
  from: number,
  to: number,
  above: number,
  below: number,
): void {
  const x0 = left / density;
  const x1 = (left + width) / density;
  const y0 = (top - to) / density;
  const y1 = (top - from) / density;
  const u0 = x / page.width;
  const u1 = (x + width) / page.width;
  const v0 = (y + from) / page.height;
  const v1 = (y + to) / page.height;
  view.use(page.texture);
  view.corner(x0, y0, u0, v1, below);
  view.corner(x1, y0, u1, v1, below);
  view.corner(x1, y1, u1, v0, above);
  view.corner(x0, y1, u0, v0, above);
}

/** Cuts the letter at the steps of the gradient, so that each part goes from one colour to the next. */
function blended(
  view: View,
  letter: Letter,
  left: number,
  bottom: number,
  density: number,
  size: number,
  gradient: readonly string[],
): void {
  const steps = gradient.length - 1;
  const start = -GRADIENT.top * size - letter.top;
  const step = ((GRADIENT.top - GRADIENT.bottom) * size) / steps;
  const colorAt = (row: number) => {
    const at = Math.min(steps, Math.max(0, (row - start) / step));
    const before = Math.min(steps - 1, Math.floor(at));
    return blend(gradient[before], gradient[before + 1], at - before);
  };
  const inner = gradient.map((_, i) => start + i * step).filter(row => row > 0 && row < letter.height);
  const rows = [0, ...inner, letter.height];
  for (let i = 1; i < rows.length; i++) {
    const [from, to] = [rows[i - 1], rows[i]];
    put(view, letter, left, bottom - letter.top, density, from, to, colorAt(from), colorAt(to));
  }
}
