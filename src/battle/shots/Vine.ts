import type { Point } from '#engine/Node';
import { Laser } from './Laser';

/** A vine that lashes out over the ground: it strikes once more than a beam, and something may grow where it ends. */
export class Vine extends Laser {
  /** When it has lashed out. */
  setVineEndCallback(onEnd: (place: Point) => void): void {
    this.setRecycleComplete(() => onEnd(this.getEffectGeneratePos()));
  }

  protected override startDamageLogic(): void {
    this.maxDamageCount++;
    super.startDamageLogic();
  }
}
