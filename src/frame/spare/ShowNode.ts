import { Component } from '#engine/Component';
import type { Size } from '#engine/Node';
import type { ItemCell } from './ItemCell';

/** A row of a `LoopList`. */
export class ShowNode extends Component {
  /** The place in the list where the row stands now; none while it waits to be used again. */
  cell: ItemCell | null = null;

  /** Called when the row has got a datum to show. */
  initShow(): void {}

  /** Called when the row leaves the view. */
  onRecircle(): void {}

  resize(size: Size, seconds = 0.3): void {
    this.cell?.resize(size, seconds);
  }
}
