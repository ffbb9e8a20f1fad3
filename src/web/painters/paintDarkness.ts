import type { Darkness } from '#engine/visuals/Darkness';
import type { Brushes } from '#web/Brushes';
import type { View } from '#web/view/View';
import { boxOf } from './boxOf';
import { colorOf } from './colorOf';

/** Degrees between two rays. */
const RAY = 7.5;

/** Rings around the light, each corner as dark as it is there; the graphics card blends between them. */
export function paintDarkness(view: View, darkness: Darkness, { letters }: Brushes): void {
  const { node, inner, outer, color, depth } = darkness;
  const { left, bottom, right, top } = boxOf(node);
  const { texture, white } = letters.blank;
  // Far enough out that every ray has left the box.
  const beyond = 4 * Math.hypot(right - left, top - bottom);
  const rings = [0, inner, outer, beyond];
  const corner = (angle: number, ring: number) => {
    const x = Math.cos((angle * Math.PI) / 180) * rings[ring];
    const y = Math.sin((angle * Math.PI) / 180) * rings[ring];
    const brightness = ring < 2 ? lit(darkness, angle) : 0;
    const paint = colorOf(color, depth * (1 - brightness));
    view.corner(Math.min(right, Math.max(left, x)), Math.min(top, Math.max(bottom, y)), white, white, paint);
  };
  view.use(texture);
  for (let angle = 0; angle < 360; angle += RAY) {
    for (let ring = 1; ring < rings.length; ring++) {
      corner(angle, ring - 1);
      corner(angle, ring);
      corner(angle + RAY, ring);
      corner(angle + RAY, ring - 1);
    }
  }
}

/** How much of the light goes in a direction. */
function lit({ cone }: Darkness, angle: number): number {
  if (!cone) return 1;
  const turned = Math.abs(((((angle - cone.direction) % 360) + 540) % 360) - 180);
  return Math.min(1, Math.max(0, (cone.outer - turned) / Math.max(0.01, cone.outer - cone.inner)));
}
