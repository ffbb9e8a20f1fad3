/*
 * Carries the circle's middle and radius into the world, then derives the bounds from them.
 */
import SAT from 'sat';
import { Sensor } from './Sensor';

/** A circle; blasts set its radius when they go off. */
export class CircleSensor extends Sensor {
  radius = 50;
  readonly outline = new SAT.Circle(new SAT.Vector(), 50);

  measure(): void {
    const matrix = this.node.worldMatrix;
    const { x, y } = matrix.apply(this.offset);
    // Only the node's x axis sets the size: radius 50 at scale x 2 gives 100, whatever scale y is.
    const radius = this.radius * Math.hypot(matrix.a, matrix.b);
    this.outline.pos.x = x;
    this.outline.pos.y = y;
    this.outline.r = radius;
    this.bounds.left = x - radius;
    this.bounds.right = x + radius;
    this.bounds.bottom = y - radius;
    this.bounds.top = y + radius;
  }
}
