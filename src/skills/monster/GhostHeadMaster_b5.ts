import type { Bullet } from '#battle/shots/Bullet';
import { BulletInfo } from '#battle/shots/BulletInfo';
import { Skull } from '#battle/shots/Skull';
import { fill } from '#engine/fill';
import { Const } from '#frame/types/Const';
import { EnemySkillBase } from './EnemySkillBase';

/** How far his head flies, and how far past him when it comes back. */
const AHEAD = 600;
const BEHIND = 160;
/** It flies as high as his pupils' chests. */
const HEIGHT = 80;

/** The Headmaster throws his head, waits without it while it swings out and back, catches it and screws it on. */
export class GhostHeadMaster_b5 extends EnemySkillBase {
  private skull: Bullet | null = null;

  protected override executeSkill(): boolean {
    const { enemy } = this;
    enemy.setBodyguard(true);
    enemy.anim.playOnceAnim('attack2_1', () => {
      this.throwHead();
      enemy.anim.switchAnimState('attack2_2');
    });
    return true;
  }

  private throwHead(): void {
    const { enemy, skillData } = this;
    this.takeAim();
    const info = fill(new BulletInfo(enemy.battleProperty.attack, 800, AHEAD, 99), {
      hitSound: 'b5_j',
      hitRepel: skillData.param4,
      damageCorrection: enemy.calculateBulletDamage(skillData.param1, 3),
      isUnavoidable: true,
    });
    const { x, y } = enemy.node.worldPosition;
    const from = { x, y: y + HEIGHT };
    const aim = { x: x + AHEAD * enemy.forward, y: from.y };
    void enemy.spawnBullet(aim, from, info, `${Const.Prefab_Bullet}bullet_skull_b5`, skull => this.follow(skull));
  }

  private follow(skull: Bullet): void {
    if (this.enemy.anim.enemyAnimType !== 'attack2_2') {
      skull.recycle();
      return;
    }
    this.skull = skull;
    skull.setRecycleComplete(() => (this.skull = null));
    skull.setDamageComplete((_, target) => this.mayStun(target, this.skillData.param2));
    if (!(skull instanceof Skull)) return;
    skull.setAheadBehindDistance(AHEAD, BEHIND);
    skull.setLastFlipCallback(() => this.catchHead());
  }

  private catchHead(): void {
    const { anim } = this.enemy;
    anim.playOnceAnim('attack2_3', () => anim.playOnceAnim('attack2_4', () => this.onSkillEnd()));
  }

  override onSkillEnd(): void {
    this.skull?.recycle();
    super.onSkillEnd();
  }
}
