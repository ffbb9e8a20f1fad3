import { BattleManager } from '#battle/BattleManager';
import { CameraFollow } from '#battle/camera/CameraFollow';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import type { HeroAnimType } from '#battle/hero/HeroAnimType';
import type { HeroRole } from '#battle/hero/HeroRole';
import { showEffect } from '#battle/showEffect';
import { tween } from '#engine/time/Tweens';
import { StringExtension } from '#frame/util/StringExtension';
import { vell } from '#frame/vell';
import { HeroAbility } from '#skills/HeroAbility';
import type { genius_wq_info } from '#tables/genius_wq_info';

/** Seconds in which he covers the ground of a charge. */
const RUSH = 0.7;
/** How near he may come to the end of the level. */
const MARGIN = 100;

/**
 * The strong form of a weapon's attack. The hero makes one for each weapon that he wears; it runs in place of an attack, and nothing
 * pushes or stuns him meanwhile.
 */
export abstract class ChargeAttackSkillBace extends HeroAbility {
  protected abstract readonly sound: string;
  /** Seconds of his movement before it. He draws back in slow motion, which sounds don't follow: none begins before that is nearly over. */
  protected readonly soundDelay: number = 0.1;
  /** `Param1` to `Param5` of its row; each weapon reads them in its own way. */
  protected params: readonly number[] = [];
  private onSkillEndCallback: (() => void) | null = null;

  init(row: genius_wq_info | null, hero: HeroRole): void {
    if (!row) {
      vell.log.error('技能信息不能为空');
      return;
    }
    this.role = hero;
    this.params = [row.Param1, row.Param2, row.Param3, row.Param4, row.Param5].map(StringExtension.ToFloat);
  }

  trigger(onEnd: () => void): void {
    this.onSkillEndCallback = onEnd;
    BattleManager.instance.SlowMotion(0.6, 0.2);
    const { x, y } = this.role.node.worldPosition;
    showEffect('flash_effect2', { x, y: y + 80 });
    this.executeSkill();
    this.role.anim.sound(this.sound, this.soundDelay);
  }

  protected abstract executeSkill(): void;

  /** The movement is over. */
  protected onSkillEnd(): void {
    this.onSkillEndCallback?.();
  }

  breakSkill(): void {
    if (this.role.isDie) this.onSkillEndCallback = null;
    this.onSkillEnd();
  }

  // ---- for the weapons ---------------------------------------------------------------------------------------------

  /** Moves him; `onHit` at every blow of the movement. */
  protected play(movement: HeroAnimType, onHit: () => void, onCount?: (hits: number) => void): void {
    this.role.anim.playAttackAnim(movement, () => this.onSkillEnd(), onHit, onCount);
  }

  /** Turns him to his target, if he still has one. */
  protected faceTarget(): void {
    const { targetEnemy } = this.role;
    if (targetEnemy) this.role.faceTo(targetEnemy.node.worldPosition);
  }

  /** He goes on while he strikes. */
  protected moveForwardWhileAttacking(distance: number): void {
    const { node, forward } = this.role;
    const { x, y } = node.worldPosition;
    const goal = BattleManager.level.clampPosition({ x: x + distance * forward, y }, MARGIN);
    tween(node)
      .to(RUSH, { worldPosition: { x: goal.x } }, { easing: 'sineInOut' })
      .start();
  }

  /** All demons so far around him. */
  protected around(distance: number, height = 0): EnemyRole[] {
    const { x, y } = this.role.node.worldPosition;
    return EnemyManager.instance.getEnemiesInRange({ x, y: y + height }, distance);
  }

  /** All demons so far before him. */
  protected before(distance: number): EnemyRole[] {
    const { node, orientation_left } = this.role;
    return EnemyManager.instance.getSideEnemies(node.worldPosition, distance, orientation_left);
  }

  protected strike(
    enemies: readonly EnemyRole[],
    ratio: number,
    onStruck: (enemy: EnemyRole) => void = () => {},
  ): void {
    for (const enemy of enemies) {
      this.role.meleeDamage(enemy, true, ratio);
      if (!enemy.isDie) onStruck(enemy);
    }
  }

  protected shake(): void {
    CameraFollow.instance.shakeCamera();
  }
}
