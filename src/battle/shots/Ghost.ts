import { arc } from '#battle/arc';
import { perGame } from '#engine/perGame';
import { vell } from '#frame/vell';
import { Bullet } from './Bullet';

/** How far it swings off the straight way: somewhere between the two. */
const HEIGHT = [80, 100] as const;

/** A will-o'-the-wisp: it starts small and slowly, swings below the straight way, the next one above it, and grows as it comes. */
export class Ghost extends Bullet {
  private elapsedTime = 0;
  private flightTime = 1;
  private height = 0;

  protected override onInit(): void {
    const { startPosition: from, target } = this;
    this.elapsedTime = 0;
    this.flightTime = Math.hypot(target.x - from.x, target.y - from.y) / this.moveSpeed;
    this.height = vell.random.getRandomFloat(...HEIGHT) * (isEven(this.node.name) ? -1 : 1);
  }

  override update(dt: number): void {
    if (!this.isMoving) return;
    this.elapsedTime += dt;
    if (this.elapsedTime >= this.flightTime) {
      this.spawnHitEffect();
      this.recycle();
      return;
    }
    const way = (this.elapsedTime / this.flightTime) ** 2;
    this.flyTo(arc(way, this.startPosition, this.target, this.height));
    this.node.scale = Math.min(1, way + 0.2);
  }
}

/** Whether an even number of shots of a kind came before this one, in all battles. */
function isEven(kind: string): boolean {
  const shots = perGame(isEven, () => new Map<string, number>());
  const before = shots.get(kind) ?? 0;
  shots.set(kind, before + 1);
  return before % 2 === 0;
}
