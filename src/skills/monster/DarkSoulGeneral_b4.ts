import type { BattleRole } from '#battle/BattleRole';
import { happens } from '#battle/happens';
import { Const } from '#frame/types/Const';
import { EnemySkillBase } from './EnemySkillBase';
import { layFire } from './layFire';

/** The fireball that sets the ground alight, and all after it. */
const SPARK = 3;

/** The Ox-Demon General shakes fireballs out of his burning mane. */
export class DarkSoulGeneral_b4 extends EnemySkillBase {
  private canBurn = false;
  private hits = 0;

  protected override executeSkill(): boolean {
    const { enemy } = this;
    this.takeAim();
    this.hits = 0;
    this.canBurn = happens(this.skillData.param2);
    enemy.anim.skill(
      () => this.onSkillEnd(),
      () => this.shoot(),
    );
    this.skillSound();
    return true;
  }

  private shoot(): void {
    const { enemy, prey, skillData } = this;
    void enemy.shootBullet(prey?.getColliderCenterWorldPos() ?? null, skillData.param1, {
      prefab: `${Const.Prefab_Bullet}bullet_enemy_b4`,
      hitSound: 'b4_j_jz',
      onDamage: (_, target) => this.hit(target),
      onSpawned: ({ info }) => (info.isUnavoidable = true),
    });
  }

  private hit(target: BattleRole): void {
    if (target.isDie || !this.canBurn) return;
    if (++this.hits >= SPARK) layFire(this.enemy, target, 'fire_b4');
  }
}
