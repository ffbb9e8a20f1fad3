import type { Node } from '#engine/Node';
import { vell } from '#frame/vell';

/**
 * Shows one child for each datum: children are used again by their place, made of the prefab where they are missing, and hidden
 * where there are too many. `bind` gives a child its datum.
 */
export function fillRows<T>(
  parent: Node,
  data: readonly T[],
  prefab: string,
  bind: (row: Node, datum: T, index: number) => void,
): void {
  data.forEach((datum, index) => {
    const row = parent.children[index] ?? parent.add(vell.res.makeNow(prefab)!);
    row.active = true;
    bind(row, datum, index);
  });
  for (const row of parent.children.slice(data.length)) row.active = false;
}
