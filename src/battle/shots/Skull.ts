import { Bullet } from './Bullet';

/** A head that was thrown: it flies out and back twice, past its owner, and hits everybody anew each time it comes by. */
export class Skull extends Bullet {
  private turnsLeft = 0;
  private ahead = 0;
  private behind = 0;
  private lastTurn: (() => void) | null = null;

  /** How far it goes to the front, and behind where it started. */
  setAheadBehindDistance(ahead: number, behind: number): void {
    this.ahead = ahead;
    this.behind = behind;
  }

  /** It comes home. */
  setLastFlipCallback(onTurn: () => void): void {
    this.lastTurn = onTurn;
  }

  protected override onInit(): void {
    this.turnsLeft = 4;
  }

  protected override checkRange(): void {
    const { turnsLeft, ahead, behind } = this;
    const way = turnsLeft === 4 ? ahead : turnsLeft === 0 ? behind : ahead + behind;
    if (this.traveledDistance >= way) this.turnRound();
  }

  private turnRound(): void {
    if (this.turnsLeft === 0) {
      this.recycle();
      return;
    }
    this.direction = { x: -this.direction.x, y: -this.direction.y };
    this.traveledDistance = 0;
    this.damagedTargets.clear();
    this.turn();
    if (--this.turnsLeft === 0) this.lastTurn?.();
  }
}
