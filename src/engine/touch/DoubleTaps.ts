import type { Node, Point } from '#engine/Node';
import type { Manners } from './Touches';

/** Taps that follow each other within so many milliseconds and units of the world are one gesture. */
const TIME = 333;
const DISTANCE = 80;
/** Milliseconds in which somebody who taps on and on doesn't see what his first tap has brought him. */
const BLIND = 500;

interface Tap {
  point: Point;
  time: number;
}

interface Press extends Tap {
  node: Node;
  window: Node;
  /** When the player has tapped last, without a pause since. */
  latest: number;
}

/**
 * Two quick taps mean one window. Where the first has closed it or opened another, the second was not meant for what is there now. What
 * vanishes within a window (a brick, a row of a list) may be followed by the next at once, unless that takes something away, and news by
 * news.
 */
export class DoubleTaps {
  private presses: Press[] = [];

  pressed(node: Node, tap: Tap): void {
    this.presses = this.presses.filter(press => isSoon(press, tap));
    this.presses.push({ ...tap, node, window: windowOf(node), latest: tap.time });
  }

  /** Whether a tap that `taker` would get was meant for something else. Such a tap may prolong the gesture, for a while. */
  isSecond(taker: Node, tap: Tap): boolean {
    const window = windowOf(taker);
    const isNews = has(taker, 'leadsOn');
    const isDear = has(taker, 'hesitates');
    const isOther = (press: Press) => press.window !== window || (isDear && press.node !== taker);
    // News cover the screen: whoever taps anywhere meant what they have just covered.
    const meant = this.presses.filter(
      press =>
        isSoon(press, tap) &&
        (isNews || isNear(press.point, tap.point)) &&
        isOther(press) &&
        !(isNews && has(press.node, 'leadsOn')),
    );
    // Whoever taps on and on sees neither what he is told nor what he would pay.
    if (isNews || isDear) for (const press of meant) if (tap.time - press.time < BLIND) press.latest = tap.time;
    return meant.length > 0;
  }
}

/** Clocks are also set back. */
const isSoon = ({ latest }: Press, { time }: Tap): boolean => Math.abs(time - latest) <= TIME;

export const isNear = (a: Point, b: Point): boolean => Math.hypot(a.x - b.x, a.y - b.y) <= DISTANCE;

const has = (node: Node, manner: keyof Manners): boolean =>
  !!node.touchListeners?.some(({ manners }) => manners?.[manner]);

/** The smallest part around a node that covers the whole screen. */
function windowOf(node: Node): Node {
  const { width, height } = node.tree!.root;
  let part = node;
  while (part.parent && (part.width < width || part.height < height)) part = part.parent;
  return part;
}
