import type { Span } from '#engine/visuals/breakLines';
import type { Letter, Letters } from '#web/letters/Letters';
import type { View } from '#web/view/View';
import { blend, colorOf } from './colorOf';

/** The colours of a gradient go from this far above the line to this far below it, in font sizes. */
const GRADIENT = { top: 0.84, bottom: -0.1 };

/** Writes words from a point on, on the line where their letters stand. */
export function writeWords(view: View, letters: Letters, span: Span, x: number, y: number): void {
  const { color, gradient } = span.style;
  const paint = colorOf(color);
  eachLetter(letters, span, 0, x, y, (letter, left, top, size) => {
    if (gradient) blended(view, letters.density, letter, left, top, size, gradient);
    else put(view, letters.density, letter, left, top, { from: 0, to: letter.height, above: paint, below: paint });
  });
}

/** What stands out around the letters of words. */
export function writeOutline(view: View, letters: Letters, span: Span, x: number, y: number): void {
  const { outline } = span.style;
  if (!outline) return;
  const paint = colorOf(outline.color);
  const border = Math.max(1, Math.round(outline.width * letters.density));
  eachLetter(letters, span, border, x, y, (letter, left, top) =>
    put(view, letters.density, letter, left, top, { from: 0, to: letter.height, above: paint, below: paint }),
  );
}

/** Finds the place of each letter on the screen: its upper left corner, in whole pixels. */
function eachLetter(
  letters: Letters,
  { text, style: { font, fontSize } }: Span,
  border: number,
  x: number,
  y: number,
  write: (letter: Letter, left: number, top: number, size: number) => void,
): void {
  const { density, measure } = letters;
  const size = Math.max(1, Math.round(fontSize * density));
  const line = Math.round(y * density);
  let pen = x * density;
  let last = '';
  for (const sign of text) {
    const letter = letters.get(sign, font, size, border);
    if (letter) write(letter, Math.round(pen) + letter.left, line - letter.top, size);
    pen += measure.advance(last, sign, font, fontSize * density);
    last = sign;
  }
}

/** Some rows of a letter, with the colours at its upper and lower edge. */
interface Rows {
  from: number;
  to: number;
  above: number;
  below: number;
}

function put(view: View, density: number, letter: Letter, left: number, top: number, rows: Rows): void {
  const { page, x, y, width } = letter;
  const { from, to, above, below } = rows;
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
  density: number,
  letter: Letter,
  left: number,
  top: number,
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
  const cuts = [0, ...inner, letter.height];
  for (let i = 1; i < cuts.length; i++) {
    const [from, to] = [cuts[i - 1], cuts[i]];
    put(view, density, letter, left, top, { from, to, above: colorAt(from), below: colorAt(to) });
  }
}
