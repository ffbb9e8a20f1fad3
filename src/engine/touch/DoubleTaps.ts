import type { Node, Point } from '#engine/Node';

/** Taps that follow each other within so many milliseconds and units of the world are one gesture. */
const TIME = 333;
const DISTANCE = 80;

interface Tap {
  point: Point;
  time: number;
}

/**
 * Who taps twice to close a window doesn't mean the button that stands there next. It doesn't matter how a window goes, nor when: only
 * whether it is still there at the second tap. What vanishes within a window (a brick, a row of a list) may be followed by the next at once.
 */
export class DoubleTaps {
  private presses: (Tap & { window: Node })[] = [];

  pressed(node: Node, tap: Tap): void {
    this.presses = this.presses.filter(press => tap.time - press.time <= TIME);
    this.presses.push({ ...tap, window: windowOf(node) });
  }

  /** Whether a tap was meant for a window that has gone. */
  isSecond({ point, time }: Tap): boolean {
    return this.presses.some(
      press => time - press.time <= TIME && isNear(press.point, point) && !press.window.activeInTree,
    );
  }
}

export const isNear = (a: Point, b: Point): boolean => Math.hypot(a.x - b.x, a.y - b.y) <= DISTANCE;

/** The smallest part around a node that covers the whole screen. */
function windowOf(node: Node): Node {
  const { width, height } = node.tree!.root;
  let part = node;
  while (part.parent && (part.width < width || part.height < height)) part = part.parent;
  return part;
}
