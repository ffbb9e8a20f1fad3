import { Bullet } from './Bullet';

/** A head that was thrown: it flies out and back twice, past its owner, and hits everybody anew each time it comes by. */
export class Skull extends Bullet {
  /** Turns that are left. */
  private count = 0;
  private aheadDistance = 0;
  private behindDistance = 0;
  private lastFlipCallback: (() => void) | null = null;

  /** How far it goes to the front, and behind where it started. */
  setAheadBehindDistance(ahead: number, behind: number): void {
    this.aheadDistance = ahead;
    this.behindDistance = behind;
  }

  /** It comes home. */
  setLastFlipCallback(onTurn: () => void): void {
    this.lastFlipCallback = onTurn;
  }

  protected override onInit(): void {
    this.count = 4;
  }

  protected override checkRange(): void {
    const { count, aheadDistance, behindDistance } = this;
    const way = count === 4 ? aheadDistance : count === 0 ? behindDistance : aheadDistance + behindDistance;
    if (this.traveledDistance >= way) this.onOutOfRange();
  }

  /** It turns round, or has come home. */
  protected override onOutOfRange(): void {
    if (this.count === 0) {
      this.recycle();
      return;
    }
    this.direction = { x: -this.direction.x, y: -this.direction.y };
    this.traveledDistance = 0;
    this.damagedTargets.clear();
    this.turn();
    if (--this.count === 0) this.lastFlipCallback?.();
  }
}
