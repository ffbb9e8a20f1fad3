import type { Node } from '#engine/Node';
import type { Box } from '#web/sheets/Piece';

/** The sides of a node's box, from its origin. */
export function boxOf({ width, height, anchor }: Node): Box {
  const left = -anchor.x * width;
  const bottom = -anchor.y * height;
  return { left, bottom, right: left + width, top: bottom + height };
}
