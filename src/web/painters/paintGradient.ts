/*
 * Turns neighbouring stops into quads across the width of the node's box; a single stop paints
 * nothing.
 */
import type { Gradient } from '#engine/visuals/Gradient';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';
import { colorOf } from './colorOf';

/** A band from each colour to the next; the graphics card blends between them. */
export function paintGradient(view: View, { node, stops }: Gradient, { letters }: Brushes): void {
  const { left, bottom, right, top } = boxOf(node);
  const { texture, white } = letters.blank;
  view.use(texture);
  for (let i = 1; i < stops.length; i++) {
    // `at` runs from 0 at the top to 1 at the bottom: in a box from 50 down to -50, 0.25 lies at
    // 25.
    const corner = (x: number, [at, color, opacity]: (typeof stops)[number]) =>
      view.corner(x, top + (bottom - top) * at, white, white, colorOf(color, opacity));
    corner(left, stops[i]);
    corner(right, stops[i]);
    corner(right, stops[i - 1]);
    corner(left, stops[i - 1]);
  }
}
