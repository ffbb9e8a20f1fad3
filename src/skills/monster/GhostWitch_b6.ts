import type { BattleRole } from '#battle/BattleRole';
import type { MovementSound } from '#battle/MovementSound';
import type { Bullet } from '#battle/shots/Bullet';
import { Laser } from '#battle/shots/Laser';
import { BuffType } from '#battle/states/BuffType';
import { Const } from '#frame/types/Const';
import { EnemySkillBase } from './EnemySkillBase';

/** The beam hurts so often, every so many seconds. */
const GULPS = 6;
const GULP = 0.3;
/** How far ahead she pours when he has got behind her. */
const AHEAD = 400;

/** Granny No-Cure uncorks her gourd; whoever tastes it can't be healed for a while. */
export class GhostWitch_b6 extends EnemySkillBase {
  private beam: Bullet | null = null;
  private isPouring = false;
  /** Heard as long as she pours, which is longer than her movement's blow. */
  private gulps: MovementSound | null = null;

  protected override executeSkill(): boolean {
    const { enemy } = this;
    this.isPouring = true;
    this.takeAim();
    enemy.anim.skill(
      () => this.onSkillEnd(),
      () => this.pour(),
    );
    this.gulps = this.skillSound(1.5);
    return true;
  }

  private pour(): void {
    const { enemy, prey, skillData } = this;
    const aim = prey?.getColliderCenterWorldPos() ?? null;
    if (aim && !enemy.isTargetInFrontAndInRange(prey!, Number.POSITIVE_INFINITY)) {
      aim.x = enemy.firingPos.worldPosition.x + AHEAD * enemy.forward;
    }
    enemy.setAttackCount(GULPS);
    void enemy.shootBullet(aim, skillData.param1, {
      keepsAim: true,
      prefab: `${Const.Prefab_Bullet}bullet_ghostWitch_b6`,
      onDamage: (_, target) => this.taste(target),
      onSpawned: beam => this.hold(beam),
    });
  }

  private hold(beam: Bullet): void {
    if (!this.isPouring) {
      beam.recycle();
      return;
    }
    this.beam = beam;
    beam.info.isUnavoidable = true;
    beam.setRecycleComplete(() => (this.beam = null));
    if (beam instanceof Laser) beam.setDamageSettings(GULP, GULPS);
  }

  private taste(target: BattleRole): void {
    const { x, y } = target.getColliderCenterWorldPos();
    this.enemy.harmEffect({ x, y: y + 50 }, 'hitEffect_skill_b6');
    if (target === this.hero) this.hero.addBuff(BuffType.ProhibitionTreatment);
  }

  override onSkillEnd(): void {
    this.isPouring = false;
    this.gulps?.stop();
    this.beam?.recycle();
    super.onSkillEnd();
  }
}
