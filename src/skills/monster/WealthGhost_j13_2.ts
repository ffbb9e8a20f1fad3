import type { Enemy_WealthGhost } from '#battle/enemies/Enemy_WealthGhost';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { vell } from '#frame/vell';
import { EnemySkillBase } from './EnemySkillBase';

/** Hurt, the Miser Ghost may run away a bit; some time after the first wound he runs for good. */
export class WealthGhost_j13_2 extends EnemySkillBase {
  declare enemy: Enemy_WealthGhost;
  private haste!: AdditionInfo;
  private isUnhurt = true;

  protected override onInit(): void {
    this.haste = new AdditionInfo(AdditionType.Speed, this.skillData.param2);
    this.enemy.setHpChangeCallback(() => this.hurt());
  }

  private hurt(): void {
    const { enemy, skillData } = this;
    if (enemy.isDie) return;
    if (this.isUnhurt) {
      this.isUnhurt = false;
      enemy.scheduleOnce(() => this.flee(true), skillData.param5);
    }
    if (vell.random.fraction() <= skillData.param1) this.flee(false);
  }

  private flee(isFinal: boolean): void {
    const { enemy, skillData } = this;
    if (enemy.isDie || enemy.isEscape) return;
    enemy.escape(this.haste, vell.random.getRandomInt(skillData.param3, skillData.param4 + 1), isFinal);
  }

  /** He never does it on purpose. */
  protected override executeSkill(): boolean {
    return false;
  }
}
