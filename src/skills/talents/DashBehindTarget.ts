import type { EnemyRole } from '#battle/enemies/EnemyRole';
import { Crash } from '#battle/shots/Crash';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { GeniusSkillBase } from './GeniusSkillBase';

/** Seconds until he leaps, and that the disc behind him outlasts the last step. */
const RUN_UP = 0.4;
const AFTERGLOW = 0.5;

/** Deadly Raid: every so many attacks he cuts through everybody up to behind his target, strikes it and steps away. */
export class DashBehindTarget extends GeniusSkillBase {
  private attackCount = 0;

  protected override onInit(): void {
    this.role.setAttackCallback(() => this.count());
  }

  private count(): void {
    this.attackCount = (this.attackCount + 1) % this.skillData.effectValue1;
    this.buffItem?.udpateText(`${this.attackCount}`);
    if (this.attackCount > 0) return;
    const target = this.role.targetEnemy;
    this.scheduleOnce(() => this.sweep(), RUN_UP);
    this.role.dashForward(() => this.strike(target));
  }

  private sweep(): void {
    this.playSound('genius_5');
    const { role } = this;
    const { effectValue2, effectValue6 } = this.skillData;
    const damage = role.battleProperty.attack * role.getTotalDamageAddition(effectValue2, false);
    vell.pool.loadAndShow(`${Const.Prefab_BattleEffect}deadlyAssault`, role.node, node => {
      node.position = { x: 35 * role.forward, y: 122 };
      node.scaleX = role.forward;
      node.getComponent(Crash)!.init(role.collider.group, damage, -1, role, effectValue6);
    });
  }

  /** He may find nobody there any more. */
  private strike(target: EnemyRole | null): void {
    const { role } = this;
    if (!target || target.isDie) {
      role.idle();
      return;
    }
    role.mover.stop();
    role.switchMeleeWeapon();
    role.faceTo(target.node.worldPosition);
    role.addEffect('taiJi', null, role.back);
    const movement = role.meleeMoves.normal;
    let hits = 1;
    role.anim.playAttackAnim(
      movement,
      () => this.step(this.skillData.effectValue3),
      () => {
        if (!role.isTargetInFrontAndInRange(target)) {
          vell.log.info('目标不在前方攻击范围内，取消伤害');
          return;
        }
        role.blow(target, this.skillData.effectValue2, role.getToughnessPierce(movement), { share: 1 / hits });
      },
      count => {
        hits = count;
      },
    );
  }

  private step(left: number): void {
    const { role } = this;
    if (left > 0) {
      role.dodge(role.dodgeDistance, () => this.step(left - 1));
      return;
    }
    role.idle();
    this.scheduleOnce(() => role.cancelEffect('taiJi'), AFTERGLOW);
  }
}
