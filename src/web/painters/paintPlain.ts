/*
 * Paints a box of one colour with round corners, as up to nine quads that take their shape from a
 * disc made for this radius in pixels.
 */
import type { Plain } from '#engine/visuals/Plain';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';
import { colorOf } from './colorOf';

export function paintPlain(view: View, plain: Plain, { letters }: Brushes): void {
  const { left, bottom, right, top } = boxOf(plain.node);
  // A radius of 30 in a box of 100 by 20 becomes 10, so that opposite corners can't overlap.
  const radius = Math.min(plain.radius, (right - left) / 2, (top - bottom) / 2);
  const pixels = Math.round(radius * letters.density);
  const { page, x, y, width } = pixels > 0 ? letters.disc(pixels) : { page: letters.blank, x: 1, y: 1, width: 1 };
  const color = colorOf(plain.color);
  // The quarters of a circle in the corners, its middle drawn out between them.
  const xs = [left, left + radius, right - radius, right];
  const ys = [top, top - radius, bottom + radius, bottom];
  // Both middle cuts are the same, so the middle row and column stretch the centre of the disc.
  const cuts = [0, width / 2, width / 2, width];
  view.use(page.texture);
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      // With radius 0 only the middle quad is left.
      if (xs[column] === xs[column + 1] || ys[row] === ys[row + 1]) continue;
      const corner = (right: number, below: number) => {
        const u = (x + cuts[column + right]) / page.width;
        const v = (y + cuts[row + below]) / page.height;
        view.corner(xs[column + right], ys[row + below], u, v, color);
      };
      corner(0, 1);
      corner(1, 1);
      corner(1, 0);
      corner(0, 0);
    }
  }
}
