import type { Point } from '#engine/Node';

/** A point of a thrown thing's way: straight from one place to another, raised by `height` in the middle. */
export const arc = (ratio: number, from: Point, to: Point, height: number): Point => ({
  x: from.x + (to.x - from.x) * ratio,
  y: from.y + (to.y - from.y) * ratio + 4 * height * (ratio - ratio * ratio),
});
