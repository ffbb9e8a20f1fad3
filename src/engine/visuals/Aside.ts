import type { Point } from '#engine/Node';
import { Visual } from './Visual';

/** Shows its node, with all that is on it, beside its place. Whoever asks where something is hears the true place. */
export class Aside extends Visual {
  private way: Readonly<Point> = { x: 0, y: 0 };

  /** From the true place to where it is seen. */
  get aside(): Readonly<Point> {
    return this.way;
  }
  set aside(way: Readonly<Point>) {
    this.way = way;
    this.redraw();
  }
}
