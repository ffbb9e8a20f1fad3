import { arc } from '#battle/arc';
import type { Point } from '#engine/Node';
import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';
import { Bullet } from './Bullet';

/** How far it swings off the straight way: somewhere between the two. */
const HEIGHT = [80, 100] as const;

/** A will-o'-the-wisp: it starts small and slowly, swings below the straight way, the next one above it, and grows as it comes. */
export class Ghost extends Bullet {
  /** Shots with the same one swing to both sides in turn; '' stands for the name of its node. */
  flag = '';

  private elapsedTime = 0;
  private flightTime = 1;
  private height = 0;

  protected override onInit(): void {
    const { startPosition: from, target } = this;
    this.elapsedTime = 0;
    this.flightTime = Math.hypot(target.x - from.x, target.y - from.y) / this.moveSpeed;
    this.flag ||= this.node.name;
    const isReverseY = Ghost.getAndIncrementFlagCount(this.flag) % 2 === 0;
    this.height = vell.random.getRandomFloat(...HEIGHT) * (isReverseY ? -1 : 1);
  }

  override update(dt: number): void {
    if (!this.isMoving) return;
    this.elapsedTime += dt;
    if (this.elapsedTime >= this.flightTime) {
      this.explode();
      return;
    }
    const way = (this.elapsedTime / this.flightTime) ** 2;
    this.flyTo(this.calculateParabolaPosition(way));
    this.node.scale = Math.min(1, way + 0.2);
  }

  calculateParabolaPosition(way: number): Point {
    return arc(way, this.startPosition, this.target, this.height);
  }

  explode(): void {
    this.spawnHitEffect();
    this.recycle();
  }

  /** How many shots came before this one, in all battles. */
  static getAndIncrementFlagCount(flag: string): number {
    const shots = perGame(Ghost, () => new Map<string, number>());
    const before = shots.get(flag) ?? 0;
    shots.set(flag, before + 1);
    return before;
  }
}
