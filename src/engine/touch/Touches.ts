import type { Node, Point } from '#engine/Node';
import { DoubleTaps, isNear } from './DoubleTaps';

/** A finger (or the mouse) on its way over the screen. */
export interface Touch {
  readonly phase: 'start' | 'move' | 'end' | 'cancel';
  /** Where it is in the world. */
  readonly point: Point;
  /** Where it began. */
  readonly origin: Point;
  /** Takes the touch away from everybody else who follows it: a list that begins to scroll under a button. */
  capture(): void;
}

export interface TouchListener {
  handler: (touch: Touch) => void;
  /** Whether it only sees the touch and lets it through to what lies below. */
  through: () => boolean;
  manners?: Manners;
}

/** How a control takes the second of two quick taps. */
export interface Manners {
  /** Also when the first one has closed another of its kind. */
  readonly leadsOn: boolean;
  /** Only when it has taken the first one, too. */
  readonly hesitates: boolean;
}

interface Followed {
  origin: Point;
  listeners: { node: Node; handler: (touch: Touch) => void }[];
  /** The second of two quick taps, of which only the first was meant. */
  isSpare: boolean;
}

const never = () => false;

/**
 * Finds out who is meant by a touch. Only nodes that listen take touches: the topmost one under the finger, and the nodes it
 * stands in. What lies below gets nothing, unless the topmost one lets touches through.
 */
export class Touches {
  private readonly followed = new Map<number, Followed>();
  private readonly doubleTaps = new DoubleTaps();
  /** Where and when the latest touch began or ended. */
  private latest = { point: { x: 0, y: 0 }, time: 0 };

  /** `now` is for touches that don't say when they happened. */
  constructor(
    private readonly root: Node,
    private readonly now: () => number,
  ) {}

  /** Called with every touch that begins on the node, until it ends. Answers how to stop listening. */
  listen(node: Node, handler: (touch: Touch) => void, through = never, manners?: Manners): () => void {
    const listener: TouchListener = { handler, through, manners };
    node.touchListeners = [...(node.touchListeners ?? []), listener];
    return () => {
      node.touchListeners = node.touchListeners!.filter(other => other !== listener);
    };
  }

  start(id: number, point: Point, time = this.now()): void {
    this.latest = { point, time };
    const targets = this.targets(point);
    const taker = targets.find(takesTouches);
    const isSpare = taker !== undefined && this.doubleTaps.isSecond(taker, this.latest);
    const listeners: Followed['listeners'] = [];
    for (const node of isSpare ? [] : targets) {
      for (const { handler } of node.touchListeners!) listeners.push({ node, handler });
    }
    this.followed.set(id, { origin: point, listeners, isSpare });
    this.tell(id, 'start', point);
  }

  move(id: number, point: Point): void {
    const followed = this.followed.get(id);
    // Who draws his finger over the screen means the list that he sees.
    if (followed?.isSpare && !isNear(followed.origin, point)) this.start(id, point);
    this.tell(id, 'move', point);
  }

  end(id: number, point: Point, time = this.now()): void {
    this.latest = { point, time };
    this.tell(id, 'end', point);
    this.followed.delete(id);
  }

  /** Told by a control that is about to answer a touch: its window may close by that, at once or later. */
  pressed(node: Node): void {
    this.doubleTaps.pressed(node, this.latest);
  }

  cancel(id: number): void {
    const followed = this.followed.get(id);
    if (followed) this.tell(id, 'cancel', followed.origin);
    this.followed.delete(id);
  }

  /** Who would take a touch here, the topmost first. */
  targets(point: Point): Node[] {
    const found: Node[] = [];
    this.search(this.root, point, found);
    return found;
  }

  private tell(id: number, phase: Touch['phase'], point: Point): void {
    const followed = this.followed.get(id);
    if (!followed) return;
    for (const listener of [...followed.listeners]) {
      if (!followed.listeners.includes(listener)) continue;
      const { handler, node } = listener;
      // A control that went away under the finger hears of nothing but the end of it.
      const seen = node.isValid && node.activeInTree ? phase : 'cancel';
      const capture = () => {
        const others = followed.listeners.filter(other => other !== listener);
        followed.listeners = [listener];
        for (const other of others) other.handler({ phase: 'cancel', point, origin: followed.origin, capture() {} });
      };
      handler({ phase: seen, point, origin: followed.origin, capture });
      if (seen === 'cancel') followed.listeners = followed.listeners.filter(other => other !== listener);
    }
  }

  /** Answers whether the touch was taken, so that nothing below gets it. */
  private search(node: Node, point: Point, found: Node[]): boolean {
    if (!node.active || (node.clipsTouches && !node.contains(point))) return false;
    for (const child of drawingOrder(node.children).reverse()) {
      if (!this.search(child, point, found)) continue;
      if (node.touchListeners?.length) found.push(node);
      return true;
    }
    if (!node.touchListeners?.length || !node.contains(point)) return false;
    found.push(node);
    return takesTouches(node);
  }
}

/** Whether it keeps them from what lies below. */
const takesTouches = (node: Node): boolean => node.touchListeners!.some(listener => !listener.through());

/** Siblings from back to front. */
export const drawingOrder = (siblings: readonly Node[]): Node[] =>
  [...siblings].sort((a, b) => a.priority - b.priority);
