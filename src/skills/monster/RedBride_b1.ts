import { BattleManager } from '#battle/BattleManager';
import { happens } from '#battle/happens';
import { DarkCloud } from '#battle/shots/DarkCloud';
import { BuffType } from '#battle/states/BuffType';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { EnemySkillBase } from './EnemySkillBase';

/** The Sedan Bride sends a red wedding cloud after the hero, which may also take his energy. */
export class RedBride_b1 extends EnemySkillBase {
  protected override executeSkill(): boolean {
    this.enemy.anim.skill(() => this.onSkillEnd());
    this.skillSound();
    this.sendCloud();
    return true;
  }

  private sendCloud(): void {
    const { enemy, hero, skillData } = this;
    if (!hero) return;
    vell.pool.loadAndShow(
      `${Const.Prefab_BattleEffect}darkCloud`,
      BattleManager.level.bulletParent,
      node => {
        node.worldPosition = hero.node.worldPosition;
        node.getComponent(DarkCloud)!.init({
          interval: skillData.param1,
          bolts: skillData.param5,
          damage: enemy.battleProperty.attack,
          finalDamageRatio: enemy.calculateBulletDamage(skillData.param2),
          source: enemy,
          onStrike: struck => {
            if (happens(skillData.param3)) struck.addBuff(BuffType.SoulDevourer);
            this.sound('b1_j_jz');
          },
        });
      },
      () => vell.log.error('加载火焰特效失败'),
    );
  }
}
