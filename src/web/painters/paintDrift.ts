/*
 * Paints `drift.count` copies of one picture, each turned, scaled and faded as `drift.at` says for
 * the current time. Marking the node on each call asks for the next painting.
 */
import { Engine } from '#engine/Engine';
import { Changed } from '#engine/Node';
import type { Drift } from '#engine/visuals/Drift';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';
import { packed } from './colorOf';

export function paintDrift(view: View, drift: Drift, brushes: Brushes): void {
  // In the next picture they are somewhere else.
  drift.node.mark(Changed.Look);
  // The mark above comes first, so a picture without a piece is asked for again.
  const piece = brushes.piece(drift.picture);
  if (!piece) return;
  const { left, top } = boxOf(drift.node);
  const { width, height } = piece.info;
  const now = Engine.running.now / 1000;
  view.use(piece.sheet.texture);
  for (let i = 0; i < drift.count; i++) {
    const { x, y, angle, scale, opacity } = drift.at(i, now);
    const cos = scale * Math.cos((angle * Math.PI) / 180);
    const sin = scale * Math.sin((angle * Math.PI) / 180);
    const white = packed(255, 255, 255, Math.round(255 * opacity));
    // `y` counts downwards from the upper edge, so it is subtracted.
    view.part(cos * width, sin * width, -sin * height, cos * height, left + x, top - y, piece.around, piece.cut, white);
  }
}
