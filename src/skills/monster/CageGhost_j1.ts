import { BuffType } from '#battle/states/BuffType';
import { EnemySkillBase } from './EnemySkillBase';
import { SkillTriggerType } from './SkillTriggerType';

/** Badly hurt, the Birdcage Ghost breaks its cage open and strikes much faster, once in its life. */
export class CageGhost_j1 extends EnemySkillBase {
  private isFree = false;

  protected override onInit(): void {
    this.enemy.setHpChangeCallback((hp, maxHp) => {
      if (hp / maxHp < this.skillData.param1) this.trigger(SkillTriggerType.Passivity);
    });
  }

  protected override executeSkill(): boolean {
    if (this.isFree) return false;
    this.isFree = true;
    this.enemy.addBuff(BuffType.Rage);
    return true;
  }
}
