/*
 * Paints a glowing ribbon through the traces, narrower and fainter the older they are; it needs at
 * least two.
 */
import type { Streak } from '#engine/visuals/Streak';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { colorOf } from './colorOf';

export function paintStreak(view: View, { node, traces, seconds, width, color }: Streak, { letters }: Brushes): void {
  if (traces.length < 2) return;
  const { texture, white } = letters.blank;
  const points = traces.map(trace => node.toLocal(trace));
  const edges = points.map((point, i) => {
    // The neighbours on both sides give the direction; at either end the point itself stands in
    // for the missing one.
    const from = points[Math.max(0, i - 1)];
    const to = points[Math.min(points.length - 1, i + 1)];
    // Points in the same place would divide by zero.
    const length = Math.hypot(to.x - from.x, to.y - from.y) || 1;
    // An age of 0.5 in 2 seconds leaves 0.75 of width and opacity.
    const left = 1 - traces[i].age / seconds;
    const half = (width / 2) * left;
    const x = (-(to.y - from.y) / length) * half;
    const y = ((to.x - from.x) / length) * half;
    return { x0: point.x - x, y0: point.y - y, x1: point.x + x, y1: point.y + y, paint: colorOf(color, left) };
  });
  view.use(texture, true);
  for (let i = 1; i < edges.length; i++) {
    const near = edges[i - 1];
    const far = edges[i];
    view.corner(near.x0, near.y0, white, white, near.paint);
    view.corner(far.x0, far.y0, white, white, far.paint);
    view.corner(far.x1, far.y1, white, white, far.paint);
    view.corner(near.x1, near.y1, white, white, near.paint);
  }
}
