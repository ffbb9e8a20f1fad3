import { Component } from '#engine/Component';
import type { Node, Size } from '#engine/Node';
import type { ItemCell } from './ItemCell';
import { RenderAlternative } from './RenderAlternative';

/** A row of a `LoopList`. */
export class ShowNode extends Component {
  /** The place in the list where the row stands now; none while it waits to be used again. */
  cell: ItemCell | null = null;
  private renderLayer: Node | null = null;

  /** Called when the row has got a datum to show. */
  initShow(): void {}

  /** Lets everything below the row that has a `RenderAlternative` be drawn in a layer of the list, in the order of the row. */
  initRenders(layer: Node | null): void {
    if (!layer || layer === this.renderLayer) return;
    this.renderLayer = layer;
    const send = (node: Node, place: number, step: number) =>
      node.children.forEach((child, i) => {
        const drawn = child.getComponent(RenderAlternative);
        const order = place + i * step;
        if (drawn) {
          drawn.sIndex = order;
          drawn.init(layer);
        }
        send(child, order, step / 10);
      });
    send(this.node, 0, 1);
  }

  /** Called when the row leaves the view. */
  onRecircle(): void {}

  resize(size: Size, seconds = 0.3): void {
    this.cell?.resize(size, seconds);
  }
}
