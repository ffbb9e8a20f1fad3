import type { Point } from '#engine/Node';

/** The unit vector from one point to another; none when they are the same. */
export function heading(from: Point, to: Point): Point {
  const x = to.x - from.x;
  const y = to.y - from.y;
  const way = Math.hypot(x, y) || 1;
  return { x: x / way, y: y / way };
}
