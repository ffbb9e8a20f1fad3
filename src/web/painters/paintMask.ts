/*
 * Clips the view to the node's box with the blank texture of the letters and adds no corners.
 */
import type { Mask } from '#engine/visuals/Mask';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';

export function paintMask(view: View, { node }: Mask, { letters }: Brushes): void {
  const { left, bottom, right, top } = boxOf(node);
  view.clip(letters.blank.texture, left, bottom, right, top);
}
