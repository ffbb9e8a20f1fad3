import { EnemyStateType } from '#battle/enemies/enemyKinds';
import { happens } from '#battle/happens';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Whoever has lost his footing may stay down longer with each blow. */
export class ExtendBreakDuration extends GeniusSkillBase {
  protected override onInit(): void {
    const { effectValue1, effectValue2, effectValue3 } = this.skillData;
    this.role.setMeleeDamageCallback(enemy => {
      if (enemy.state === EnemyStateType.down && happens(effectValue1))
        enemy.addToughnessTime(effectValue2, effectValue3);
    });
  }
}
