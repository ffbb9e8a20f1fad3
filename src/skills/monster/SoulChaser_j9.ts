import type { Point } from '#engine/Node';
import { vell } from '#frame/vell';
import { Ambush } from './Ambush';

/** How high he rises, and how far he lets himself down to have a look. */
const HEIGHT = 500;
const PEEK = 160;
/** Seconds of each part. */
const RISE = 3.5;
const LOOK = 2;
const TURN = 1.5;
const DESCENT = 2.5;

/** The Tall-Hat Bailiff rises out of sight, peeks down, and comes down behind the hero. */
export class SoulChaser_j9 extends Ambush {
  protected override leave(): void {
    const { enemy } = this;
    enemy.setBodyguard(true);
    enemy.anim.switchAnimState('walk2');
    enemy.carryTo({ y: this.ground + HEIGHT }, RISE, () => this.peek());
  }

  private peek(): void {
    const { y } = this.enemy.node.worldPosition;
    const goal = { x: this.behind(-75), y: y - PEEK - vell.random.getRandomFloat(0, 50) };
    this.float(goal, TURN, () => {
      this.enemy.anim.switchAnimState('idle');
      this.enemy.scheduleOnce(this.goUp, LOOK);
    });
  }

  private readonly goUp = (): void => {
    const { x, y } = this.enemy.node.worldPosition;
    this.float({ x, y: y + 250 }, TURN, () => {
      const goal = {
        x: this.behind(this.enemy.battleProperty.range),
        y: this.prey?.node.worldPosition.y ?? this.ground,
      };
      this.float(goal, DESCENT, () => this.onSkillEnd());
    });
  };

  /** The x that lies so far behind the hero; whoever else he hunts, he comes down on him. */
  private behind(way: number): number {
    const { hero, prey, enemy } = this;
    if (!prey) return enemy.node.worldPosition.x;
    const { x } = prey.node.worldPosition;
    return prey === hero ? x + (hero.orientation_left ? way : -way) : x;
  }

  /** He is above the place at once and floats down or up to it. */
  private float(goal: Point, seconds: number, next: () => void): void {
    const { enemy } = this;
    enemy.node.worldPosition = { x: goal.x, y: enemy.node.worldPosition.y };
    this.takeAim();
    enemy.anim.switchAnimState('walk');
    enemy.carryTo(goal, seconds, next);
  }

  protected override comeBack(): void {
    const { enemy } = this;
    enemy.unschedule(this.goUp);
    enemy.standStill();
    enemy.setBodyguard(false);
  }
}
