import { BattleManager } from '#battle/BattleManager';
import { CameraFollow, EYE_LEVEL } from '#battle/camera/CameraFollow';
import type { HeroRole } from '#battle/hero/HeroRole';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import { Level } from './Level';

/** From the ends of the level to where somebody may come down. */
const MARGIN = 80;
/** How far to the hero's right the boss comes down. */
const RESPECT = 600;

/** How far from the hero the demons of one side come down, and how many milliseconds go by until the next one. */
interface Side {
  distance: readonly number[];
  pause: readonly number[];
}

/** A level without a way through it: the hero begins in the middle, and demons fall from above to both sides of him. */
export abstract class FallingLevel extends Level {
  override setHeroRole(hero: HeroRole, onReady: () => void): void {
    super.setHeroRole(hero, onReady);
    const { x, y } = this.startPos.worldPosition;
    hero.node.worldPosition = { x, y };
    const camera = CameraFollow.instance;
    camera.setCameraBoundaries(this.leftBoundary.worldPosition.x, this.rightBoundary.worldPosition.x);
    camera.place = { x, y: y + EYE_LEVEL };
  }

  /** Answers how many seconds go by until the next one. */
  protected dropDemon(id: string, { distance: [near, far], pause: [least, most] }: Side, isRight: boolean): number {
    const distance = vell.random.getRandomInt(near, far + 1);
    void this.drop(id, isRight ? distance : -distance);
    return vell.random.getRandomFloat(least, most) / 1000;
  }

  spawnBoss(): void {
    void this.drop(this.boss, RESPECT);
  }

  private async drop(id: string, distance: number): Promise<void> {
    const { x } = this.heroRole!.node.worldPosition;
    const place = this.clampPosition({ x: x + distance, y: this.getGroundY() }, MARGIN);
    if (await this.spawnEnemy(place, id, EnemyAppearType.DropFromAbove)) return;
    // Nobody has to beat one who could not come.
    this.addEnemyCount(-1);
    BattleManager.instance.onBattleWin();
  }

  /** Nobody else falls, and no clock runs. */
  override interruptEnemyGeneration(): void {
    this.unscheduleAll();
  }
}
