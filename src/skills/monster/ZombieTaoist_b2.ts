import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { EnemySkillBase } from './EnemySkillBase';

/** Seconds until his prayer is heard, which the blow ends. */
const PRAYER = 0.57;

/** The Stiff Abbot's flat palm: hard to dodge, it splits armour and pushes the hero back. */
export class ZombieTaoist_b2 extends EnemySkillBase {
  protected override executeSkill(): boolean {
    const { enemy } = this;
    this.takeAim();
    enemy.anim.skill(
      () => this.onSkillEnd(),
      () => this.strike(),
      false,
      hits => enemy.setAttackCount(hits),
    );
    this.skillSound(PRAYER);
    return true;
  }

  private strike(): void {
    const { enemy, hero, skillData } = this;
    const { targetRole: target } = enemy;
    if (!target || !enemy.isTargetInFrontAndInRange(target, enemy.battleProperty.range)) return;
    enemy.harmEffect(target.node.worldPosition, 'hitEffect_skill_b2');
    enemy.harmTarget(target, skillData.param1, true);
    if (target !== hero || hero.isDie || !happens(skillData.param2)) return;
    hero.addBuff(BuffType.RendArmor);
    hero.knockBack(skillData.param4);
  }
}
