import { Changed, type Node } from '#engine/Node';
import type { Tree } from '#engine/Tree';
import { drawingOrder } from '#engine/touch/Touches';
import type { Brushes } from './Brushes';
import { painterOf } from './painters/painters';
import { View } from './view/View';

/** Shows the tree: keeps one view for each node and brings up to date what has changed since the last picture. */
export class Mirror {
  private readonly views = new WeakMap<Node, View>();
  /** Counts how often everything had to be painted anew; parts that were away meanwhile are behind. */
  private edition = 0;

  constructor(
    private readonly tree: Tree,
    private readonly brushes: Brushes,
  ) {
    tree.changed = [...tree.root.walk()];
  }

  get root(): View {
    return this.viewOf(this.tree.root);
  }

  update(): void {
    const { changed } = this.tree;
    this.tree.changed = [];
    for (const node of changed!) {
      // A node that left the tree keeps its marks, and the tree tells of it again when it comes back.
      if (node.tree === this.tree && node.changes !== 0) this.show(node);
    }
  }

  /** Paints everything on the screen anew: letters have another size or another font. */
  repaint(): void {
    this.edition++;
    markAll(this.tree.root);
  }

  private show(node: Node): void {
    const { changes } = node;
    node.changes = 0;
    const view = this.viewOf(node);
    if (changes & Changed.Place) this.place(node, view);
    if (changes & Changed.Look) this.paint(node, view);
    if (changes & Changed.Children) this.arrange(node, view);
  }

  private viewOf(node: Node): View {
    let view = this.views.get(node);
    if (!view) this.views.set(node, (view = new View()));
    return view;
  }

  private place(node: Node, view: View): void {
    view.position.set(node.x, node.y);
    view.scale.set(node.scaleX, node.scaleY);
    view.angle = node.angle;
    view.visible = node.active;
    view.alpha = node.opacity / 255;
    view.paint = node.tint;
    this.shade(node, view, node.parent ? this.viewOf(node.parent).grey : false);
  }

  /** Grey goes down the tree. */
  private shade(node: Node, view: View, isParentGrey: boolean): void {
    const grey = isParentGrey || node.grey;
    if (grey === view.grey) return;
    view.grey = grey;
    for (const child of node.children) this.shade(child, this.viewOf(child), grey);
  }

  private paint(node: Node, view: View): void {
    view.begin();
    for (const component of node.components) {
      if (component.enabled) painterOf(component.constructor)?.(view, component, this.brushes);
    }
    view.end();
  }

  private arrange(node: Node, view: View): void {
    const nodes = drawingOrder(node.children);
    const order = nodes.map(child => this.viewOf(child));
    nodes.forEach((child, i) => {
      if (order[i].parent === view) return;
      view.addChild(order[i]);
      this.shade(child, order[i], view.grey);
      if (order[i].edition !== this.edition) markAll(child);
      order[i].edition = this.edition;
    });
    view.showOnly(order);
  }
}

function markAll(part: Node): void {
  for (const node of part.walk()) node.mark(Changed.Look);
}
