import { GeniusSkillBase } from './GeniusSkillBase';

/** Some of his artifact's shots push back. */
export class ArtifactKnockbackEffect extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1, effectValue2 } = this.skillData;
    this.role.setRangedKnockBackEffect(effectValue2, effectValue1);
  }
}
