/*
 * Shifts the view by `aside`, through the negated pivot, adding no corners.
 */
import type { Aside } from '#engine/visuals/Aside';
import type { View } from '#web/view/View';

export function paintAside(view: View, { aside }: Aside): void {
  view.pivot.set(-aside.x, -aside.y);
}
