import { GeniusSkillBase } from './GeniusSkillBase';

/** His artifact's shots may finish off weakened demons. */
export class InstantKillLowHpEnemies extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1, effectValue2 } = this.skillData;
    this.role.setAttackLowHpKillEffect(effectValue2, effectValue1);
  }
}
