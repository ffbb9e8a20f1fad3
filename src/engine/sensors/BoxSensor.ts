/*
 * Turns a node's rectangle into four world corners, from which come both the bounds for the quick
 * test and the polygon for the exact one. Outline and bounds stay as they were until `measure`
 * runs again.
 */
import SAT from 'sat';
import { Sensor } from './Sensor';

/** A rectangle; actors wear one. */
export class BoxSensor extends Sensor {
  width = 100;
  height = 100;
  private readonly corners = [0, 1, 2, 3].map(side => new SAT.Vector(side === 1 || side === 2 ? 1 : 0, side >> 1));
  readonly outline = new SAT.Polygon(new SAT.Vector(), this.corners);

  /** Width in the world, whatever the node's scale. */
  get worldWidth(): number {
    const { a, b } = this.node.worldMatrix;
    return this.width * Math.hypot(a, b);
  }

  measure(): void {
    const { a, b, c, d, tx, ty } = this.node.worldMatrix;
    const { offset, bounds, corners } = this;
    const halfWidth = this.width / 2;
    const halfHeight = this.height / 2;
    bounds.left = bounds.bottom = Number.POSITIVE_INFINITY;
    bounds.right = bounds.top = Number.NEGATIVE_INFINITY;
    // A mirrored node would turn the outline round; the exact test wants it counter-clockwise.
    const mirrored = a * d - b * c < 0;
    for (let i = 0; i < 4; i++) {
      // Walking the sides backwards undoes the mirroring: at scale x -1 and width and height 100,
      // the corners run (50, 50), (-50, 50), (-50, -50), (50, -50), still counter-clockwise.
      const side = mirrored ? 3 - i : i;
      const x = offset.x + (side === 1 || side === 2 ? halfWidth : -halfWidth);
      const y = offset.y + (side >= 2 ? halfHeight : -halfHeight);
      const corner = corners[i];
      corner.x = a * x + c * y + tx;
      corner.y = b * x + d * y + ty;
      if (corner.x < bounds.left) bounds.left = corner.x;
      if (corner.x > bounds.right) bounds.right = corner.x;
      if (corner.y < bounds.bottom) bounds.bottom = corner.y;
      if (corner.y > bounds.top) bounds.top = corner.y;
    }
    // The polygon derives its edges and normals here; moving the corners alone would leave them
    // stale.
    this.outline.setPoints(corners);
  }
}
