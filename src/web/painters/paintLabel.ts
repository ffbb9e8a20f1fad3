import type { Label } from '../../engine/visuals/Label';
import type { Brushes } from '../Brushes';
import type { View } from '../view/View';
import { boxOf } from './boxOf';
import { writeLine } from './writeLine';

/** The middle of a letter lies this part of its size above the line on which it stands. */
export const MIDDLE = 0.36;

export function paintLabel(view: View, label: Label, { letters }: Brushes): void {
  const { left, right, top } = boxOf(label.node);
  const { texts, fontSize } = label.lines;
  const { font, color, outline, gradient, align } = label;
  const style = { font, color, outline, gradient, fontSize };
  const step = fontSize * label.lineHeight;
  const side = { left, center: (left + right) / 2, right }[align];
  view.crisp = true;
  const write = (part: 'outline' | 'letters') =>
    texts.forEach((text, i) => {
      const line = top - (i + 0.5) * step - MIDDLE * fontSize;
      writeLine(view, letters, { text, style, x: side, y: line, align, part });
    });
  // Outlines lie below the letters of all lines.
  if (outline) write('outline');
  write('letters');
}
