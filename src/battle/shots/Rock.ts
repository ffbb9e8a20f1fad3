import { Bullet } from './Bullet';

/** Units a second. */
const FALL = 800;

/** Something heavy: thrown forwards, it falls to the ground and rolls on through everybody. */
export class Rock extends Bullet {
  private height = 0;

  /** The height of the ground. */
  setHeight(height: number): void {
    this.height = height;
  }

  protected override move(dt: number): void {
    const { x, y } = this.node.worldPosition;
    const way = this.moveSpeed * dt;
    const next = Math.max(this.height, y - FALL * dt);
    const side = this.direction.x < 0 ? -1 : 1;
    this.node.worldPosition = { x: x + side * way, y: next };
    this.traveledDistance += Math.hypot(way, next - y);
  }
}
