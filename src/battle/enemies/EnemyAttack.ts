import type { BattleRole } from '#battle/BattleRole';
import { DamageType } from '#battle/DamageType';
import { DamageValue } from '#battle/DamageValue';
import { happens } from '#battle/happens';
import { heading } from '#battle/heading';
import type { Bullet, BulletHit } from '#battle/shots/Bullet';
import { BulletInfo } from '#battle/shots/BulletInfo';
import { spawnBullet } from '#battle/shots/spawnBullet';
import { showEffect } from '#battle/showEffect';
import { fill } from '#engine/fill';
import type { Point } from '#engine/Node';
import { MonsterSoundType } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { EnemyDefence } from './EnemyDefence';
import { AttackType, EnemyStateType } from './enemyKinds';

/** Those whose blow is heard as it starts; all others are heard as it lands. */
const HEARD_EARLY = new Set(['b4', 'd1']);
/** Units a second. */
const SHOT_SPEED = 800;

/** What can be special about a shot. */
export interface EnemyShot {
  /** A path; else the prefab of its row. */
  prefab?: string;
  /** Its damage and flight; without it the demon's stats decide. */
  info?: BulletInfo;
  /** After each hit, in place of what the demon's skills have hung on its shots. */
  onDamage?: BulletHit;
  from?: Point;
  onSpawned?: (bullet: Bullet) => void;
  hitSound?: string;
  /** Flies to the given point, also when the target has gone on. */
  keepsAim?: boolean;
}

/** How a demon attacks: blows and shots, and what they are worth. */
export abstract class EnemyAttack extends EnemyDefence {
  /** Seconds since the last attack. */
  protected attackCooldown = 0;

  protected meleeHit: ((damage: number, target: BattleRole) => void) | null = null;
  protected rangedHit: BulletHit | null = null;

  /** After each blow that reached somebody, also one that was dodged. One action only. */
  setMeleeDamageCallback(onHit: ((damage: number, target: BattleRole) => void) | null): void {
    this.meleeHit = onHit;
  }
  /** After each hit of a shot that has no action of its own. One action only. */
  setRangedDamageCallback(onHit: BulletHit | null): void {
    this.rangedHit = onHit;
  }

  // ---- beginning and end -------------------------------------------------------------------------------------------

  attack(): void {
    const { targetRole } = this;
    if (this.state === EnemyStateType.attack || !targetRole) return;
    if (!this.isRested) {
      this.idle();
      return;
    }
    this.attackCooldown = 0;
    this.switchState(EnemyStateType.attack);
    this.mover.stop();
    this.faceTarget(targetRole.node.worldPosition);
    if (this.canFly) this.setFlyState(false);
    if (this.attackType === AttackType.Remote) this.rangedAttack();
    else this.meleeAttack();
  }

  protected get isRested(): boolean {
    return this.attackCooldown >= this.battleProperty.attackSpeed / 1000;
  }

  protected readonly attackEnd = (): void => {
    this.idle();
    this.targetRole = null;
    vell.log.info('攻击结束，切换到闲置状态');
    if (this.attackEffect) this.attackEffect.node.active = false;
    if (this.canFly) this.flyToAttackHeight();
  };

  /** Turn a part of the figure to the target. */
  attackRotate(): void {
    if (this.targetRole) this.anim.setAttackRotation(this.angleTo(this.targetRole));
  }
  setRotate(): void {
    if (this.targetRole) this.anim.setRotation(this.angleTo(this.targetRole));
  }

  /** In degrees; 0 to the left, where figures look. */
  private angleTo(role: BattleRole): number {
    const { x, y } = heading(this.node.worldPosition, role.node.worldPosition);
    return (Math.atan2(y, x) * 180) / Math.PI - 180;
  }

  // ---- blows -------------------------------------------------------------------------------------------------------

  /** `ratio`: of its damage, shared among all hits of the movement. */
  meleeAttack(ratio = 1): void {
    this.anim.attack(
      this.attackEnd,
      () => this.harm(ratio),
      hits => this.setAttackCount(hits),
    );
    if (HEARD_EARLY.has(this.info.ID)) this.playAttackAudio();
    this.showAttackEffect();
  }

  private showAttackEffect(): void {
    if (!this.attackEffect) return;
    this.attackEffect.node.active = true;
    this.attackEffect.play('attack');
  }

  /** The blow comes down; whoever has got behind the demon or out of reach is lucky. */
  harm(ratio = 1): void {
    const { targetRole } = this;
    if (!targetRole) return;
    if (!HEARD_EARLY.has(this.info.ID)) this.playAttackAudio();
    if (!this.isTargetInFrontAndInRange(targetRole, this.battleProperty.range)) return;
    const { x, y } = targetRole.node.worldPosition;
    this.harmEffect({ x, y: this.hitEffectPos?.worldPosition.y ?? y });
    const dealt = this.harmTarget(targetRole, ratio);
    this.meleeHit?.(dealt, targetRole);
  }

  harmEffect(place: Point, effect = this.attackHitEffect): void {
    if (effect !== '') showEffect(effect, place);
  }

  /** The damage of a blow; answers what it did. */
  harmTarget(role: BattleRole | null, ratio = 1, isUnavoidable = false): number {
    if (!role) {
      vell.log.error('没有目标角色，无法造成伤害');
      return 0;
    }
    const { attack, crit } = this.battleProperty;
    const value = new DamageValue(attack);
    value.source = this;
    value.crit = happens(crit);
    value.finalDamageRatio = this.calculateBulletDamage(ratio, this.harmCount, value.crit);
    value.damageType = DamageType.melee;
    value.isUnavoidable = isUnavoidable;
    return role.hit(value);
  }

  playAttackAudio(): void {
    this.anim.sound(this.getAudioByID(MonsterSoundType.Attack), this.info.AttackAudioDelay);
  }

  // ---- shots -------------------------------------------------------------------------------------------------------

  rangedAttack(ratio = 1): void {
    const aim = this.targetRole?.getColliderCenterWorldPos() ?? null;
    const hitSound = this.getAudioByID(MonsterSoundType.AttackHit);
    this.anim.attack(
      this.attackEnd,
      () => void this.shootBullet(aim, ratio, { hitSound }),
      hits => this.setAttackCount(hits),
    );
    this.playAttackAudio();
  }

  shootBullet(aim: Point | null, ratio = 1, shot: EnemyShot = {}): Promise<Bullet | null> {
    if (!aim) return Promise.resolve(null);
    const { prefab = Const.Prefab_Bullet + this.info.BulletPrefab, from = this.firingPos.worldPosition, info } = shot;
    const target = info || shot.keepsAim ? aim : (this.targetRole?.getColliderCenterWorldPos() ?? aim);
    const onDamage = shot.onDamage ?? this.rangedHit;
    return this.spawnBullet(target, from, info ?? this.describe(ratio, from, shot.hitSound), prefab, bullet => {
      if (onDamage) bullet.setDamageComplete(onDamage);
      shot.onSpawned?.(bullet);
    });
  }

  spawnBullet(
    target: Point,
    from: Point,
    info: BulletInfo,
    prefab: string,
    ready?: (bullet: Bullet) => void,
  ): Promise<Bullet | null> {
    return spawnBullet(this, info, target, from, prefab, ready);
  }

  /** A shot as strong as it is now. It flies as far as the demon reaches, counted from its body. */
  private describe(ratio: number, from: Point, hitSound = ''): BulletInfo {
    const { attack, crit } = this.battleProperty;
    const { x, y } = this.node.worldPosition;
    const isCritical = happens(crit);
    return fill(new BulletInfo(attack, SHOT_SPEED, this.baseRange + Math.hypot(from.x - x, from.y - y)), {
      isCritical,
      hitSound,
      damageType: DamageType.ranged,
      damageCorrection: this.calculateBulletDamage(ratio, this.harmCount, isCritical),
    });
  }

  // ---- what hits are worth -----------------------------------------------------------------------------------------

  calculateBulletDamage(ratio = 1, hits = 1, isCrit = false): number {
    const { critDamage, damageModified } = this.battleProperty;
    return (ratio / hits) * (isCrit ? critDamage : 1) * (1 + damageModified);
  }

  getDamageValue(ratio = 1, hits = 1, isCrit = false): number {
    return this.battleProperty.attack * this.calculateBulletDamage(ratio, hits, isCrit);
  }
}
