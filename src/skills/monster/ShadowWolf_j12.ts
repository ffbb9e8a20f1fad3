import { BattleManager } from '#battle/BattleManager';
import { Ambush } from './Ambush';

/** How far from its prey it comes up, and how often it looks where that is, in seconds. */
const DISTANCE = 200;
const LOOK = 0.2;

/** The Ink Wolf melts, travels as a blot, and rises on the far side of its prey. */
export class ShadowWolf_j12 extends Ambush {
  private side: 1 | -1 = 1;

  protected override leave(): void {
    const { enemy } = this;
    enemy.anim.playOnceAnim('hide', () => {
      const way = (this.prey?.node.worldPosition.x ?? 0) - enemy.node.worldPosition.x;
      this.side = way < 0 ? -1 : 1;
      enemy.anim.switchAnimState('walk');
      enemy.schedule(this.aim, LOOK);
      this.aim();
    });
  }

  private readonly aim = (): void => {
    const { enemy, prey, side } = this;
    if (!prey) return;
    const { x, y } = prey.node.worldPosition;
    const goal = BattleManager.level.clampPosition({ x: x + side * DISTANCE, y }, enemy.getColliderRadius());
    enemy.mover.moveTo(goal, () => this.arrive());
  };

  /** The prey may have gone on meanwhile; then it does, too. */
  private arrive(): void {
    const { enemy, prey } = this;
    if (prey && enemy.computeDistanceToTarget(prey) > Math.max(DISTANCE, enemy.battleProperty.range)) return;
    enemy.unschedule(this.aim);
    this.takeAim();
    enemy.anim.playOnceAnim('show', () => this.onSkillEnd());
  }

  protected override comeBack(): void {
    this.enemy.unschedule(this.aim);
    this.enemy.mover.stop();
  }
}
