import { BattleManager } from '#battle/BattleManager';
import { BattleRole } from '#battle/BattleRole';
import { PriorityControl } from '#battle/PriorityControl';
import type { Point } from '#engine/Node';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { tween } from '#engine/time/Tweens';
import { Aside } from '#engine/visuals/Aside';
import { HeroState } from '#frame/types/battleKinds';

/** Whoever stands so close to the one that the hero strikes at makes room for it. */
const CROWD = 50;
/** To its sides and a little farther away. */
const LANES: readonly Point[] = [
  { x: -36, y: 2 },
  { x: 36, y: 8 },
  { x: 0, y: 14 },
  { x: -20, y: 11 },
  { x: 22, y: 5 },
];
const HERE: Point = { x: 0, y: 0 };

/**
 * Many demons fight on one spot, and yet everybody shall see whom the hero strikes at: that one stands in front and is seen where it is,
 * the others beside it and behind it. For the rules nobody moves.
 */
export class Lane extends Aside {
  private lane = HERE;
  private goal: Point | null = null;

  /** For a new life; those who come one after another get different ones. Taller ones stand farther away, where they hide nobody. */
  take(index: number): void {
    const { x, y } = LANES[index % LANES.length];
    this.lane = { x, y: y + this.getComponent(BoxSensor)!.height / 25 };
    this.getComponent(PriorityControl)!.offsetY = this.lane.y;
    this.aside = HERE;
    this.goal = null;
  }

  /** Whoever has fallen stays where he lies. */
  override lateUpdate(): void {
    if (this.getComponent(BattleRole)!.isDie) return;
    const hero = BattleManager.instance.level?.heroRole;
    // As long as he only looks at them, he may turn from one to another and back in every step.
    if (hero?.state !== HeroState.Attack || !hero.targetEnemy) return;
    const { node } = hero.targetEnemy;
    const isClose = Math.abs(node.worldPosition.x - this.node.worldPosition.x) < CROWD;
    if (node === this.node) this.stepTo(HERE);
    else if (isClose || this.goal === HERE) this.stepTo(this.lane);
  }

  private stepTo(goal: Point): void {
    if (goal === this.goal) return;
    this.goal = goal;
    // However high it flies.
    this.getComponent(PriorityControl)!.updatePriority(BattleManager.level.getGroundY() + goal.y);
    tween(this as Lane)
      .to(0.15, { aside: goal })
      .start();
  }
}
