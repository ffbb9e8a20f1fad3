import { BattleManager } from '#battle/BattleManager';
import { BulletInfo } from '#battle/shots/BulletInfo';
import { Rock } from '#battle/shots/Rock';
import { fill } from '#engine/fill';
import { Const } from '#frame/types/Const';
import { EnemySkillBase } from './EnemySkillBase';

/** The Millstone Giant throws his top stone, which rolls on through everybody. */
export class GiantRockSlave_j5 extends EnemySkillBase {
  protected override executeSkill(): boolean {
    const { enemy } = this;
    this.takeAim();
    enemy.anim.skill(
      () => this.onSkillEnd(),
      () => this.throwStone(),
    );
    this.skillSound(1);
    return true;
  }

  private throwStone(): void {
    const { enemy, skillData } = this;
    const info = fill(new BulletInfo(enemy.battleProperty.attack, 400, 1080, 99), {
      hitRepel: skillData.param4,
      damageCorrection: enemy.calculateBulletDamage(skillData.param1),
    });
    const { x, y } = enemy.node.worldPosition;
    const from = enemy.firingPos.worldPosition;
    const aim = { x: x + 300 * enemy.forward, y };
    void enemy.spawnBullet(aim, { x: from.x, y: from.y - 50 }, info, `${Const.Prefab_Bullet}bullet_rock_j5`, stone => {
      if (stone instanceof Rock) stone.setHeight(BattleManager.level.getGroundY());
      stone.setDamageComplete((_, target) => this.mayStun(target, skillData.param2));
    });
  }
}
