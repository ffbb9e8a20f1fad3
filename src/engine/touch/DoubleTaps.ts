import type { Node, Point } from '#engine/Node';

/** Taps that follow each other within so many milliseconds and units of the world are one gesture. */
const TIME = 333;
const DISTANCE = 80;

interface Tap {
  point: Point;
  time: number;
}

/**
 * Two quick taps mean one window. Where the first has closed it or opened another, the second was not meant for what is there now. What
 * vanishes within a window (a brick, a row of a list) may be followed by the next at once.
 */
export class DoubleTaps {
  private presses: (Tap & { window: Node; isNews: boolean })[] = [];

  pressed(node: Node, tap: Tap): void {
    this.presses = this.presses.filter(press => isSoon(press, tap));
    this.presses.push({ ...tap, window: windowOf(node), isNews: leadsOn(node) });
  }

  /** Whether a tap that `taker` would get was meant for another window. News lead on to news. */
  isSecond(taker: Node, tap: Tap): boolean {
    const window = windowOf(taker);
    const isNews = leadsOn(taker);
    return this.presses.some(
      press =>
        isSoon(press, tap) && isNear(press.point, tap.point) && press.window !== window && !(press.isNews && isNews),
    );
  }
}

/** Clocks are also set back. */
const isSoon = (first: Tap, second: Tap): boolean => Math.abs(second.time - first.time) <= TIME;

export const isNear = (a: Point, b: Point): boolean => Math.hypot(a.x - b.x, a.y - b.y) <= DISTANCE;

const leadsOn = (node: Node): boolean => !!node.touchListeners?.some(listener => listener.leadsOn());

/** The smallest part around a node that covers the whole screen. */
function windowOf(node: Node): Node {
  const { width, height } = node.tree!.root;
  let part = node;
  while (part.parent && (part.width < width || part.height < height)) part = part.parent;
  return part;
}
