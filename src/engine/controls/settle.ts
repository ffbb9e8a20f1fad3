import type { Tree } from '#engine/Tree';
import { Align } from './Align';
import { Layout } from './Layout';

/** One layout may change the size that another one looks at; deeper nests than this settle in the next step. */
const ROUNDS = 4;

/** Brings alignments and layouts up to date with what changed in this step. */
export function settle(tree: Tree): void {
  const { resized, rearranged } = tree;
  for (let round = 0; round < ROUNDS && resized.size + rearranged.size > 0; round++) {
    const sizes = [...resized];
    resized.clear();
    for (const node of sizes) {
      for (const child of node.children) child.getComponent(Align)?.refresh();
      node.getComponent(Align)?.refresh();
      if (node.parent) rearranged.add(node.parent);
      rearranged.add(node);
    }
    const lists = [...rearranged];
    rearranged.clear();
    for (const node of lists)
      if (node.isValid) for (const layout of node.getComponents(Layout)) if (layout.enabled) layout.arrange();
  }
}
