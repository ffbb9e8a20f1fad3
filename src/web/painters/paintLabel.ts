/*
 * Paints the lines of a label from the top of its box down. Each line first gets its place, then
 * the outlines are written, then underlines and letters, both times walking through the spans with
 * `eachSpan`.
 */
import type { Line } from '#engine/visuals/breakLines';
import type { Label } from '#engine/visuals/Label';
import type { Brushes } from '#web/Brushes';
import type { Letters } from '#web/letters/Letters';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';
import { colorOf } from './colorOf';
import { writeOutline, writeWords } from './writeWords';

/** The middle of a letter lies this part of its size above the line on which it stands. */
const MIDDLE = 0.36;

export function paintLabel(view: View, label: Label, { letters }: Brushes): void {
  const { left, right, top } = boxOf(label.node);
  const side = { left: 0, center: 0.5, right: 1 }[label.align];
  view.crisp = true;
  let y = top;
  const places = label.lines.map(line => {
    const height = line.fontSize * label.lineHeight;
    y -= height;
    // The middle of the letters goes to the middle of the line's height: size 20 and `lineHeight`
    // 1.2 give a height of 24, so letters stand 12 - 7.2 = 4.8 above its lower edge.
    return { line, x: left + side * (right - left - line.width), y: y + height / 2 - MIDDLE * line.fontSize };
  });
  // The outlines of all lines lie below all letters.
  for (const { line, x, y } of places)
    eachSpan(line, x, letters, (span, at) => writeOutline(view, letters, span, at, y));
  for (const { line, x, y } of places) {
    eachSpan(line, x, letters, (span, at, end) => {
      // The underline goes in before the span's own letters, which then lie over it.
      if (span.underlined) underline(view, letters, at, end, y, span.style.fontSize, span.style.color);
      writeWords(view, letters, span, at, y);
    });
  }
}

function eachSpan(
  line: Line,
  x: number,
  { measure }: Letters,
  write: (span: Line['spans'][number], from: number, to: number) => void,
): void {
  for (const span of line.spans) {
    // The next span begins where this one ends, so `x` moves on even when `write` paints nothing.
    const end = x + measure.width(span.text, span.style);
    write(span, x, end);
    x = end;
  }
}

function underline(view: View, letters: Letters, left: number, right: number, y: number, size: number, color: string) {
  const { texture, white } = letters.blank;
  const paint = colorOf(color);
  const top = y - size * 0.12;
  // At least one pixel thick: at density 1, size 10 would give only 0.6.
  const bottom = top - Math.max(1 / letters.density, size * 0.06);
  view.use(texture);
  view.corner(left, bottom, white, white, paint);
  view.corner(right, bottom, white, white, paint);
  view.corner(right, top, white, white, paint);
  view.corner(left, top, white, white, paint);
}
