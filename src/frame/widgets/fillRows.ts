import type { Node } from '../../engine/Node';

/**
 * Shows one child for each datum: children are used again by their place, made where they are missing, and hidden where there
 * are too many. `bind` gives a child its datum.
 */
export function fillRows<T>(
  parent: Node,
  data: readonly T[],
  make: () => Node,
  bind: (row: Node, datum: T, index: number) => void,
): void {
  data.forEach((datum, index) => {
    const row = parent.children[index] ?? parent.add(make());
    row.active = true;
    bind(row, datum, index);
  });
  for (const row of parent.children.slice(data.length)) row.active = false;
}
