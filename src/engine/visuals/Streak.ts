import { Changed, type Point } from '#engine/Node';
import { Visual } from './Visual';

interface Trace extends Point {
  /** Seconds since the node was there. */
  age: number;
}

/** A tail of light behind a node that moves: falling rewards, thrown charms. */
export class Streak extends Visual {
  color = '#ffe9a0';
  /** Width at the node; it narrows to nothing. */
  width = 26;
  /** How long the node's way stays visible, in seconds of game time. */
  seconds = 0.35;

  /** Where the node was in the world, the newest first. */
  readonly traces: Trace[] = [];

  override onEnable(): void {
    this.traces.length = 0;
  }

  override lateUpdate(dt: number): void {
    const { traces, node } = this;
    const { x, y } = node.worldPosition;
    if (traces[0]?.x !== x || traces[0].y !== y) traces.unshift({ x, y, age: 0 });
    for (const trace of traces) trace.age += dt;
    while (traces.length > 0 && traces.at(-1)!.age > this.seconds) traces.pop();
    node.mark(Changed.Look);
  }
}
