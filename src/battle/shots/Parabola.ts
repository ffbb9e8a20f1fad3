import { arc } from '#battle/arc';
import type { Point } from '#engine/Node';
import { Explode } from './Explode';

/** Seconds in the air, however far, and how high above the straight way. */
const FLIGHT = 0.5;
const HEIGHT = 80;

/** Something lobbed: it touches nobody on its way and bursts where it lands. */
export class Parabola extends Explode {
  private elapsedTime = 0;

  protected override onInit(): void {
    super.onInit();
    this.collider.enabled = false;
    this.elapsedTime = 0;
  }

  override update(dt: number): void {
    if (!this.isMoving) return;
    this.elapsedTime += dt;
    if (this.elapsedTime >= FLIGHT) this.explode();
    else this.flyTo(this.calculateParabolaPosition(this.elapsedTime / FLIGHT));
  }

  calculateParabolaPosition(way: number): Point {
    return arc(way, this.startPosition, this.target, HEIGHT);
  }
}
