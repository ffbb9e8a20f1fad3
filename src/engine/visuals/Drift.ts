import type { Point } from '#engine/Node';
import { Visual } from './Visual';

/** One of the small pictures at a moment; it turns around its middle. */
interface Mote extends Point {
  angle: number;
  scale: number;
  opacity: number;
}

/**
 * Small pictures that move by themselves: rain, sparks, paper in the wind. They have neither steps nor a memory: whoever draws them asks
 * where they are by now, and where nobody looks they are nowhere.
 */
export class Drift extends Visual {
  picture = '';
  count = 1;
  /** Where they set out: points or areas in the node's box, from its upper left corner. */
  from: readonly (readonly [x: number, y: number, width?: number, height?: number])[] = [[0, 0]];
  /** How far they go to the right and down, how long that takes, and what part of it they need to appear and to vanish. */
  way: readonly [right: number, down: number] = [0, 0];
  seconds = 5;
  fade = 0.2;
  /** Meanwhile they swing so many times, by so many units and degrees to both sides. */
  swings = 1;
  sway = 0;
  turn = 0;
  /** Size at the beginning and at the end. */
  grow: readonly [from: number, to: number] = [1, 1];

  override get assets(): readonly string[] {
    return [this.picture];
  }

  /** Whoever leaves the box at one side comes back at the other, as strips of scenery repeat themselves. */
  at(i: number, now: number): Mote {
    const { count, from, way, seconds, fade, grow } = this;
    const rounds = now / seconds + i / count;
    const done = rounds % 1;
    const start = Math.floor(rounds) * count + i;
    const [left, top, width = 0, height = 0] = from[i % from.length];
    // Everywhere some, and yet in no row.
    const across = (i * 0.618 + (2 * scattered(start)) / count) % 1;
    const swing = Math.sin(2 * Math.PI * (done * this.swings + scattered(i)));
    const x = left + width * across + way[0] * done + this.sway * swing;
    return {
      x: x - this.node.width * Math.floor(x / this.node.width),
      y: top + height * scattered(start + 0.5) + way[1] * done,
      angle: this.turn * swing,
      scale: grow[0] + (grow[1] - grow[0]) * done,
      opacity: fade === 0 ? 1 : Math.min(1, done / fade, (1 - done) / fade),
    };
  }
}

/** From 0 to 1: looks like chance, but is always the same for the same number. */
function scattered(n: number): number {
  const wild = Math.sin(n) * 43758.5453;
  return wild - Math.floor(wild);
}
