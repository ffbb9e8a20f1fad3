import { BattleManager } from '#battle/BattleManager';
import { EnemySkillBase } from './EnemySkillBase';

/** A demon leaves the fight for a while, where nobody can reach it, and comes back on the other side. */
export abstract class Ambush extends EnemySkillBase {
  /** It has been back long enough to leave again. */
  private isReady = true;

  protected abstract leave(): void;
  /** Also called when it never left. */
  protected abstract comeBack(): void;

  protected override executeSkill(): boolean {
    if (!this.isReady) return false;
    this.isReady = false;
    this.enemy.setVanish(true);
    this.leave();
    return true;
  }

  override onSkillEnd(): void {
    const { enemy } = this;
    this.comeBack();
    enemy.setVanish(false);
    this.isReady = false;
    enemy.scheduleOnce(this.rested, this.skillData.param1);
    super.onSkillEnd();
  }

  private readonly rested = (): void => {
    this.isReady = true;
  };

  protected get ground(): number {
    return BattleManager.level.getGroundY();
  }
}
