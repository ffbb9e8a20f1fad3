import { BattleRole } from '#battle/BattleRole';
import type { Enemy_GhostDoll } from '#battle/enemies/Enemy_GhostDoll';
import { happens } from '#battle/happens';
import { BuffType } from '#battle/states/BuffType';
import { EnemySkillBase } from './EnemySkillBase';
import { ram } from './ram';

/** Seconds in which it crouches, and in which it is through. */
const CROUCH = 0.35;
const DASH = 0.3;

/** Once in its life the Nuo Mask Doll leaps right through whoever it is afraid of, and loses its mask. */
export class GhostDoll_d7 extends EnemySkillBase {
  declare enemy: Enemy_GhostDoll;

  protected override executeSkill(): boolean {
    const { enemy } = this;
    this.takeAim();
    enemy.anim.skill(() => this.onSkillEnd());
    enemy.setBodyguard(true);
    enemy.scheduleOnce(this.dash, CROUCH);
    return true;
  }

  private readonly dash = (): void => {
    const { enemy, prey, skillData } = this;
    this.skillSound();
    if (!prey) return;
    this.takeAim();
    enemy.skillBoxCollider.onBegin = (_, { node }) => {
      const role = node.getComponent(BattleRole);
      if (role && role !== enemy && !role.isDie) this.hit(role);
    };
    enemy.skillBoxCollider.node.active = true;
    const { x } = enemy.node.worldPosition;
    enemy.carryTo({ x: x + enemy.forward * skillData.param4 }, DASH, () => {});
  };

  private hit(role: BattleRole): void {
    ram(this.enemy, role);
    if (!happens(this.skillData.param2)) return;
    if (role.isEnemy()) role.addBuff(BuffType.Dizziness);
    else if (role === this.hero) this.hero.addBuff(BuffType.Dizziness);
  }

  override onSkillEnd(): void {
    const { enemy } = this;
    enemy.unschedule(this.dash);
    enemy.standStill();
    enemy.skillBoxCollider.node.active = false;
    enemy.setWerMask(false);
    enemy.setBodyguard(false);
    super.onSkillEnd();
  }
}
