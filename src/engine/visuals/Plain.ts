import { Visual } from './Visual';

/** One colour in the node's box: shades behind popups, flashes, blank ground. */
export class Plain extends Visual {
  private paint = '#0a0620';
  private roundness = 0;

  get color(): string {
    return this.paint;
  }
  set color(color: string) {
    this.paint = color;
    this.redraw();
  }

  /** Radius of the corners. */
  get radius(): number {
    return this.roundness;
  }
  set radius(radius: number) {
    this.roundness = radius;
    this.redraw();
  }
}
