import type { Node } from '#engine/Node';
import { Visual } from './Visual';

/** Cuts off everything below this node at the edges of its box, for the eye and for the finger. */
export class Mask extends Visual {
  override attachTo(node: Node): void {
    super.attachTo(node);
    node.clipsTouches = true;
  }
}
