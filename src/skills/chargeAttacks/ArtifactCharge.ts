import type { HeroAnimType } from '#battle/hero/HeroAnimType';
import { showEffectOn } from '#battle/showEffect';
import type { Point } from '#engine/Node';
import { ChargeAttackSkillBace } from './ChargeAttackSkillBace';

/** What the charge attacks of all artifacts begin with: fire gathers in the hero's hands. */
export abstract class ArtifactCharge extends ChargeAttackSkillBace {
  /** `shoot` at every "attack" of the movement, with the point that he aimed at in the beginning. */
  protected gather(movement: HeroAnimType, shoot: (aim: Point) => void): void {
    const aim = this.aim();
    this.role.faceTo(aim);
    showEffectOn(this.role.node, 'gatherFire');
    this.play(
      movement,
      () => shoot(aim),
      hits => this.role.setAttackCount(hits),
    );
  }

  /** His target, or straight ahead when it has gone. */
  protected aim(): Point {
    const { targetEnemy, forward, bulletRange } = this.role;
    if (targetEnemy) return targetEnemy.getColliderCenterWorldPos();
    const { x, y } = this.role.getFiringPos();
    return { x: x + forward * bulletRange, y };
  }
}
